/*
 * Tells elapsed time, near days and times of day in four languages, from word lists kept here.
 * Each exported function picks its list by the first two letters of the locale, and English stands
 * in for a language that has none. For elapsed time the largest unit that fits is chosen, and the
 * counted amount is handed to the language's phrase for the past.
 */
import { msPerDay, msPerMinute } from '@/utils/timeUnits';

type Unit = 'second' | 'minute' | 'hour' | 'day' | 'month' | 'year';

interface Words {
  /** Yesterday, today and tomorrow. */
  days: readonly [string, string, string];
  past: (amount: string) => string;
  /** Between a day and a time of 24 hours. */
  at: (time: string) => string;
  /** One and many. */
  units: Record<Unit, readonly [string, string]>;
}

const english: Words = {
  days: ['yesterday', 'today', 'tomorrow'],
  past: (amount) => `${amount} ago`,
  at: (time) => `at ${time}`,
  units: {
    second: ['second', 'seconds'],
    minute: ['minute', 'minutes'],
    hour: ['hour', 'hours'],
    day: ['day', 'days'],
    month: ['month', 'months'],
    year: ['year', 'years'],
  },
};

/**
 * The units stand as they do after the phrase for the past: German has "Tagen", not "Tage",
 * because "vor" asks for the dative.
 */
const otherLanguages: Record<string, Words> = {
  de: {
    days: ['gestern', 'heute', 'morgen'],
    past: (amount) => `vor ${amount}`,
    at: (time) => `um ${time}`,
    units: {
      second: ['Sekunde', 'Sekunden'],
      minute: ['Minute', 'Minuten'],
      hour: ['Stunde', 'Stunden'],
      day: ['Tag', 'Tagen'],
      month: ['Monat', 'Monaten'],
      year: ['Jahr', 'Jahren'],
    },
  },
  es: {
    days: ['ayer', 'hoy', 'mañana'],
    past: (amount) => `hace ${amount}`,
    // One o'clock is singular in Spanish: "a la 01:30", but "a las 02:30". This needs the hour in
    // two digits, since "1:30" would get the plural.
    at: (time) => (time.startsWith('01') ? `a la ${time}` : `a las ${time}`),
    units: {
      second: ['segundo', 'segundos'],
      minute: ['minuto', 'minutos'],
      hour: ['hora', 'horas'],
      day: ['día', 'días'],
      month: ['mes', 'meses'],
      year: ['año', 'años'],
    },
  },
  fr: {
    days: ['hier', 'aujourd’hui', 'demain'],
    past: (amount) => `il y a ${amount}`,
    at: (time) => `à ${time}`,
    units: {
      second: ['seconde', 'secondes'],
      minute: ['minute', 'minutes'],
      hour: ['heure', 'heures'],
      day: ['jour', 'jours'],
      month: ['mois', 'mois'],
      year: ['an', 'ans'],
    },
  },
};

const wordsOf = (locale: string) => otherLanguages[locale.slice(0, 2)] ?? english;

/** The word for the day that is so many days from today. */
export function dayWord(days: -1 | 0 | 1, locale: string): string {
  // The days -1, 0 and 1 become the places 0, 1 and 2 of the list.
  return wordsOf(locale).days[days + 1]!;
}

/** "1h 5min ago", "vor 1h 5min". */
export const ago = (amount: string, locale: string) => wordsOf(locale).past(amount);

/** "at 09:30", "um 09:30". */
export const atTime = (time: string, locale: string) => wordsOf(locale).at(time);

/**
 * The order matters, because timeAgo takes the first unit that fits. A month is a twelfth of 365
 * days, so that twelve of them make a year.
 */
const largestFirst: [Unit, ms: number][] = [
  ['year', 365 * msPerDay],
  ['month', (365 / 12) * msPerDay],
  ['day', msPerDay],
  ['hour', 60 * msPerMinute],
  ['minute', msPerMinute],
  ['second', 1000],
];

/** "5 minutes ago" in the app's languages. The phone's JavaScript has no words for it. */
export function timeAgo(elapsedInMs: number, locale: string): string {
  const { past, units } = wordsOf(locale);
  // Less than a second fits no unit and is counted in seconds.
  const [unit, ms] = largestFirst.find(([, size]) => elapsedInMs >= size) ?? ['second', 1000];
  // Rounded down to whole units: 59,999 ms are 59 seconds, and 800 days are 2 years.
  const count = Math.floor(elapsedInMs / ms);
  return past(`${count} ${units[unit][count === 1 ? 0 : 1]}`);
}
