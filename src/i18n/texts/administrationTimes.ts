/*
 * Words the moment at which a dose was given, as elapsed time, as yesterday or as a date. The list
 * function picks the latest administered record with a readable time and hands it to the
 * formatter, which measures it against the local clock.
 */
import { DateTime, Settings } from 'luxon';
import { getAdministeredScheduleHistory } from '@/domain/recentDoses';
import { toTime } from '@/i18n/times/dates';
import {
  compareEventsByTimestampAsc,
  type EventRecord,
  readTime,
  type Timestamped,
} from '@/i18n/times/agencyTimes';
import { ago, atTime, dayWord } from '@/i18n/times/relativeTimeFormat';
import { writeDate } from '@/i18n/times/writeDate';
import { capitalise } from '@/utils/capitalise';
import { msPerMinute } from '@/utils/timeUnits';

/** When a dose was given, behind other words: "1h 5min ago at 09:30". English has "Yesterday" there, with a capital. */
export function formatAdministrationTime({ timestamp }: Timestamped): string {
  const date = readTime(timestamp);
  if (!date) return '';
  const now = DateTime.local();
  const locale = Settings.defaultLocale;
  const time = atTime(toTime(date), locale);
  const since = (amount: string) => ago(amount, locale);
  const onItsDate = `${writeDate(date, 'date')} ${time}`;
  const elapsed = now.toMillis() - date.toMillis();
  // A time ahead of the clock cannot be "ago", so it is shown with its date, even when that is
  // today.
  if (elapsed < 0) return onItsDate;
  const minutes = Math.floor(elapsed / msPerMinute);
  const seconds = Math.floor((elapsed % msPerMinute) / 1000);
  if (minutes < 1) return `${since(`${seconds}s`)} ${time}`;
  if (minutes < 60) return `${since(`${minutes}min ${seconds}s`)} ${time}`;
  if (minutes < 24 * 60) return `${since(`${Math.floor(minutes / 60)}h ${minutes % 60}min`)} ${time}`;
  // Doses of the last 24 hours have returned above. At 10:00 on 5 March, 04:00 on the 4th is
  // yesterday, while 11:00 on the 4th has already become "23h 0min ago".
  const isYesterday = date > now.startOf('day').minus({ days: 1 });
  if (!isYesterday) return onItsDate;
  const yesterday = dayWord(-1, locale);
  return `${locale.startsWith('en') ? capitalise(yesterday) : yesterday} ${time}`;
}

export function getMedicationLastAdministeredTime(events: readonly EventRecord[]): string | null {
  // Records with an unreadable time are dropped first, since the formatter would turn them into an
  // empty text.
  const [first, ...others] = getAdministeredScheduleHistory(events).filter(({ timestamp }) =>
    readTime(timestamp),
  );
  if (!first) return null;
  // Of two records with equal times, the one that comes first in the list is kept.
  return formatAdministrationTime(
    others.reduce(
      (latest, event) => (compareEventsByTimestampAsc(event, latest) > 0 ? event : latest),
      first,
    ),
  );
}
