/*
 * Subscribes the store to the event bus, so that services can cause actions without knowing the
 * store. Handlers read the state when an event comes, not when they are connected. The
 * subscriptions are not handed back, so a second call would dispatch everything twice; App
 * connects once, right after building its store.
 */
import { i18n } from '@/i18n/i18n';
import type { Store } from 'redux';
import EventDispatcher from '@/services/EventDispatcher';
import { AutomaticVisitSubmissionReason } from '@/domain/automaticVisitSubmission';
import { missingTokenAction } from '@/state/logoutObstacle';
import { updateNetworkState } from '@/state/networkState/networkStateActions';
import { needRelogin } from '@/state/relogin/reloginActions';
import type { RootState } from '@/state/rootState';
import { showSnackbar } from '@/state/snackbar/snackbarActions';
import { attemptDeactivateAccount } from '@/state/user/userActions';
import { isUserLoggedIn } from '@/state/user/userSelectors';

/** Turns what the services report on the event bus into actions. */
export function connectEventBus(store: Store<RootState>) {
  EventDispatcher.on('unauthorized', () => {
    const state = store.getState();
    // Several requests can be refused in a row. Once the state says that the account is inactive,
    // or nobody is signed in, later events do nothing.
    if (!isUserLoggedIn(state) || state.user.isAccountInactive) return;
    store.dispatch(attemptDeactivateAccount(AutomaticVisitSubmissionReason.USER_MADE_INACTIVE));
    store.dispatch(showSnackbar({ message: i18n.t('global.account_inactive'), error: true }));
  });
  EventDispatcher.on('invalid-token', () => {
    const action = missingTokenAction(store.getState());
    // The state may call for no action, and then the event is dropped.
    if (action) store.dispatch(action);
  });
  EventDispatcher.on('need-relogin', () => store.dispatch(needRelogin()));
  EventDispatcher.on('network-state-change', ({ networkState }) =>
    store.dispatch(updateNetworkState(networkState)),
  );
}
