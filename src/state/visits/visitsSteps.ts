import type { DateTime } from 'luxon';
import { readScheduledVisit, type ScheduledVisit } from '@/domain/scheduledVisits';
import { apiClient, type RequestOptions } from '@/services/requests/apiClient';
import { buildPath, buildQuery } from '@/services/requests/http';
import { reportOnce } from '@/services/vendors/reportOnce';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { getVisitsFetchInterval } from './visitTimes';

/** The visits of a list, without entries that are none. */
function readVisits(list: unknown[]): ScheduledVisit[] {
  const visits = list.flatMap((entry) => readScheduledVisit(entry) ?? []);
  if (visits.length < list.length) reportOnce('An answer held entries that are no visits', {});
  return visits;
}

/** What somebody has to do on a day, for all their agencies. */
export async function fetchVisits(userId: string, date: DateTime, options?: RequestOptions) {
  const { start, end } = getVisitsFetchInterval(date);
  const path = buildPath`/rostering-integrations/caregivers/${userId}/calendar-with-linkable-visits-across-agencies`;
  const query = buildQuery({ start: start.toISO(), end: end.toISO() });
  const answer = await apiClient.request<{ visits_to_execute?: unknown; linkable_visits?: unknown }>(
    `${path}?${query}`,
    'get',
    undefined,
    options,
  );
  const { visits_to_execute: toExecute, linkable_visits: linkable = [] } = answer ?? {};
  // Anything else must not look like a day without visits.
  if (!Array.isArray(toExecute) || !Array.isArray(linkable))
    throw new ErrorWithContext('The answer holds no list of visits');
  return readVisits([...toExecute, ...linkable]);
}
