import { captureException } from './errorReporting';
import { secureStorage } from './secureStorage';

const key = 'numberOfCode';

/** The phone number that a login code was texted to, until it has signed somebody in. Nothing fails for want of it. */
export const numberOfCode = {
  keep: (phoneNumber: string) => secureStorage.setItem(key, phoneNumber).catch(captureException),
  read: (): Promise<string | null> =>
    secureStorage.getItem(key).catch((error) => {
      captureException(error);
      return null;
    }),
  forget: () => secureStorage.deleteItem(key).catch(captureException),
};
