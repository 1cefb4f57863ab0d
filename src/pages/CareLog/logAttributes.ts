/*
 * Tells whether days were chosen for the log and sums up the loaded list for analytics.
 */
import type { RouteParams } from '@/navigation/routeParams';
import { calendarDay } from '@/i18n/dates';

type Days = RouteParams['Log'];

/**
 * One end of the range is enough to count as a filter.
 */
export const hasFilters = (days: Days): boolean => !!(days?.beginFilterDate || days?.endFilterDate);

interface List {
  loading: boolean;
  items: readonly unknown[];
}

/** What product analytics learns of the list; nothing while it loads. */
export function getAttributes({ loading, items }: List, days: Days) {
  if (loading) return undefined;
  // The number of days needs both ends and includes them: the same day twice gives 1.
  const { beginFilterDate: begin, endFilterDate: end } = days ?? {};
  return {
    number_of_log_results: items.length,
    has_filters: hasFilters(days),
    ...(begin && end && { number_of_days_filtered: calendarDay(end) - calendarDay(begin) + 1 }),
  };
}
