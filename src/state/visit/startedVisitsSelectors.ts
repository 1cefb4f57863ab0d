import { createSelector } from 'reselect';
import { traceSelector } from '@/services/vendors/tracing';
import { getCareRecipientMap } from '../careRecipients/careRecipientsSelectors';
import type { RootState } from '../rootState';
import {
  checkVisitHasStarted,
  getCurrentVisitRecipient,
  getOngoingVisit,
  hasStartedVisit,
} from './visitSelectors';

/** Parked visits that have started, the one parked earliest first. */
export const getStartedInactiveVisits = traceSelector(
  'getStartedInactiveVisits',
  createSelector([(state: RootState) => state.inactiveOngoingVisits], (parked) =>
    Object.values(parked)
      // The stored slice carries its format version along.
      .filter((visit) => !!visit.visitId && checkVisitHasStarted(visit))
      .sort((one, other) => (one.parkedAt ?? '').localeCompare(other.parkedAt ?? '')),
  ),
);

export const getStartedInactiveOngoingVisit = traceSelector(
  'getStartedInactiveOngoingVisit',
  (state: RootState, visitId: string | null) =>
    getStartedInactiveVisits(state).find((visit) => visit.visitId === visitId),
);

/** Every visit in progress: the parked ones, then the active one. */
export const getAllStartedOngoingVisits = traceSelector(
  'getAllStartedOngoingVisits',
  createSelector([getStartedInactiveVisits, getOngoingVisit], (parked, active) =>
    active && checkVisitHasStarted(active) ? [...parked, active] : parked,
  ),
);

export const getStartedOngoingVisitForCareRecipient = traceSelector(
  'getStartedOngoingVisitForCareRecipient',
  (state: RootState, careRecipientId: string) =>
    getAllStartedOngoingVisits(state).find((visit) => visit.careRecipientId === careRecipientId),
);

export const getStartedOngoingVisitByVisitId = traceSelector(
  'getStartedOngoingVisitByVisitId',
  (state: RootState, visitId: string) =>
    getAllStartedOngoingVisits(state).find((visit) => visit.visitId === visitId),
);

/** In the order of the visits, with nothing in the place of a client who is no longer linked. */
export const getCareRecipientsForAllStartedOngoingVisits = traceSelector(
  'getCareRecipientsForAllStartedOngoingVisits',
  createSelector([getAllStartedOngoingVisits, getCareRecipientMap], (visits, recipients) =>
    visits.map(({ careRecipientId }) => recipients[careRecipientId]),
  ),
);

export const findStartedOngoingVisitWithUnlinkedClient = traceSelector(
  'findStartedOngoingVisitWithUnlinkedClient',
  createSelector([getAllStartedOngoingVisits, getCareRecipientMap], (visits, recipients) =>
    visits.find(({ careRecipientId }) => !recipients[careRecipientId]),
  ),
);

/** Never while the active visit has not started. */
export const hasActiveOrInactiveVisitStartedForCareRecipient = traceSelector(
  'hasActiveOrInactiveVisitStartedForCareRecipient',
  (state: RootState, careRecipientId: string) =>
    hasStartedVisit(state) &&
    (getCurrentVisitRecipient(state)?.id === careRecipientId ||
      getStartedInactiveVisits(state).some((visit) => visit.careRecipientId === careRecipientId)),
);

/** Ids of the visits that are open on this phone and of the plans they follow: what they need stays on it. */
export const getIdsOfOpenVisits = traceSelector(
  'getIdsOfOpenVisits',
  createSelector(
    [getOngoingVisit, (state: RootState) => state.inactiveOngoingVisits],
    (active, parked): string[] =>
      [active, ...Object.values(parked)]
        .flatMap((visit) => [visit?.visitId, visit?.visitPlanId])
        .flatMap((id) => id ?? []),
  ),
);

/** Of those in progress alone: a visit that has not begun goes when the office takes it away. */
export const getIdsOfStartedVisits = traceSelector(
  'getIdsOfStartedVisits',
  createSelector([getAllStartedOngoingVisits], (visits): string[] =>
    visits.flatMap(({ visitId, visitPlanId }) => (visitPlanId ? [visitId, visitPlanId] : [visitId])),
  ),
);
