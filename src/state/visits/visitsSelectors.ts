import isEqual from 'fast-deep-equal';
import type { DateTime } from 'luxon';
import { createSelector } from 'reselect';
import { AgencyPermissions, RecipientPermissionTemplate } from '@/domain/permissions';
import { isOrvaneVisit, isPartnerVisit, type ScheduledVisit } from '@/domain/scheduledVisits';
import { UserSettingType } from '@/domain/settings';
import { getVisitStatus, VisitStatus } from '@/domain/visits';
import { fromISO, getToday, isDateToday, readISO, readISOSetZone } from '@/i18n/times/dates';
import { instant } from '@/i18n/times/agencyTimes';
import { reportOnce } from '@/services/vendors/reportOnce';
import { traceSelector } from '@/services/vendors/tracing';
import { msPerMinute } from '@/utils/timeUnits';
import { createDeepEqualSelector } from '../createDeepEqualSelector';
import { getEventsOnlyKnownHere } from '../eventSender/eventSenderSelectors';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';
import { createCheckPermission, isGranted } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';
import {
  getCurrentTimezone,
  getCurrentUser,
  getCurrentUserAgencyId,
  getIdentity,
} from '../user/userSelectors';
import { getUserSettingValue } from '../userSettings/userSettingsSelectors';
import { getAllStartedOngoingVisits, getIdsOfStartedVisits } from '../visit/startedVisitsSelectors';
import { tellsTime, withRecordedTimes } from './recordedTimes';
import { dateOf, inRecipientsZone } from './visitTimes';

const sameContent = { memoizeOptions: { resultEqualityCheck: isEqual } };

export const areVisitsEnabledForAgency = traceSelector('areVisitsEnabledForAgency', (state: RootState) =>
  isGranted(state, AgencyPermissions.VISITS_LIST),
);

/** Whether the agency plans here what is to be done in the client's visits. */
export const isVisitPlanningEnabled = traceSelector(
  'isVisitPlanningEnabled',
  (state: RootState, careRecipientId: string) =>
    isGranted(state, RecipientPermissionTemplate.VISITS_VIEW, careRecipientId) &&
    isGranted(state, AgencyPermissions.VISITS_EXECUTE),
);

/** Every stored visit once, day after day, each told by its client's clock. */
const getStoredVisits = createSelector(
  [(state: RootState) => state.visits.visitsPerDay],
  (days): ScheduledVisit[] => {
    const byId = new Map<string, ScheduledVisit>();
    for (const { visits } of Object.values(days)) {
      for (const stored of visits) {
        const visit = inRecipientsZone(stored);
        if (visit && !byId.has(visit.id)) byId.set(visit.id, visit);
      }
    }
    return [...byId.values()];
  },
  sameContent,
);

/** Starts of the visits in progress, and what only this phone knows yet of starts and ends. */
const getPendingTimes = createSelector(
  [getAllStartedOngoingVisits, getEventsOnlyKnownHere],
  (open, queued): QueuedEvent[] => {
    const arrivals = open.flatMap(({ checkIn }) => (checkIn?.is_complete ? checkIn.event : []));
    return [...arrivals, ...queued.filter(tellsTime)];
  },
  sameContent,
);

/** With the times that wait to be sent: the service's copy may be older. */
export const getAllVisits = traceSelector(
  'getAllVisits',
  createSelector([getStoredVisits, getPendingTimes], (visits, pending) =>
    visits.map((visit) => withRecordedTimes(visit, pending)),
  ),
);

const getVisitsById = createSelector(
  [getAllVisits],
  (visits) => new Map(visits.map((visit) => [visit.id, visit])),
);

/** Of those that were cancelled only what the carer is in the middle of. */
const getListedVisits = createSelector([getAllVisits, getIdsOfStartedVisits], (visits, started) =>
  visits.filter(({ id, status }) => status !== VisitStatus.CANCELLED || started.includes(id)),
);

/** Those that begin on the day by their client's clock. */
export const getVisitsForDay = createSelector(
  [getListedVisits, (_: RootState, day: DateTime) => dateOf(day)],
  (visits, date) => visits.filter(({ start_at }) => start_at.startsWith(date)),
);

/** In every zone a new day begins with a quarter of an hour, and most visits end with one. */
const getQuarterHour = () => Math.floor(Date.now() / quarterHourInMs);
const quarterHourInMs = 15 * msPerMinute;

/** So long a visit that another phone has begun may be overdue: nobody comes back to it after that. */
const overdueInMs = 12 * 60 * msPerMinute;

const getUserId = (state: RootState) => getCurrentUser(state)?.id;

/**
 * What there is to do on the day. Today that is also what began on another day and isn't over, and whatever is in
 * progress, until its report is submitted.
 */
const getVisitsOfDayAndRunningOn = createSelector(
  [
    getListedVisits,
    (_: RootState, day: DateTime) => dateOf(day),
    (_: RootState, day: DateTime) => isDateToday(day),
    getIdsOfStartedVisits,
    getUserId,
    getQuarterHour,
  ],
  (visits, date, isToday, open, userId, quarterHour) => {
    const now = quarterHour * quarterHourInMs;
    const runsOn = (visit: ScheduledVisit) => {
      if (open.includes(visit.id)) return true;
      const isInProgress = !!userId && getVisitStatus(visit, userId) === VisitStatus.IN_PROGRESS;
      return instant(visit.end_at) + (isInProgress ? overdueInMs : 0) > now;
    };
    return visits.filter((visit) => {
      const begins = visit.start_at.slice(0, date.length);
      return begins === date || (isToday && begins < date && runsOn(visit));
    });
  },
  sameContent,
);

export const isLoadingVisits = traceSelector(
  'isLoadingVisits',
  (state: RootState, date: string) => state.visits.visitsPerDay[date]?.loading ?? false,
);

