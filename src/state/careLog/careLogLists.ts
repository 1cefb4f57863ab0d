import type { DateTime } from 'luxon';
import type { CareLogFilters, CareLogList, CareLogState } from './careLogTypes';

export const emptyList: CareLogList = {
  identifiers: [],
  loading: false,
  error: false,
  page: 0,
  hasMore: false,
};

/** The reports of some days share one list, whatever the days. */
export function calculateKeyForList(begin?: DateTime, end?: DateTime, personId?: string): string {
  if (begin && end) return 'list_filtered';
  return personId ? `list_for_person_${personId}` : 'list';
}

const personOf = ({ caregiverId, recipientId }: CareLogFilters) => caregiverId || recipientId;

export const keyOfFilters = (filters: CareLogFilters) =>
  calculateKeyForList(filters.beginFilterDate, filters.endFilterDate, personOf(filters));

/** Which days of which person a filtered list holds. */
export function rangeOf(filters: CareLogFilters): string | undefined {
  const { beginFilterDate: begin, endFilterDate: end } = filters;
  return begin && end && [begin.toISO(), end.toISO(), personOf(filters)].join();
}

/** None for other days than those asked for: their reports would stand under the wrong dates. */
export function findList({ lists }: CareLogState, filters: CareLogFilters): CareLogList | undefined {
  const list = lists[keyOfFilters(filters)];
  return list?.range === rangeOf(filters) ? list : undefined;
}
