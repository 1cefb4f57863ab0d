import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

type State = StackNavigationState<ParamListBase>;
type StackRouter<Action extends NavigationAction> = Router<State, Action>;

/** `navigate` returns to a screen that is open already, instead of stacking a second copy of it. */
export const returnToOpenScreens = <Action extends NavigationAction>(original: StackRouter<Action>) => ({
  getStateForAction: (...[state, action, options]: Parameters<StackRouter<Action>['getStateForAction']>) => {
    const { type, payload } = action as { type: string; payload?: { pop?: boolean } };
    const returning =
      type === 'NAVIGATE' ? { ...action, payload: { ...payload, pop: payload?.pop ?? true } } : action;
    return original.getStateForAction(state, returning, options);
  },
});

/**
 * While the passcode is due, its screen stays in front: what workers, links and the back button open or close meanwhile
 * takes effect below it.
 */
export const keepPasscodeInFront =
  (isLocked: () => boolean) =>
  <Action extends NavigationAction>(original: StackRouter<Action>) => {
    const isHeld = ({ routes, index }: State) => routes[index]?.name === 'Passcode' && isLocked();
    return {
      getStateForAction: (
        ...[state, action, options]: Parameters<StackRouter<Action>['getStateForAction']>
      ) => {
        const next = original.getStateForAction(state, action, options);
        const isLeaving = next && next.routes[next.index ?? next.routes.length - 1]?.name !== 'Passcode';
        return isLeaving && isHeld(state) ? state : next;
      },
      getStateForRouteFocus: (state: State, key: string) =>
        isHeld(state) ? state : original.getStateForRouteFocus(state, key),
    };
  };
