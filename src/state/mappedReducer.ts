import type { UnknownAction } from 'redux';
import type { ActionOf, AppAction } from './actionOf';

type Handlers<State> = {
  [Type in AppAction['type']]?: (state: State, action: ActionOf<Type>) => State;
};

/** A slice's reducer from a table of handlers by action type; LOGOUT brings back the initial state. */
export function mappedReducer<State>(initialState: State, handlers: Handlers<State>) {
  const table: Partial<Record<string, (state: State, action: never) => State>> = {
    LOGOUT: () => (initialState === null ? initialState : { ...initialState }),
    ...handlers,
  };
  return (state: State | undefined, action: UnknownAction): State => {
    const current = state === undefined ? initialState : state;
    const handler = Object.hasOwn(table, action.type) ? table[action.type] : undefined;
    return handler ? handler(current, action as never) : current;
  };
}
