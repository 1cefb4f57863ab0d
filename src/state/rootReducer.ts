/*
 * Builds the store's reducer from the slices and adds two steps that need more than one slice.
 * Each action first goes through all slice reducers. If it carries `requestedAt`, events accepted
 * around or after that time are applied again on top of the answer. If the account is inactive in
 * a changed state, the downloaded records are then dropped. All this happens within one dispatch,
 * so subscribers never see a state between the steps. The same table of slices also tells which of
 * them are stored on the device.
 */
import { combineReducers, type Reducer } from 'redux';
import { instant } from '@/i18n/times/agencyTimes';
import { msPerMinute } from '@/utils/timeUnits';
import { agencySettingsReducer } from './agencySettings/agencySettingsReducer';
import { appReducer } from './app/appReducer';
import { bannerReducer } from './banner/bannerReducer';
import { careLogReducer } from './careLog/careLogReducer';
import { carePlanReducer } from './carePlan/carePlanReducer';
import { careRecipientRotaReducer } from './careRecipientRota/careRecipientRotaReducer';
import { careRecipientSettingsReducer } from './careRecipientSettings/careRecipientSettingsReducer';
import { careRecipientsStateMigration } from './careRecipients/careRecipientsMigrations';
import { careRecipientsProtection } from './careRecipients/careRecipientsProtection';
import { careRecipientsReducer } from './careRecipients/careRecipientsReducer';
import { caregiversReducer } from './caregivers/caregiversReducer';
import { deepLinkReducer } from './deepLink/deepLinkReducer';
import { errorStoreReducer } from './errorStore/errorStoreReducer';
import { eventsCollected } from './eventSender/eventSenderActions';
import { eventSenderReducer } from './eventSender/eventSenderReducer';
import { familyMembersReducer } from './familyMembers/familyMembersReducer';
import { halfWrittenReducer } from './halfWritten/halfWrittenReducer';
import { i18nSettingsReducer } from './i18nSettings/i18nSettingsReducer';
import { mediaSenderReducer } from './mediaSender/mediaSenderReducer';
import { medicationTaskHistoryReducer } from './medicationTaskHistory/medicationTaskHistoryReducer';
import { multipleCareRecipientsRotasReducer } from './multipleCareRecipientsRotas/multipleCareRecipientsRotasReducer';
import { networkReducer } from './networkState/networkStateReducer';
import { nhsWebViewReducer } from './nhsWebView/nhsWebViewReducer';
import { oAuthReducer } from './oAuth/oAuthReducer';
import { orvaneFeatureFlagsReducer } from './orvaneFeatureFlags/orvaneFeatureFlagsReducer';
import { passcodeReducer } from './passcode/passcodeReducer';
import { createMigration, withoutMembers } from './persistence/createMigration';
import { makePersistedReducer, type Persistence } from './persistence/makePersistedReducer';
import { forgetDownloads } from './persistence/persistenceActions';
import { popupReducer } from './popup/popupReducer';
import { receiptsReducer } from './receipts/receiptsReducer';
import { regionSettingsReducer } from './regionSettings/regionSettingsReducer';
import { reloginReducer } from './relogin/reloginReducer';
import type { RootState } from './rootState';
import { sessionsConfigReducer } from './sessionsConfig/sessionsConfigReducer';
import { withRefusals } from './shifts/shiftsMigrations';
import { shiftsReducer } from './shifts/shiftsReducer';
import { snackbarReducer } from './snackbar/snackbarReducer';
import { tasksReducer } from './tasks/tasksReducer';
import { userStateMigration } from './user/userMigrations';
import { userReducer } from './user/userReducer';
import { userSettingsReducer } from './userSettings/userSettingsReducer';
import { inactiveOngoingVisitsReducer } from './visit/inactiveOngoingVisitsReducer';
import { parkedVisitsMigration, visitStateMigration } from './visit/visitMigrations';
import { visitReducer } from './visit/visitReducer';
import { visitsStateMigration } from './visits/visitsMigrations';
import { visitsReducer } from './visits/visitsReducer';

/**
 * The second argument of `makePersistedReducer` says what a slice is to the carer: `recorded` is
 * work that must reach the service, `downloaded` can be fetched again, `chosen` is a setting or
 * the user. A new slice needs the right one, since `forgetDownloads` is meant to clear the
 * downloads and spare what was recorded. Slices with a plain reducer don't appear in
 * `persistedSlices`. The name passed for `agencySettings` is `agencySetting`, whereas
 * `persistedSlices` goes by the property name.
 */
