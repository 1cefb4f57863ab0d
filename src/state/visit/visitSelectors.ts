import { createSelector } from 'reselect';
import { MedicationEventTypes } from '@/domain/medication';
import { isReading } from '@/domain/news2';
import { type ObservationGrouping, ObservationGroupingMapping } from '@/domain/observationGroupings';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { countSections } from '@/domain/sbard';
import { traceSelector } from '@/services/vendors/tracing';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';
import { isHalfDone } from './attemptRecords';
import type { OngoingVisit } from './visitTypes';

/** Whether anything was recorded that leaving the visit would lose. An unfinished check-in is nothing. */
export const checkVisitHasStarted = (visit?: OngoingVisit | null): boolean =>
  !!visit &&
  (!!visit.checkIn?.is_complete ||
    !!visit.hasAlreadyQueuedEvents ||
    !!visit.news2?.some(({ values }) => Object.values(values).some(isReading)) ||
    !!visit.sbard?.some((sbard) => countSections(sbard) > 0));

/** The active visit. */
export const getOngoingVisit = traceSelector('getOngoingVisit', ({ visit }: RootState) =>
  visit.visitId ? (visit as OngoingVisit) : null,
);

export const getOngoingVisitId = traceSelector(
  'getOngoingVisitId',
  (state: RootState) => getOngoingVisit(state)?.visitId ?? null,
);

/** For a page about one client: another client's visit is none of its business, even when that is the active one. */
export const getOngoingVisitOf = traceSelector(
  'getOngoingVisitOf',
  (state: RootState, careRecipientId: string | undefined) => {
    const visit = getOngoingVisit(state);
    return visit && visit.careRecipientId === careRecipientId ? visit : null;
  },
);

export const isCheckInComplete = traceSelector(
  'isCheckInComplete',
  ({ visit }: RootState) => visit.checkIn?.is_complete ?? false,
);

export const isCheckOutComplete = traceSelector(
  'isCheckOutComplete',
  ({ visit }: RootState) => visit.checkOut?.is_complete ?? false,
);

/** The carer has confirmed that the visit was planned for another day. */
export const shouldSkipScheduledSameDayWarning = traceSelector(
  'shouldSkipScheduledSameDayWarning',
  ({ visit }: RootState) => visit.checkIn?.skip_scheduled_same_day_warning ?? false,
);

export const shouldAutoCompleteVisitAfterCheckout = traceSelector(
  'shouldAutoCompleteVisitAfterCheckout',
  ({ visit }: RootState) => visit.checkOut?.automatic_visit_submission ?? false,
);

export const hasStartedVisit = traceSelector('hasStartedVisit', (state: RootState) =>
  checkVisitHasStarted(getOngoingVisit(state)),
);

/** Whether the carer has left a check-in half done a moment ago. Nobody waits for it, but it can be gone on with. */
export const isCheckInHalfDone = traceSelector('isCheckInHalfDone', (state: RootState): boolean => {
  const visit = getOngoingVisit(state);
  return !!visit && !checkVisitHasStarted(visit) && isHalfDone(visit.checkIn);
});

/** Nothing when the client is no longer linked. */
export const getCurrentVisitRecipient = traceSelector('getCurrentVisitRecipient', (state: RootState) =>
  getRecipientById(state, getOngoingVisit(state)?.careRecipientId),
);

export const hasActiveVisitStartedForCareRecipient = traceSelector(
  'hasActiveVisitStartedForCareRecipient',
  (state: RootState, careRecipientId: string) =>
    hasStartedVisit(state) && getCurrentVisitRecipient(state)?.id === careRecipientId,
);

/** Until the carer has checked in, where the client's visits call for it. */
export const isVisitReadonly = traceSelector('isVisitReadonly', (state: RootState) => {
  const visit = getOngoingVisit(state);
  if (!visit) return true;
  const { careRecipientId } = visit;
  return (
    !!careRecipientId &&
    isGranted(state, RecipientPermissionTemplate.VISIT_CHECK_IN, careRecipientId) &&
    !isCheckInComplete(state)
  );
});

const noObservations: OngoingVisit['observations'] = [];

const getObservations = (state: RootState) => getOngoingVisit(state)?.observations ?? noObservations;

const isMedicationManaged = (state: RootState) => {
  const careRecipientId = getOngoingVisit(state)?.careRecipientId;
  return !!careRecipientId && isGranted(state, RecipientPermissionTemplate.MEDICATION_VIEW, careRecipientId);
};

/** Those of a section, or all that show in the report: managed medication has a page of its own. */
export const getWellbeingObservations = traceSelector(
  'getWellbeingObservations',
  createSelector(
    [getObservations, isMedicationManaged, (_: RootState, grouping?: ObservationGrouping) => grouping],
    (observations, isManaged, grouping) => {
      if (grouping) {
        const eventTypes: readonly string[] = ObservationGroupingMapping[grouping];
        return observations.filter(({ event_type }) => eventTypes.includes(event_type));
      }
      if (!isManaged) return observations;
      return observations.filter(({ event_type }) => !MedicationEventTypes.includes(event_type));
    },
  ),
);

export const getMedicationObservations = traceSelector(
  'getMedicationObservations',
  createSelector([getObservations], (observations) =>
    observations.filter(({ event_type }) => MedicationEventTypes.includes(event_type)),
  ),
);

export const shouldJustifyVisitDurationDiscrepancy = traceSelector(
  'shouldJustifyVisitDurationDiscrepancy',
  (state: RootState, careRecipientId: string) =>
    isGranted(state, RecipientPermissionTemplate.VISIT_DURATION_DISCREPANCY_JUSTIFY, careRecipientId),
);

/** The visit page then offers the early-warning score in place of tasks, medication and the report. */
export const isNews2Only = traceSelector('isNews2Only', (state: RootState, careRecipientId: string) =>
  isGranted(state, RecipientPermissionTemplate.NEWS2_SCORES_RECORD, careRecipientId),
);
