/** The date library of the calendar widget, which takes its names of months and days from here. */
declare module 'xdate' {
  const LocaleConfig: { locales: Record<string, object>; defaultLocale: string };
  export default LocaleConfig;
}
