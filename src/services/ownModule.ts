import { requireOptionalNativeModule } from 'expo';

/** The folder `native/phone`. Expo Go lacks it. */
const phone = requireOptionalNativeModule<{ msSinceStart(): number; forgetWebPages(): Promise<void> }>(
  'TamselPhone',
);

/** Milliseconds on a clock that nobody can set: since the phone was started, sleep included. */
export const steadyTime = (): number => phone?.msSinceStart() ?? performance.now();

/** Cookies and whatever else the web pages in the app have stored. */
export const forgetWebPages = async (): Promise<void> => phone?.forgetWebPages();
