/*
 * Defines the actions through which visits are fetched, chosen, linked and reported on. Choosing a
 * date leads through an attempt to GET_VISITS, which ends in a success or a failure for that day;
 * the reducer stores the result and the saga does the requests. The literal types kept by `as
 * const` let both tell the actions apart by `type`.
 */
import type { DateTime } from 'luxon';
import type { PlannedCareTask, ScheduledVisit } from '@/domain/scheduledVisits';

export const types = {
  ATTEMPT_GET_VISITS: 'ATTEMPT_GET_VISITS',
  GET_VISITS: 'GET_VISITS',
  GET_VISITS_SUCCESS: 'GET_VISITS_SUCCESS',
  GET_VISITS_FAILURE: 'GET_VISITS_FAILURE',
  REFRESH_VISIT: 'REFRESH_VISIT',
  REFRESH_VISIT_SUCCESS: 'REFRESH_VISIT_SUCCESS',
  SELECT_DATE: 'SELECT_DATE',
  SELECT_WEEK: 'SELECT_WEEK',
  REPORT_VISIT_TASK_COMPLETIONS: 'REPORT_VISIT_TASK_COMPLETIONS',
  REPORT_VISIT_TASK_OUTCOMES: 'REPORT_VISIT_TASK_OUTCOMES',
  LINK_PARTNER_VISIT_TO_ORVANE_VISIT: 'LINK_PARTNER_VISIT_TO_ORVANE_VISIT',
  UNLINK_PARTNER_VISIT_FROM_ORVANE_VISIT: 'UNLINK_PARTNER_VISIT_FROM_ORVANE_VISIT',
  UNPERSIST_VISITS: 'UNPERSIST_VISITS',
} as const;

/* A date stands for the calendar day that it has in its own zone. */

/** `isManual`: the carer asked, so that it is tried without a connection too. */
export const attemptGetVisits = (date: DateTime, isManual = false) =>
  ({ type: types.ATTEMPT_GET_VISITS, payload: { date }, isManual }) as const;
/**
 * The date lies under `payload` here, while the success and failure actions carry it at the top
 * level.
 */
export const getVisits = (date: DateTime, isManual = false) =>
  ({ type: types.GET_VISITS, payload: { date }, isManual }) as const;

/**
 * `visitsInProgress` names visits that stay on the phone although the answer does not list them. `requestedAt` tells how
 * old the answer may be.
 */
export const getVisitsSuccess = (
  currentAgencyVisits: ScheduledVisit[],
  otherAgenciesVisits: ScheduledVisit[],
  date: DateTime,
  visitsInProgress: string[] = [],
  requestedAt = new Date().toISOString(),
) =>
  ({
    type: types.GET_VISITS_SUCCESS,
    currentAgencyVisits,
    otherAgenciesVisits,
    date,
    visitsInProgress,
    requestedAt,
  }) as const;
export const getVisitsFailure = (date: DateTime) => ({ type: types.GET_VISITS_FAILURE, date }) as const;

export const refreshVisit = (careRecipientId: string, visitId: string) =>
  ({ type: types.REFRESH_VISIT, payload: { careRecipientId, visitId } }) as const;
/**
 * The default time is taken when the action is created, which is after the answer. The saga
 * therefore passes the moment before its request.
 */
export const refreshVisitSuccess = (payload: ScheduledVisit, requestedAt = new Date().toISOString()) =>
  ({ type: types.REFRESH_VISIT_SUCCESS, payload, requestedAt }) as const;

export const selectDate = (date: DateTime) => ({ type: types.SELECT_DATE, date }) as const;
/**
 * The week comes as two strings, unlike the date above, and the reducer compares them by value: an
 * equal range in a new object changes nothing.
 */
export const selectWeek = (dateRangeAsISO: { start: string; end: string }) =>
  ({ type: types.SELECT_WEEK, dateRangeAsISO }) as const;

/** The tasks hold their new state already. */
export const reportVisitTaskCompletions = (
  careRecipientId: string,
  visitId: string,
  tasks: PlannedCareTask[],
) => ({ type: types.REPORT_VISIT_TASK_COMPLETIONS, careRecipientId, visitId, tasks }) as const;
/** Beware: the visit comes last here. */
export const reportVisitTaskOutcomes = (careRecipientId: string, tasks: PlannedCareTask[], visitId: string) =>
  ({ type: types.REPORT_VISIT_TASK_OUTCOMES, careRecipientId, tasks, visitId }) as const;

/**
 * Times and carers travel in the action, so that the reducer can copy them to the own visit
 * without looking up the partner's. The link itself is written on the partner visit.
 */
export const linkPartnerVisitToOrvaneVisit = (partnerVisit: ScheduledVisit, orvaneVisitId: string) =>
  ({
    type: types.LINK_PARTNER_VISIT_TO_ORVANE_VISIT,
    partnerVisitId: partnerVisit.id,
    orvaneVisitId,
    startAt: partnerVisit.start_at,
    endAt: partnerVisit.end_at,
    caregivers: partnerVisit.caregivers,
    caregiverIds: partnerVisit.caregiver_ids,
  }) as const;
/**
 * The reducer clears the link only while the partner visit still points to this own visit; a link
 * to another one stays.
 */
export const unlinkPartnerVisitFromOrvaneVisit = (
  partnerVisitId: string,
  orvaneVisitId: string,
  careRecipientId: string,
) =>
  ({
    type: types.UNLINK_PARTNER_VISIT_FROM_ORVANE_VISIT,
    partnerVisitId,
    orvaneVisitId,
    careRecipientId,
  }) as const;

/**
 * The visits go from every stored day, and a day that loses its last visit this way goes too.
 */
export const unpersistVisits = (visitIds: string[]) => ({ type: types.UNPERSIST_VISITS, visitIds }) as const;
