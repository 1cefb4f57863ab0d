import { readISO } from '@/i18n/dates';
import { writePattern } from '@/i18n/writeDate';

/** "09:00-17:00"; over midnight with the dates: "22:00 05 Mar-06:00 06 Mar". Empty for what is no time. */
export function formatTimeRange(start: string, end: string, zone: string): string {
  const [from, until] = [start, end].map((time) => readISO(time)?.setZone(zone));
  if (!from || !until) return '';
  const pattern = from.hasSame(until, 'day') ? 'HH:mm' : 'HH:mm dd MMM';
  return `${writePattern(from, pattern)}-${writePattern(until, pattern)}`;
}
