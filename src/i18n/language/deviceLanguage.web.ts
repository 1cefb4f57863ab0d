import type * as native from './deviceLanguage';

/** The package formats numbers in every language of the browser to find out more than this. */
export const deviceLanguage: typeof native.deviceLanguage = () => globalThis.navigator?.language;

export const deviceRegion: typeof native.deviceRegion = () =>
  new Intl.Locale(deviceLanguage() ?? 'en').region ?? null;
