/*
 * Brings stored visits into the present shape: one step passes each visit of each day through
 * normaliseVisit, the other removes three members that are no longer kept.
 */
import { normaliseVisit, type ScheduledVisit } from '@/domain/scheduledVisits';
import { createMigration, withoutMembers } from '../persistence/createMigration';
import type { Slice } from '../persistence/entries';
import type { DayOfVisits } from './visitsTypes';

const changeDays = (stored: Slice, change: (day: DayOfVisits) => DayOfVisits): Slice => {
  // When no days were stored, the result is an empty record, and the other members stay as they
  // were.
  const days = (stored.visitsPerDay ?? {}) as Record<string, DayOfVisits>;
  return {
    ...stored,
    visitsPerDay: Object.fromEntries(Object.entries(days).map(([date, day]) => [date, change(day)])),
  };
};

/** Visits held the details of their tasks. */
const V1toV2 = (stored: Slice) =>
  changeDays(stored, (day) => ({
    ...day,
    visits: (day.visits ?? []).map((visit: ScheduledVisit) => normaliseVisit(visit)),
  }));

export const visitsStateMigration = createMigration({
  5: V1toV2,
  11: withoutMembers('acceptedTimes', 'arrivalsTakenBack', 'openedVisits'),
});
