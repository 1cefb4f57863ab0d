import { DateTime } from 'luxon';
import { daysDifference } from './dates';
import { dayWord } from './relativeTimeFormat';
import { writeDate } from './writeDate';

/** "Monday 04 March", or the word for today and tomorrow, as the value's own zone has it. */
export function humanDate(value: DateTime, locale = 'en-GB'): string {
  return nearDayWord(value, locale) ?? writeDate(value, 'weekdayAndDateInText', locale);
}

/** "Mar 01, 2024". */
export function exactDate(value: DateTime | Date | string, locale = 'en-GB'): string {
  return writeDate(toDateTime(value), 'dateInText', locale);
}

/** As exactDate, but with the word for today and tomorrow. */
export function relativeDate(value: DateTime | Date | string, locale = 'en-GB'): string {
  const date = toDateTime(value);
  return nearDayWord(date, locale) ?? exactDate(date, locale);
}

const conjunctions: Record<string, string> = { 'fr-FR': 'et', 'es-ES': 'y', 'de-DE': 'und' };

/** "Ana e Inés", but "Ana y Hiedra". */
const conjunctionBefore = (name: string, locale: string) =>
  locale === 'es-ES' && /^(?:i|í|hi(?!e))/i.test(name) ? 'e' : (conjunctions[locale] ?? 'and');

/** "Ann, Bob and Cy". */
export function humanCaregiverNames(names: readonly string[] = [], locale = 'en-GB'): string {
  if (names.length < 2) return names.join('');
  const last = names.at(-1)!;
  return `${names.slice(0, -1).join(', ')} ${conjunctionBefore(last, locale)} ${last}`;
}

/** What a text may name after a placeholder, as in "{{date, humanDate}}". */
export const textFormats = {
  uppercase: (value: unknown) => String(value).toUpperCase(),
  humanDate,
  humanCaregiverNames,
  exactDate,
  relativeDate,
};

/** A date-time that knows its zone keeps it, so that the day belongs to the time printed beside it. */
function toDateTime(value: DateTime | Date | string): DateTime {
  if (DateTime.isDateTime(value)) return value;
  return value instanceof Date ? DateTime.fromJSDate(value) : DateTime.fromISO(value);
}

function nearDayWord(value: DateTime, locale: string): string | undefined {
  const days = -daysDifference(value);
  return days === 0 || days === 1 ? dayWord(days, locale) : undefined;
}
