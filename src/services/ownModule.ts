import { requireOptionalNativeModule } from 'expo';

/** The folder `native/phone`. Expo Go lacks it. */
const phone = requireOptionalNativeModule<{
  msSinceStart(): number;
  noteOnce(key: string): boolean;
  forgetWebPages(): Promise<void>;
}>('TamselPhone');

const noted = new Set<string>();

/** Milliseconds on a clock that nobody can set: since the phone was started, sleep included. */
export const steadyTime = (): number => phone?.msSinceStart() ?? performance.now();

/** True only the first time as long as the phone lets the app run, even if an update starts the script anew. */
export const noteOnce = (key: string): boolean => phone?.noteOnce(key) ?? noted.size < noted.add(key).size;

/** Cookies and whatever else the web pages in the app have stored. */
export const forgetWebPages = async (): Promise<void> => phone?.forgetWebPages();