/** Nothing when the day was never downloaded. */
export const getLastVisitsSynchronisationTime = traceSelector(
  'getLastVisitsSynchronisationTime',
  createSelector([(state: RootState, date: string) => state.visits.visitsPerDay[date]?.lastSyncAt], (time) =>
    readISO(time),
  ),
);

export const getScheduledVisit = traceSelector(
  'getScheduledVisit',
  (state: RootState, visitId: string | null | undefined) =>
    visitId ? getVisitsById(state).get(visitId) : undefined,
);

/** The own visit that says what is to be done in a visit of the rostering system. */
export const getLinkedOrvaneVisit = traceSelector(
  'getLinkedOrvaneVisit',
  (state: RootState, visitId: string | null | undefined) => {
    const visit = getScheduledVisit(state, visitId);
    return visit && isPartnerVisit(visit)
      ? getScheduledVisit(state, visit.linked_orvane_visit_id)
      : undefined;
  },
);

const noVisits: ScheduledVisit[] = [];

/** The client's own visits on the day of the visit. */
export const getLinkableOrvaneVisits = traceSelector(
  'getLinkableOrvaneVisits',
  createSelector(
    [
      (state: RootState, _: string, visitId: string) => {
        const visit = getScheduledVisit(state, visitId);
        return visit ? getVisitsForDay(state, fromISO(visit.start_at)) : noVisits;
      },
      (_: RootState, careRecipientId: string) => careRecipientId,
    ],
    (visits, careRecipientId) =>
      visits.filter((visit) => isOrvaneVisit(visit) && visit.care_recipient_id === careRecipientId),
  ),
);

export const getCareRecipientIdsForTodaysVisits = traceSelector(
  'getCareRecipientIdsForTodaysVisits',
  createSelector([getVisitsOfDayAndRunningOn, getCurrentUserAgencyId], (visits, agencyId) => [
    ...new Set(
      visits
        .filter(({ agency_id }) => agency_id === agencyId)
        .map(({ care_recipient_id }) => care_recipient_id),
    ),
  ]),
);

/** The visits that the carer sees for the day, by their start. */
export const getVisitsToExecute = traceSelector(
  'getVisitsToExecute',
  createDeepEqualSelector(
    [
      getVisitsOfDayAndRunningOn,
      getCurrentUserAgencyId,
      (state: RootState) => (getIdentity(state) ? createCheckPermission(state) : undefined),
      getUserId,
    ],
    (visits, agencyId, check, userId) => {
      const isToExecute = (visit: ScheduledVisit) => {
        const { id, agency_id, care_recipient_id } = visit;
        if (!check || !agencyId) return true;
        // What the other agencies allow, this sign-in doesn't tell. Own visits of theirs without the carer are there to
        // be linked only.
        if (agency_id !== agencyId)
          return isPartnerVisit(visit) || !!visit.caregivers?.some(({ user }) => user?.id === userId);
        if (check(AgencyPermissions.PARTNER_VISITS_LIST)) return isPartnerVisit(visit);
        const isPlanned =
          check(RecipientPermissionTemplate.VISITS_VIEW, care_recipient_id) &&
          check(AgencyPermissions.VISITS_EXECUTE);
        if (isPlanned) return isOrvaneVisit(visit);
        reportOnce('Visit found, but neither rostering-integration nor visit-planning are enabled', {
          care_recipient_id,
          visit_id: id,
        });
        return true;
      };
      return visits.filter(isToExecute).sort((one, other) => instant(one.start_at) - instant(other.start_at));
    },
  ),
);

export const getIncompleteVisitsToExecute = traceSelector(
  'getIncompleteVisitsToExecute',
  createSelector([getVisitsToExecute, getUserId], (visits, userId) =>
    userId ? visits.filter((visit) => getVisitStatus(visit, userId) !== VisitStatus.COMPLETED) : [],
  ),
);

/** What the carer still has to do today for this client: of the day that the visits list shows, whatever the phone's clock says. */
export const getVisitsLeftToday = traceSelector(
  'getVisitsLeftToday',
  (state: RootState, careRecipientId: string) =>
    getIncompleteVisitsToExecute(state, getToday(getCurrentTimezone(state))).filter(
      ({ care_recipient_id }) => care_recipient_id === careRecipientId,
    ),
);

/** The last day whose visits the carer may see, as ISO text. */
export const getFutureVisitVisibilityDate = traceSelector(
  'getFutureVisitVisibilityDate',
  createSelector(
    [
      getCurrentTimezone,
      (state: RootState) =>
        getUserSettingValue(state, UserSettingType.FUTURE_VISITS_VISIBILITY_DISPLAYED_ON_MOBILE),
      getQuarterHour,
    ],
    (zone, value): string => {
      const today = getToday(zone);
      const inDays = (days: number) => today.plus({ days }).toISO();
      if (value === undefined) return inDays(7);
      // Two digits would be an hour of today as well.
      const days = typeof value === 'string' && /^\s*\d{1,4}\s*$/.test(value) ? Number(value) : value;
      if (typeof days === 'number' && Number.isFinite(days)) return inDays(days);
      const date = readISOSetZone(value, zone);
      if (date && typeof value === 'string') return date.startOf('day') < today ? inDays(7) : value;
      reportOnce('Unable to parse FUTURE_VISITS_VISIBILITY_DISPLAYED_ON_MOBILE setting', { value });
      return inDays(7);
    },
  ),
);

/** The day that the visits list shows, as an ISO date: today where the agency is, until another is chosen. */
export const getSelectedDate = traceSelector(
  'getSelectedDate',
  (state: RootState): string => state.visits.selectedDate || dateOf(getToday(getCurrentTimezone(state))),
);
