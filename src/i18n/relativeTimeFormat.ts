/**
 * Writes relative times from a small table of words per language, chosen by the first two letters
 * of the locale, with English for a language that has no entry. The class picks its words once,
 * when constructed, and dayWord looks them up at each call. Importing the module also puts the
 * class on Intl where the platform has no RelativeTimeFormat, so it must be loaded before other
 * code looks for one there.
 */
type Unit = 'second' | 'minute' | 'hour' | 'day' | 'week' | 'month' | 'quarter' | 'year';

interface Words {
  /** Yesterday, today and tomorrow. */
  days: readonly [string, string, string];
  past: (amount: string) => string;
  future: (amount: string) => string;
  /** One and many. */
  units: Record<Unit, readonly [string, string]>;
}

const english: Words = {
  days: ['yesterday', 'today', 'tomorrow'],
  past: (amount) => `${amount} ago`,
  future: (amount) => `in ${amount}`,
  units: {
    second: ['second', 'seconds'],
    minute: ['minute', 'minutes'],
    hour: ['hour', 'hours'],
    day: ['day', 'days'],
    week: ['week', 'weeks'],
    month: ['month', 'months'],
    quarter: ['quarter', 'quarters'],
    year: ['year', 'years'],
  },
};

/**
 * German nouns stand in the dative because "vor" and "in" ask for it: "vor 2 Tagen", not "Tage".
 * These forms don't suit a sentence without such a preposition.
 */
const otherLanguages: Record<string, Words> = {
  de: {
    days: ['gestern', 'heute', 'morgen'],
    past: (amount) => `vor ${amount}`,
    future: (amount) => `in ${amount}`,
    units: {
      second: ['Sekunde', 'Sekunden'],
      minute: ['Minute', 'Minuten'],
      hour: ['Stunde', 'Stunden'],
      day: ['Tag', 'Tagen'],
      week: ['Woche', 'Wochen'],
      month: ['Monat', 'Monaten'],
      quarter: ['Quartal', 'Quartalen'],
      year: ['Jahr', 'Jahren'],
    },
  },
  es: {
    days: ['ayer', 'hoy', 'mañana'],
    past: (amount) => `hace ${amount}`,
    future: (amount) => `dentro de ${amount}`,
    units: {
      second: ['segundo', 'segundos'],
      minute: ['minuto', 'minutos'],
      hour: ['hora', 'horas'],
      day: ['día', 'días'],
      week: ['semana', 'semanas'],
      month: ['mes', 'meses'],
      quarter: ['trimestre', 'trimestres'],
      year: ['año', 'años'],
    },
  },
  fr: {
    days: ['hier', 'aujourd’hui', 'demain'],
    past: (amount) => `il y a ${amount}`,
    future: (amount) => `dans ${amount}`,
    units: {
      second: ['seconde', 'secondes'],
      minute: ['minute', 'minutes'],
      hour: ['heure', 'heures'],
      day: ['jour', 'jours'],
      week: ['semaine', 'semaines'],
      month: ['mois', 'mois'],
      quarter: ['trimestre', 'trimestres'],
      year: ['an', 'ans'],
    },
  },
};

const wordsOf = (locale: string) => otherLanguages[locale.slice(0, 2)] ?? english;

/** The word for the day that is so many days from today. */
export function dayWord(days: -1 | 0 | 1, locale: string): string {
  // Adding 1 turns -1, 0 and 1 into the places 0, 1 and 2 of the list, so its order must stay
  // yesterday, today, tomorrow.
  return wordsOf(locale).days[days + 1]!;
}

/** "5 minutes ago" in the app's languages. */
export class RelativeTimeFormat {
  private readonly words: Words;

  constructor(locale: string) {
    this.words = wordsOf(locale);
  }

  format(value: number, unit: Unit | `${Unit}s`): string {
    // None of the singular unit names ends in "s", so cutting one off leads "days" and "day" to
    // the same entry.
    const [one, many] = this.words.units[unit.replace(/s$/, '') as Unit];
    const amount = `${Math.abs(value)} ${Math.abs(value) === 1 ? one : many}`;
    // -0 is not less than 0 and needs its own check: -0 gives "0 days ago", 0 gives "in 0 days".
    return value < 0 || Object.is(value, -0) ? this.words.past(amount) : this.words.future(amount);
  }
}

// The phone's JavaScript has none, and the date library would speak English.
if (!('RelativeTimeFormat' in Intl)) Object.assign(Intl, { RelativeTimeFormat });
