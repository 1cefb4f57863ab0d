/*
 * Sorts an attempt to start a visit into one of three outcomes: start it beside others, treat it
 * as a single visit, or show a popup about the visit that stands in the way. It reads the state
 * and changes nothing. The active visit and the parked ones, started but inactive, are weighed
 * together, and the order of the checks decides which conflict is named when several apply.
 */
import { AgencyPermissions } from '@/domain/permissions';
import type { ValueOf } from '@/utils/ValueOf';
import { getCareRecipientsAtSameAddress, getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';
import { getStartedInactiveVisits } from '../visit/startedVisitsSelectors';
import { checkVisitHasStarted, getOngoingVisit } from '../visit/visitSelectors';
import type { StartAttempt } from './startVisitTypes';

export const VisitStartAttemptResult = {
  START_MULTI_CLIENT_VISIT: 'START_MULTI_CLIENT_VISIT',
  ATTEMPT_SINGLE_CLIENT_VISIT_START: 'ATTEMPT_SINGLE_CLIENT_VISIT_START',
  SHOW_CARE_RECIPIENT_VISIT_POPUP: 'SHOW_CARE_RECIPIENT_VISIT_POPUP',
} as const;

export const VisitStartFailureReason = {
  ATTEMPTED_VISIT_AT_DIFFERENT_ADDRESS: 'ATTEMPTED_VISIT_AT_DIFFERENT_ADDRESS',
  ONGOING_AND_INACTIVE_VISITS_FOR_SAME_CARE_RECIPIENT: 'ONGOING_AND_INACTIVE_VISITS_FOR_SAME_CARE_RECIPIENT',
  INACTIVE_VISIT_FOR_SAME_CARE_RECIPIENT: 'INACTIVE_VISIT_FOR_SAME_CARE_RECIPIENT',
} as const;

const { START_MULTI_CLIENT_VISIT, ATTEMPT_SINGLE_CLIENT_VISIT_START, SHOW_CARE_RECIPIENT_VISIT_POPUP } =
  VisitStartAttemptResult;

type Handling =
  | { outcome: typeof START_MULTI_CLIENT_VISIT | typeof ATTEMPT_SINGLE_CLIENT_VISIT_START }
  | {
      outcome: typeof SHOW_CARE_RECIPIENT_VISIT_POPUP;
      reason: ValueOf<typeof VisitStartFailureReason>;
      /** Whose visit has to be finished first. */
      conflictingCareRecipientId: string;
      conflictingVisitId?: string;
    };

const conflict = (
  reason: keyof typeof VisitStartFailureReason,
  conflictingCareRecipientId: string,
  conflictingVisitId?: string,
): Handling => ({
  outcome: SHOW_CARE_RECIPIENT_VISIT_POPUP,
  reason,
  conflictingCareRecipientId,
  ...(conflictingVisitId && { conflictingVisitId }),
});

/**
 * A client who is no longer in the state counts as living elsewhere, so a visit with them blocks a
 * new one.
 */
const livesWith = (state: RootState, careRecipientId: string, otherId: string) =>
  !!getRecipientById(state, otherId) &&
  Object.hasOwn(getCareRecipientsAtSameAddress(state, otherId), careRecipientId);

/** Several visits at once are for people who share a home, where the agency allows it: one visit each. */
export function determineHandlingOfVisitStartAttempt(
  state: RootState,
  { careRecipientId, visitId }: StartAttempt,
): Handling {
  const parked = getStartedInactiveVisits(state);
  const ongoing = getOngoingVisit(state);
  // An ongoing visit that has not been started yet does not count as active and blocks nothing.
  const active = checkVisitHasStarted(ongoing) ? ongoing : null;
  // What was put aside can be gone on with, even if the office has changed an address or its mind since.
  if (parked.some((visit) => visit.visitId === visitId)) return { outcome: START_MULTI_CLIENT_VISIT };

  const isAllowed = isGranted(state, AgencyPermissions.MULTI_CLIENT_CHECK_IN);
  const isAnyInProgress = !!active || parked.length > 0;
  const isActiveMeant = active?.careRecipientId === careRecipientId || active?.visitId === visitId;
  const isClientParked = parked.some((visit) => visit.careRecipientId === careRecipientId);
  // Without the permission, an attempt for a third client is still handled as a single visit; just
  // a parked visit of the same client leads further, to the popup.
  if (!isAnyInProgress || isActiveMeant || (!isAllowed && !isClientParked))
    return { outcome: ATTEMPT_SINGLE_CLIENT_VISIT_START };

  // Comes before the check of the client asked for: with A both active and parked, an attempt for
  // B names A, whose visits have to be sorted out first.
  if (isAllowed && active && parked.some((visit) => visit.careRecipientId === active.careRecipientId))
    return conflict('ONGOING_AND_INACTIVE_VISITS_FOR_SAME_CARE_RECIPIENT', active.careRecipientId);
  if (isClientParked) return conflict('INACTIVE_VISIT_FOR_SAME_CARE_RECIPIENT', careRecipientId);

  // The client asked for is neither active nor parked by now, so nobody is compared with
  // themselves. The active visit is looked at first: if it and a parked one are both elsewhere,
  // the active one is named.
  const elsewhere = [...(active ? [active] : []), ...parked].find(
    (visit) => !livesWith(state, careRecipientId, visit.careRecipientId),
  );
  if (elsewhere)
    return conflict('ATTEMPTED_VISIT_AT_DIFFERENT_ADDRESS', elsewhere.careRecipientId, elsewhere.visitId);
  return { outcome: START_MULTI_CLIENT_VISIT };
}
