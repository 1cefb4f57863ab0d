/*
 * Writes dates in four languages with names and orders kept here. A named order is looked up in
 * the language's table and becomes a pattern; a pattern given directly is first rearranged to suit
 * the language. Names of months and days, and am or pm, are then put in as quoted text, so that
 * the date library has only the rest, such as numbers, to fill in. Without a locale the library's
 * default one counts, and English serves for a language that has no table.
 */
import { Settings, type DateTime } from 'luxon';

/*
 * Names of months and days, and how each language orders the parts of a date. The date library would ask the platform
 * for them, and an iPhone names neither a month nor a weekday that stands alone.
 */

const words = (text: string) => text.split(' ');

/**
 * Also the model for the other languages: their tables have this type, so a name or an order added
 * here must be added to each of them before the code compiles.
 */
const english = {
  names: {
    MMMM: words('January February March April May June July August September October November December'),
    MMM: words('Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'),
    // From Monday.
    cccc: words('Monday Tuesday Wednesday Thursday Friday Saturday Sunday'),
    ccc: words('Mon Tue Wed Thu Fri Sat Sun'),
    ccccc: words('M T W T F S S'),
  },
  orders: {
    title: 'cccc, MMM d',
    weekdayAndDate: 'cccc d MMMM',
    weekdayAndDateInText: 'cccc dd MMMM',
    weekdayDateAndTime: 'cccc, d MMMM HH:mm',
    date: 'd MMM yyyy',
    dateInText: 'MMM dd, yyyy',
    dateAndTime: 'd MMM, HH:mm',
    dateYearAndTime: "d MMM yy 'at' h:mm a",
    shortDate: 'MMM d',
    longDate: 'd MMMM yyyy',
    fullDate: 'cccc d MMMM yyyy',
    birthDate: 'dd/MM/yyyy',
  },
};

/**
 * Taken from the English table, so that the orders a caller may ask for are those that exist.
 */
export type DateOrder = keyof typeof english.orders;
type Name = keyof typeof english.names;

/**
 * Keyed by the first two letters of a locale. Abbreviations carry their own points, as in "Sept.",
 * since nothing adds them later.
 */
const languages: Record<string, typeof english> = {
  en: english,
  de: {
    names: {
      MMMM: words('Januar Februar März April Mai Juni Juli August September Oktober November Dezember'),
      MMM: words('Jan. Feb. März Apr. Mai Juni Juli Aug. Sept. Okt. Nov. Dez.'),
      cccc: words('Montag Dienstag Mittwoch Donnerstag Freitag Samstag Sonntag'),
      ccc: words('Mo Di Mi Do Fr Sa So'),
      ccccc: words('M D M D F S S'),
    },
    orders: {
      title: 'cccc, d. MMM',
      weekdayAndDate: 'cccc, d. MMMM',
      weekdayAndDateInText: 'cccc, d. MMMM',
      weekdayDateAndTime: 'cccc, d. MMMM HH:mm',
      date: 'd. MMM yyyy',
      dateInText: 'd. MMM yyyy',
      dateAndTime: 'd. MMM, HH:mm',
      dateYearAndTime: 'd. MMM yyyy, HH:mm',
      shortDate: 'd. MMM',
      longDate: 'd. MMMM yyyy',
      fullDate: 'cccc, d. MMMM yyyy',
      birthDate: 'dd.MM.yyyy',
    },
  },
  es: {
    names: {
      MMMM: words('enero febrero marzo abril mayo junio julio agosto septiembre octubre noviembre diciembre'),
      MMM: words('ene feb mar abr may jun jul ago sept oct nov dic'),
      cccc: words('lunes martes miércoles jueves viernes sábado domingo'),
      ccc: words('lun mar mié jue vie sáb dom'),
      ccccc: words('L M X J V S D'),
    },
    orders: {
      title: 'cccc, d MMM',
      weekdayAndDate: "cccc, d 'de' MMMM",
      weekdayAndDateInText: "cccc, d 'de' MMMM",
      weekdayDateAndTime: "cccc, d 'de' MMMM HH:mm",
      date: 'd MMM yyyy',
      dateInText: 'd MMM yyyy',
      dateAndTime: 'd MMM, HH:mm',
      dateYearAndTime: 'd MMM yyyy, HH:mm',
      shortDate: 'd MMM',
      longDate: "d 'de' MMMM 'de' yyyy",
      fullDate: "cccc, d 'de' MMMM 'de' yyyy",
      birthDate: 'dd/MM/yyyy',
    },
  },
  fr: {
    names: {
      MMMM: words('janvier février mars avril mai juin juillet août septembre octobre novembre décembre'),
      MMM: words('janv. févr. mars avr. mai juin juil. août sept. oct. nov. déc.'),
      cccc: words('lundi mardi mercredi jeudi vendredi samedi dimanche'),
      ccc: words('lun. mar. mer. jeu. ven. sam. dim.'),
      ccccc: words('L M M J V S D'),
    },
    orders: {
      title: 'cccc d MMM',
      weekdayAndDate: 'cccc d MMMM',
      weekdayAndDateInText: 'cccc d MMMM',
      weekdayDateAndTime: 'cccc d MMMM HH:mm',
      date: 'd MMM yyyy',
      dateInText: 'd MMM yyyy',
      dateAndTime: 'd MMM, HH:mm',
      dateYearAndTime: 'd MMM yyyy, HH:mm',
      shortDate: 'd MMM',
      longDate: 'd MMMM yyyy',
      fullDate: 'cccc d MMMM yyyy',
      birthDate: 'dd/MM/yyyy',
    },
  },
};

