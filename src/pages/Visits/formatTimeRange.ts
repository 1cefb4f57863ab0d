import { fromISO, toTime } from '@/i18n/dates';

/** "09:00-09:30"; over midnight with the days: "22:00 Fri-06:00 Sat". */
export function formatTimeRange(startAt: string, endAt: string): string {
  const [start, end] = [fromISO(startAt), fromISO(endAt)];
  const crossesMidnight = end > start.endOf('day');
  return [start, end]
    .map((time) => toTime(time) + (crossesMidnight ? ` ${time.toFormat('ccc')}` : ''))
    .join('-');
}
