import { getLocales } from 'expo-localization';

export const deviceLanguage = (): string | undefined => getLocales()[0]?.languageTag;

/** Two letters, as the phone is set: "DE". */
export const deviceRegion = () => getLocales()[0]?.regionCode;
