// Not from the calendar's package, whose index brings every other calendar with it.
import LocaleConfig from 'xdate';
import { i18n } from '@/i18n/i18n';
import { capitalise } from '@/utils/capitalise';
import { dateNames } from './writeDate';

/** A calendar calls this each time it draws, and so speaks the language applied last. */
export function configureTranslations(): void {
  const locale = i18n.language;
  // The widget's weeks begin on Sunday.
  const fromSunday = (days: readonly string[]) => [...days.slice(-1), ...days.slice(0, -1)];
  LocaleConfig.locales[locale] ??= {
    monthNames: dateNames('MMMM', locale).map(capitalise),
    monthNamesShort: dateNames('MMM', locale).map(capitalise),
    dayNames: fromSunday(dateNames('cccc', locale)).map(capitalise),
    dayNamesShort: fromSunday(dateNames('ccc', locale)).map((name) => capitalise(name.replace('.', ''))),
  };
  LocaleConfig.defaultLocale = locale;
}
