import { getLocales } from 'expo-localization';

export const deviceLanguage = (): string | undefined => getLocales()[0]?.languageTag;
