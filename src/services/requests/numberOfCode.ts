import { secureStorage } from '@/services/secrets/secureStorage';
import { captureException } from '@/services/vendors/errorReporting';
import { isObject } from '@/utils/isObject';
import { parseJson } from '@/utils/parseJson';

const key = 'numberOfCode';

export interface SentCode {
  /** "+44 7400 123456" */
  phoneNumber: string;
  /** Milliseconds since the epoch. */
  sentAt: number;
}

const isSentCode = (stored: unknown): stored is SentCode =>
  isObject(stored) && typeof (stored as Partial<SentCode>).phoneNumber === 'string';

/** Where and when a login code was texted, until it has signed somebody in. Nothing fails for want of it. */
export const numberOfCode = {
  keep: (code: SentCode) => secureStorage.setItem(key, JSON.stringify(code)).catch(captureException),
  async read(): Promise<SentCode | undefined> {
    try {
      const stored = parseJson((await secureStorage.getItem(key)) ?? '');
      return isSentCode(stored) ? stored : undefined;
    } catch (error) {
      captureException(error);
      return undefined;
    }
  },
  forget: () => secureStorage.deleteItem(key).catch(captureException),
};
