import { weakMapMemoize } from 'reselect';
import { fromISO, fromISOSetZone, getToday } from '@/i18n/times/dates';
import { instant } from '@/i18n/times/agencyTimes';
import type { RootState } from '../rootState';
import { getRecipientRegularTasksGroupedBySession } from '../tasks/tasksOfDaySelectors';
import { getRecipientTasks, getRecipientZone } from '../tasks/tasksSelectors';
import { getPlannedTimes } from './plannedTimesSelectors';
import { getOngoingVisitOf } from './visitSelectors';

const daysBetween = weakMapMemoize((begin: number, end: number, zone?: string): readonly string[] => {
  const days = [];
  const dayOf = (time: number) =>
    fromISOSetZone(new Date(time).toISOString(), zone ?? 'local').startOf('day');
  for (let day = dayOf(begin); day.toMillis() <= end; day = day.plus({ days: 1 })) days.push(day.toISODate());
  return days;
});

/** The client's days that the visit in progress touches, as ISO dates: a night has two. Without a visit it is today. */
export function getDaysOfVisit(state: RootState, careRecipientId: string): readonly string[] {
  const zone = getRecipientZone(state, careRecipientId);
  const today = getToday(zone).toMillis();
  const visit = getOngoingVisitOf(state, careRecipientId);
  const planned = getPlannedTimes(state, visit);
  const begin = Math.min(
    ...[visit?.checkIn?.event.timestamp, planned?.start_at].map((time) => instant(time) || today),
    today,
  );
  // One that ends at midnight has nothing of the next day.
  const end = Math.max(instant(planned?.end_at) - 1 || today, today);
  return daysBetween(begin, end, zone);
}

type Sessions = ReturnType<typeof getRecipientRegularTasksGroupedBySession>;

const nameDays = weakMapMemoize((dates: readonly string[], ...days: readonly Sessions[]) =>
  dates.flatMap((date, index) => {
    const sessions = days[index] ?? {};
    return Object.keys(sessions).length ? { date, sessions } : [];
  }),
);

/** What is to be done for the client on the days of the visit, whichever visit it belongs to. */
export function getSessionsOfVisit(state: RootState, careRecipientId: string) {
  const dates = getDaysOfVisit(state, careRecipientId);
  const tasks = getRecipientTasks(state, careRecipientId);
  const zone = getRecipientZone(state, careRecipientId);
  const days = dates.map((date) =>
    getRecipientRegularTasksGroupedBySession(state, careRecipientId, tasks, fromISO(date, zone)),
  );
  return nameDays(dates, ...days);
}

export const getTasksOfVisitDays = (state: RootState, careRecipientId: string) =>
  getSessionsOfVisit(state, careRecipientId).flatMap(({ sessions }) => Object.values(sessions).flat());
