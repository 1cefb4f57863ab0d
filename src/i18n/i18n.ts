import { createInstance, type I18nFormatModule } from 'i18next';
import { Settings } from 'luxon';
import { initReactI18next } from 'react-i18next';
import { reportI18nError } from './errorReports';
import { deviceLanguage } from './language/deviceLanguage';
import { defaultLocale, isAvailableLocale, type Locale } from './language/locales';
import { settings } from './language/localeSettings';
import { pluralSuffix } from './language/plurals';
import { englishText, type TranslationKey } from './tables/en';
import { textFormats } from './times/formats';

export type { TranslationKey };
/** What may follow the beginning of a key: "morning" after "tasks.sessions". */
export type NameIn<Beginning extends string, Key = TranslationKey> = Key extends `${Beginning}.${infer Name}`
  ? Name
  : never;
export type Translate = (key: TranslationKey, values?: Record<string, unknown>) => string;

declare module 'i18next' {
  interface CustomTypeOptions {
    defaultNS: 'common';
    resources: { common: Record<TranslationKey, string> };
    keySeparator: false;
    nsSeparator: false;
  }
}

/** The device's language, in which the sign-in screens speak: nobody has chosen one yet. */
export const loginPagesLanguage = deviceLanguage()?.replace('_', '-') || defaultLocale;

const textsByFamily: I18nFormatModule & Pick<typeof i18n, 'getResource'> = {
  type: 'i18nFormat',
  getResource: (language, namespace, key) =>
    language === defaultLocale ? englishText(key) : i18n.getResource(language, namespace, key),
};

/** Every text of the app. Until the first language is applied it speaks English. */
export const i18n = createInstance();

i18n
  .use(initReactI18next)
  .use(textsByFamily)
  .init({
    lng: defaultLocale,
    fallbackLng: defaultLocale,
    load: 'currentOnly',
    ns: 'common',
    defaultNS: 'common',
    resources: { [defaultLocale]: { common: {} } },
    keySeparator: false,
    nsSeparator: false,
    ignoreJSONStructure: false,
    interpolation: { escapeValue: false, skipOnVariables: true },
    showSupportNotice: false,
    react: { useSuspense: false, bindI18nStore: 'added' },
  })
  .catch(reportI18nError);

// Every text would ask the phone anew how its language is written, which takes longer than to find the text.
Object.assign(i18n.services.languageUtils as object, { formatLanguageCode: (tag: string) => tag });
// The phone's JavaScript has no plural rules of its own.
i18n.services.pluralResolver.getSuffix = pluralSuffix;
Object.entries(textFormats).forEach(([name, format]) => i18n.services.formatter?.add(name, format));

let deviceTexts: typeof i18n | undefined;

/** What a signed-out app speaks: the language chosen on this phone, else the device's. */
export const signedOutTexts = () =>
  i18n.language === defaultLocale ? (deviceTexts ??= i18n.cloneInstance({ lng: loginPagesLanguage })) : i18n;

// English is always there; the other languages are fetched when somebody wants them.
const otherTexts: Record<Exclude<Locale, 'en-GB'>, () => Promise<{ default: object }>> = {
  'de-DE': () => import('./tables/de'),
  'es-ES': () => import('./tables/es'),
  'fr-FR': () => import('./tables/fr'),
};

async function loadTexts(tag: string): Promise<void> {
  if (!isAvailableLocale(tag) || tag === 'en-GB' || i18n.hasResourceBundle(tag, 'common')) return;
  const { default: texts } = await otherTexts[tag]();
  i18n.addResourceBundle(tag, 'common', texts);
}

let wanted: string = defaultLocale;

async function applyLocale(tag: string): Promise<void> {
  wanted = tag;
  try {
    await loadTexts(tag);
    if (tag !== wanted) return; // Another language was chosen while this one loaded.
    // Screens are drawn anew as soon as the texts change, and their dates with them.
    Settings.defaultLocale = tag;
    await i18n.changeLanguage(tag);
  } catch (error) {
    reportI18nError(error);
  }
}

const loginTexts = loadTexts(loginPagesLanguage).catch(reportI18nError);
let applied: Promise<void> = Promise.resolve();
settings.getAndObserve((tag) => {
  applied = applyLocale(tag);
});

/** Resolves once the chosen language and that of the sign-in screens can be shown: what the splash screen waits for. */
export async function textsReady(): Promise<void> {
  await Promise.all([applied, loginTexts]);
}