/**
 * "de-DE" finds "de". A locale that is null or has no table gets the very object english, on which
 * the comparison in asWrittenIn relies.
 */
const languageOf = (locale: string | null) => languages[locale?.slice(0, 2) ?? ''] ?? english;

/** All months from January, or all weekdays from Monday. */
export const dateNames = (name: Name, locale = Settings.defaultLocale) => languageOf(locale).names[name];

/** Only English may name the month before the day, and German puts a point behind the day. */
function asWrittenIn(locale: string | null, pattern: string): string {
  const language = languageOf(locale);
  // This holds for languages without a table too: they get English names, and so the English
  // order.
  if (language === english) return pattern;
  // "MMM dd" becomes "dd MMM". The day must be followed by a space or the end of the pattern, so
  // one with a comma behind it, as in "MMM dd, yyyy", stays where it is.
  const dayFirst = pattern.replace(/(MMMM?) (dd?)(?=$| )/, '$2 $1');
  // "dd MMM" becomes "d. MMM", which also drops the leading zero. A day that already has its
  // point, as in "dd. MMM", doesn't match, so it gets no second point and keeps its zero.
  return language === languages.de ? dayFirst.replace(/dd?(?= MMM)/, 'd.') : dayFirst;
}

/** "dd MMM", "ccc", "h:mma", with the names of the language. */
export function writePattern(value: DateTime, pattern: string, locale = Settings.defaultLocale): string {
  const { names } = languageOf(locale);
  // The date library copies what stands between single quotes. Without them it would read letters
  // of a name, such as the d in "Freitag d", as parts of a date.
  const quote = (text = '') => `'${text}'`;
  // Quoted text is matched first and handed back as it is; otherwise the a of 'at' would turn into
  // am or pm. MM isn't matched and remains a number, as in "dd/MM/yyyy".
  const named = asWrittenIn(locale, pattern).replace(/'[^']*'|MMMM?|c{3,5}|a/g, (part) => {
    if (part.startsWith("'")) return part;
    // Midnight is hour 0 and gets am; noon is hour 12 and gets pm.
    if (part === 'a') return quote(value.hour < 12 ? 'am' : 'pm');
    // The library counts months from 1 and weekdays from Monday as 1, the lists from 0: Sunday, 1
    // September takes place 6 of the weekdays and place 8 of the months.
    return quote(names[part as Name][part.startsWith('M') ? value.month - 1 : value.weekday - 1]);
  });
  // The names are already in, so this locale only decides how the rest is written, whatever locale
  // the value itself carries.
  return value.toFormat(named, { locale: 'en' });
}

/** In the order of the language: "Monday 4 March", "Montag, 4. März". */
export function writeDate(value: DateTime, order: DateOrder, locale = Settings.defaultLocale): string {
  // The order and the names come from the same locale. German orders have the point already:
  // "cccc, d. MMMM" gives "Montag, 4. März".
  return writePattern(value, languageOf(locale).orders[order], locale);
}