const slices = {
  app: appReducer,
  careRecipients: makePersistedReducer(
    'careRecipients',
    'downloaded',
    careRecipientsReducer,
    careRecipientsStateMigration,
    careRecipientsProtection,
  ),
  caregivers: makePersistedReducer('caregivers', 'downloaded', caregiversReducer),
  user: makePersistedReducer('user', 'chosen', userReducer, userStateMigration),
  tasks: makePersistedReducer(
    'tasks',
    'downloaded',
    tasksReducer,
    createMigration({ 11: withoutMembers('acceptedEvents') }),
  ),
  oAuth: oAuthReducer,
  deepLink: deepLinkReducer,
  careLog: careLogReducer,
  medicationTaskHistory: medicationTaskHistoryReducer,
  eventSender: makePersistedReducer('eventSender', 'recorded', eventSenderReducer),
  visit: makePersistedReducer('visit', 'recorded', visitReducer, visitStateMigration),
  visits: makePersistedReducer('visits', 'downloaded', visitsReducer, visitsStateMigration),
  shifts: makePersistedReducer('shifts', 'recorded', shiftsReducer, withRefusals),
  snackbar: snackbarReducer,
  popup: popupReducer,
  passcode: passcodeReducer,
  relogin: reloginReducer,
  familyMembers: familyMembersReducer,
  banner: makePersistedReducer('banner', 'downloaded', bannerReducer),
  orvaneFeatureFlags: makePersistedReducer('orvaneFeatureFlags', 'downloaded', orvaneFeatureFlagsReducer),
  nhsWebView: nhsWebViewReducer,
  careRecipientSettings: makePersistedReducer(
    'careRecipientSettings',
    'downloaded',
    careRecipientSettingsReducer,
  ),
  careRecipientRota: makePersistedReducer('careRecipientRota', 'downloaded', careRecipientRotaReducer),
  multipleCareRecipientsRotas: makePersistedReducer(
    'multipleCareRecipientsRotas',
    'downloaded',
    multipleCareRecipientsRotasReducer,
  ),
  carePlan: makePersistedReducer('carePlan', 'downloaded', carePlanReducer),
  mediaSender: makePersistedReducer('mediaSender', 'recorded', mediaSenderReducer),
  userSettings: makePersistedReducer('userSettings', 'downloaded', userSettingsReducer),
  sessionsConfig: makePersistedReducer('sessionsConfig', 'downloaded', sessionsConfigReducer),
  halfWritten: makePersistedReducer('halfWritten', 'downloaded', halfWrittenReducer),
  i18nSettings: makePersistedReducer('i18nSettings', 'chosen', i18nSettingsReducer),
  inactiveOngoingVisits: makePersistedReducer(
    'inactiveOngoingVisits',
    'recorded',
    inactiveOngoingVisitsReducer,
    parkedVisitsMigration,
  ),
  agencySettings: makePersistedReducer('agencySetting', 'downloaded', agencySettingsReducer),
  receipts: makePersistedReducer('receipts', 'recorded', receiptsReducer),
  regionSettings: makePersistedReducer('regionSettings', 'chosen', regionSettingsReducer),
  networkState: networkReducer,
  errorStore: errorStoreReducer,
};

/** The slices that are stored on the device, by their names in the store. */
export const persistedSlices = Object.fromEntries(
  Object.entries(slices).flatMap(([name, reducer]): [string, Persistence][] =>
    'persistence' in reducer ? [[name, reducer.persistence]] : [],
  ),
);

/**
 * Hands each reducer its own part of the state and returns the same object when no part has
 * changed, which the comparison in `rootReducer` relies on. The cast gives each reducer the type
 * its slice has in `RootState`, so that type and the table must be kept in step.
 */
const reduceSlices = combineReducers(
  slices as { [Name in keyof RootState]: Reducer<RootState[Name]> },
) as Reducer<RootState>;

/** How long the services may take to work a record in that they have accepted. */
const msUntilKnown = 2 * msPerMinute;

/**
 * An answer that was asked for before does not know it, and what a carer has recorded must not look undone. Of older
 * records the answer knows better, as somebody may have corrected them since.
 */
function withAcceptedEvents(state: RootState, requestedAt: string): RootState {
  // For an answer requested at 10:00:00 the limit is 09:58:00. An event accepted at 09:58:30 is
  // applied again, as is one accepted at 10:00:05, while the request was under way; one from
  // 09:57:59 is left to the answer. An event accepted exactly at the limit still counts.
  const events = state.eventSender.accepted
    .filter(({ acceptedAt }) => instant(acceptedAt) >= instant(requestedAt) - msUntilKnown)
    .map(({ event }) => event);
  // Returns the same object, so an action that changed nothing still counts as no change.
  if (!events.length) return state;
  // Only tasks and visits get this action, straight through their own reducers: the other slices,
  // the event sender among them, must not take it for a new collection of events. They start from
  // the reduced state, in which the answer has already been worked in; the other way round the
  // answer would overwrite the events.
  const accepted = eventsCollected(events);
  return {
    ...state,
    tasks: slices.tasks(state.tasks, accepted),
    visits: slices.visits(state.visits, accepted),
  };
}

/**
 * Whoever has lost the account may never log out: the clients' records leave the phone at once, and what is still on its
 * way doesn't bring them back. What was recorded stays until it is sent.
 */
const rootReducer: Reducer<RootState> = (state, action) => {
  // The event sender has reduced the action by now, so the next step reads its accepted events as
  // they stand after it.
  const reduced = reduceSlices(state, action);
  const next = 'requestedAt' in action ? withAcceptedEvents(reduced, String(action.requestedAt)) : reduced;
  // The check holds for each action that changes the state, not just for the one that made the
  // account inactive: a visits answer that arrives later is reduced and cleared again in the same
  // dispatch. An action that changes nothing skips the second pass. That pass calls `reduceSlices`
  // rather than `rootReducer`, which would come back to this line.
  return next !== state && next.user.isAccountInactive ? reduceSlices(next, forgetDownloads()) : next;
};

export default rootReducer;
