/*
 * Reads the log from the store at the moment useScreenView asks for the details, through getState,
 * so the page that uses the hook doesn't render again for the sake of analytics.
 */
import { useStore } from 'react-redux';
import { calendarDay } from '@/i18n/times/dates';
import type { RouteParams } from '@/navigation/routeParams';
import { useScreenView } from '@/services/vendors/useScreenView';
import { getCareLogCollectionItems } from '@/state/careLog/careLogSelectors';
import type { RootState } from '@/state/rootState';

type Days = RouteParams['Log'];

/**
 * One end of the range is enough to count as a filter.
 */
export const hasFilters = (days: Days): boolean => !!(days?.beginFilterDate || days?.endFilterDate);

/** Tells product analytics that the log shows, and how much of it; not while it loads. */
export function useLogView(name: string, days: Days) {
  const { getState } = useStore<RootState>();
  useScreenView(name, () => {
    const { loading, items } = getCareLogCollectionItems(getState(), null, days);
    if (loading) return undefined;
    // Both ends count: days numbered 10 and 12 give 12 - 10 + 1 = 3. With one end open there is no
    // number to send.
    const { beginFilterDate: begin, endFilterDate: end } = days ?? {};
    return {
      number_of_log_results: items.length,
      has_filters: hasFilters(days),
      ...(begin && end && { number_of_days_filtered: calendarDay(end) - calendarDay(begin) + 1 }),
    };
  });
}
