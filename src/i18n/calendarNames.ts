// Not from the calendar's package, whose index brings every other calendar with it.
import LocaleConfig from 'xdate';
import { i18n } from './i18n';

/**
 * Each name must be a single word: a space inside one would split it in two and shift all the
 * names after it.
 */
const words = (text: string) => text.split(' ');

/**
 * The keys are the two-letter codes that configureTranslations cuts from the app's language, so a
 * further language needs an entry under its code. The place in a list carries the meaning: months
 * run from January and days from Sunday, whatever day a country's week begins on.
 */
const calendarLocales = {
  de: {
    monthNames: words('Januar Februar März April Mai Juni Juli August September Oktober November Dezember'),
    monthNamesShort: words('Jan Feb Mär Apr Mai Jun Jul Aug Sept Okt Nov Dez'),
    dayNames: words('Sonntag Montag Dienstag Mittwoch Donnerstag Freitag Samstag'),
    dayNamesShort: words('So Mo Di Mi Do Fr Sa'),
    today: 'Heute',
  },
  en: {
    monthNames: words(
      'January February March April May June July August September October November December',
    ),
    monthNamesShort: words('Jan Feb Mar Apr May Jun Jul Aug Sep Oct Nov Dec'),
    dayNames: words('Sunday Monday Tuesday Wednesday Thursday Friday Saturday'),
    dayNamesShort: words('Sun Mon Tue Wed Thu Fri Sat'),
    today: 'Today',
    amDesignator: 'AM',
    pmDesignator: 'PM',
  },
  es: {
    monthNames: words(
      'Enero Febrero Marzo Abril Mayo Junio Julio Agosto Septiembre Octubre Noviembre Diciembre',
    ),
    monthNamesShort: words('En Feb Mar Abr May Jun Jul Ago Sep Oct Nov Dic'),
    dayNames: words('Domingo Lunes Martes Miércoles Jueves Viernes Sábado'),
    dayNamesShort: words('Dom Lun Mar Mie Jue Vie Sáb'),
    today: 'Hoy',
  },
  fr: {
    monthNames: words('Janvier Février Mars Avril Mai Juin Juillet Août Septembre Octobre Novembre Décembre'),
    monthNamesShort: words('Janv Févr Mars Avril Mai Juin Juil Août Sept Oct Nov Déc'),
    dayNames: words('Dimanche Lundi Mardi Mercredi Jeudi Vendredi Samedi'),
    dayNamesShort: words('Dim Lun Mar Mer Jeu Ven Sam'),
    today: "Aujourd'hui",
  },
};

/** A calendar calls this each time it draws, and so speaks the language applied last. */
export function configureTranslations(): void {
  // Adds or replaces these four entries and leaves other locales in the shared object as they are.
  // Repeating it writes the same data again, so frequent calls change nothing.
  Object.assign(LocaleConfig.locales, calendarLocales);
  // A regional code such as 'de-AT' is cut to 'de' to match the keys above. The language must be
  // set before the first call, as slice needs a text.
  LocaleConfig.defaultLocale = i18n.language.slice(0, 2);
}
