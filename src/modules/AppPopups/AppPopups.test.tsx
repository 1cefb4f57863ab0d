/*
 * Checks the app-wide popups against the real root reducer: each test puts the store into the
 * state that calls for a popup, renders them all and presses a button. What counts is either the
 * list of actions that the press sends, in order, or what is left on screen.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore, type UnknownAction } from 'redux';
import { AgencyPermissions } from '@/domain/permissions';
import '@/i18n/i18n';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { showRedirectPopup, updateDeepLinkInformation } from '@/state/deepLink/deepLinkActions';
import rootReducer from '@/state/rootReducer';
import type { RootState } from '@/state/rootState';
import { loginSuccess } from '@/state/user/userActions';
import { displayRequiredCheckInPopup, startVisit } from '@/state/visit/visitActions';
import { PopupLayer } from '@/ui/popups/PopupLayer';
import { AppPopups } from './AppPopups';

/**
 * Wraps the root reducer to note the type of each action that reaches the store.
 */
function showAfter(...actions: UnknownAction[]) {
  const seen: string[] = [];
  const store = createStore((state: RootState | undefined, action: UnknownAction) => {
    seen.push(action.type);
    return rootReducer(state, action);
  });
  actions.forEach(store.dispatch);
  // Empties the very array that the reducer writes to, which drops Redux's own first action and
  // those of the set-up. This happens before rendering, so an action sent by merely showing a
  // popup would be noted too.
  seen.length = 0;
  render(
    <Provider store={store}>
      <AppPopups />
      <PopupLayer />
    </Provider>,
  );
  return seen;
}

const press = (name: string) => act(() => void fireEvent.press(screen.getByRole('button', { name })));

test('asks for the check-in that an action needs', () => {
  const seen = showAfter(startVisit('ann', 'me', 'v1', null), displayRequiredCheckInPopup());
  press('Check-in');
  // The check-in is attempted first and the popup hidden after it; the comparison fails on a
  // changed order or an additional action.
  expect(seen).toEqual(['ATTEMPT_CHECK_IN', 'HIDE_REQUIRED_CHECK_IN_POPUP']);
  expect(screen.queryByRole('button')).toBeNull();
});

test('offers the way back to the partner app', () => {
  const partner = updateDeepLinkInformation({ redirectUri: 'Vellora', appName: 'Partner' });
  const seen = showAfter(partner, showRedirectPopup(true));
  expect(screen.getByText(/back to Partner to check-out/)).toBeOnTheScreen();
  press('Go to Partner');
  // The popup closes through the same action that raised it, after the redirect was asked for.
  expect(seen).toEqual(['REDIRECT_TO_URI', 'SHOW_REDIRECT_POPUP']);
});

test('the limit of care plans is confirmed once it was read', () => {
  const permissions = [AgencyPermissions.LIMIT_CARE_PLAN_DOWNLOADS];
  // The clients carry only an id, hence the cast below. Together with the permission, their number
  // is what brings up the popup.
  const residents = Array.from({ length: 70 }, (_, index) => ({ id: `client ${index}` }));
  showAfter(
    loginSuccess({ identity: { user: { id: 'me' }, permissions } }),
    getResidentsListSuccess(residents as never),
  );
  // Nothing was acknowledged yet in this store, so Confirm waits for the tick.
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  fireEvent.press(screen.getByRole('checkbox', { name: 'I have read this message' }));
  press('Confirm');
  expect(screen.queryByText('Care Plan limit reached')).toBeNull();
});
