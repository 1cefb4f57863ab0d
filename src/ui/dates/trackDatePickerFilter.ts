import AnalyticsService from '@/services/vendors/analytics';

/** Somebody opened the date filter of the named list. */
export function trackDatePickerFilter(source: string): void {
  void AnalyticsService.track(`View Date Filter - ${source}`);
}
