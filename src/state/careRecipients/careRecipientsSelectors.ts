/*
 * Reads the client list and what hangs on it: lookup by id, shared addresses, sync state and the
 * limit on care plans. getAllRecipients stands at the root and leaves out whom a family member may
 * not know, so the ids, the map, the lookup, the housemates and the count for the limit all follow
 * that filter. Code that reads `careRecipients.residents` directly goes round it.
 */
import { createSelector } from 'reselect';
import { AgencyPermissions, carersRights, RecipientPermissionTemplate } from '@/domain/permissions';
import { readISO } from '@/i18n/times/dates';
import { daysDifference } from '@/i18n/times/agencyTimes';
import { isCarePlanDownloadLimitEnabled } from '@/services/vendors/featureFlags';
import { traceSelector } from '@/services/vendors/tracing';
import { createCheckPermission, isGranted } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';
import { getIdentity, hasBeenCareCircleMember } from '../user/userSelectors';
import type { CareRecipientRecord } from './careRecipientsTypes';

type RecipientsById = Partial<Record<string, CareRecipientRecord>>;

/** From so many linked clients on, their tasks are not all downloaded at once. */
export const CARE_PLAN_DOWNLOAD_LIMIT = 70;

/**
 * Hands out the whole slice, so its result changes with every flag as well as with the clients.
 */
export const getSyncedCareRecipients = traceSelector(
  'getSyncedCareRecipients',
  (state: RootState) => state.careRecipients,
);

/**
 * Any one of these rights, held for the client in question, is enough.
 */
const rightsToKnowSomebody = [RecipientPermissionTemplate.CARE_CIRCLE_APP_VIEW, ...carersRights];

/** Somebody's family knows only those whose care they may follow or give; the services may name others. */
const getCheckForFamily = (state: RootState) =>
  hasBeenCareCircleMember(state) && getIdentity(state)?.permissions
    ? createCheckPermission(state)
    : undefined;

/**
 * Without a check the stored array itself is returned. With one, the filter runs again whenever
 * the clients or the check function change, and the selectors built on this one then compute anew
 * too.
 */
export const getAllRecipients = traceSelector(
  'getAllRecipients',
  createSelector(
    [(state: RootState) => state.careRecipients.residents, getCheckForFamily],
    (residents, check) =>
      check
        ? residents.filter(({ id }) => rightsToKnowSomebody.some((right) => check(right, id)))
        : residents,
  ),
);

export const getAllCareRecipientsIds = traceSelector(
  'getAllCareRecipientsIds',
  createSelector([getAllRecipients], (residents) => residents.map(({ id }) => id)),
);

/**
 * Saves a search through the list at each lookup. It is a plain object with inherited keys, so
 * look ids up through getRecipientById.
 */
export const getCareRecipientMap = traceSelector(
  'getCareRecipientMap',
  createSelector([getAllRecipients], (residents): RecipientsById =>
    Object.fromEntries(residents.map((resident) => [resident.id, resident])),
  ),
);

/** Null for whoever is not linked, or no longer. */
export const getRecipientById = traceSelector(
  'getRecipientById',
  (state: RootState, recipientId: string | null | undefined): CareRecipientRecord | null => {
    // The map is made from the filtered list, so a client hidden from a family member gives null
    // too.
    const recipients = getCareRecipientMap(state);
    // An id may come from a link: "constructor" names nobody.
    return recipientId && Object.hasOwn(recipients, recipientId) ? (recipients[recipientId] ?? null) : null;
  },
);

/** Only a downloaded list says so. */
export const isUnlinked = traceSelector(
  'isUnlinked',
  (state: RootState, recipientId: string): boolean =>
    !!state.careRecipients.residentsLastSyncAt && !getRecipientById(state, recipientId),
);

/** The clients who live with the given one, and that one. */
export const getCareRecipientsAtSameAddress = traceSelector(
  'getCareRecipientsAtSameAddress',
  createSelector(
    [getAllRecipients, getRecipientById, (_: RootState, recipientId: string) => recipientId],
    (residents, recipient, recipientId): RecipientsById => {
      const address = recipient?.address?.formatted_address;
      // A client without an address lives with nobody else. For an unknown id the answer still has
      // that key, with undefined: 'gone' gives { gone: undefined }.
      if (!address) return { [recipientId]: recipient ?? undefined };
      // The address must match to the letter, within the same agency. The given client passes this
      // test as well and so needs no adding.
      const housemates = residents.filter(
        (resident) =>
          resident.agency_id === recipient.agency_id && resident.address?.formatted_address === address,
      );
      return Object.fromEntries(housemates.map((resident) => [resident.id, resident]));
    },
  ),
);

/**
 * The stored text is parsed again only when it changes, so callers get the same object in between.
 * Before the first download there is no time.
 */
export const getResidentsLastSyncAt = traceSelector(
  'getResidentsLastSyncAt',
  createSelector([(state: RootState) => state.careRecipients.residentsLastSyncAt], (time) => readISO(time)),
);

/**
 * True for a running download of the list and of a single client alike; the state does not tell
 * which.
 */
export const isFetchingRecipients = traceSelector(
  'isFetchingRecipients',
  (state: RootState) => state.careRecipients.refreshingRecipients,
);

export const getKeepSyncedIds = traceSelector(
  'getKeepSyncedIds',
  (state: RootState) => state.careRecipients.keepSynced,
);

/**
 * Undefined until the ids have been cleared for the first time, as the initial state does not have
 * it.
 */
export const getKeepSyncedLastReset = traceSelector(
  'getKeepSyncedLastReset',
  (state: RootState) => state.careRecipients.keepSyncedLastReset,
);

/**
 * Needs both the feature flag and the agency's permission. The feature flag is not part of the
 * state, so a change of it alone does not make the store tell its readers.
 */
export const isLimitedCarePlanDownloadsFeatureFlagEnabled = traceSelector(
  'isLimitedCarePlanDownloadsFeatureFlagEnabled',
  (state: RootState) =>
    isCarePlanDownloadLimitEnabled() && isGranted(state, AgencyPermissions.LIMIT_CARE_PLAN_DOWNLOADS),
);

/**
 * The limit itself counts: 69 clients are not limited, 70 are.
 */
export const hasLimitedCarePlanDownloads = traceSelector(
  'hasLimitedCarePlanDownloads',
  (state: RootState) =>
    getAllRecipients(state).length >= CARE_PLAN_DOWNLOAD_LIMIT &&
    isLimitedCarePlanDownloadsFeatureFlagEnabled(state),
);

export const getCarePlanLimitPopupLastAcknowledgedAt = traceSelector(
  'getCarePlanLimitPopupLastAcknowledgedAt',
  (state: RootState) => state.careRecipients.carePlanLimitPopupLastAcknowledgedAt,
);

/** Every day anew until it is acknowledged; the day is read at each call, for an app that stays open over midnight. */
export const shouldShowCarePlanLimitPopup = traceSelector(
  'shouldShowCarePlanLimitPopup',
  (state: RootState) => {
    // Acknowledged at 22:00 on 12 May, the difference is 0 for the rest of that day and below 0 at
    // 00:01 on the 13th, so the popup returns. Without any acknowledgement the comparison has to
    // be false as well. Do not memoise this on the state: that does not change at midnight, and
    // yesterday's answer would stay.
    const isAcknowledged = daysDifference(getCarePlanLimitPopupLastAcknowledgedAt(state)) >= 0;
    return !isAcknowledged && hasLimitedCarePlanDownloads(state);
  },
);
