import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { fallbackStore, primaryStore } from './secureStores';

const stored = (key: string) => `${key}v2`;

/** Small secrets and markers, as text. */
export const secureStorage = {
  async setItem(key: string, value: string): Promise<void> {
    try {
      await primaryStore.setItem(stored(key), value);
    } catch (error) {
      throw new ErrorWithContext('Error saving key', { key, message: (error as Error)?.message });
    }
  },

  /**
   * Null only when no store holds the item. A read that failed rejects: try again later. The older copy would then be a
   * token that ran out long ago, or a passcode that was changed since.
   */
  async getItem(key: string): Promise<string | null> {
    const value = await primaryStore.getItem(stored(key));
    if (value !== null) return value;
    const older = await fallbackStore.getItem(stored(key));
    if (older !== null) await secureStorage.setItem(key, older);
    return older;
  },

  /** Deletes from both stores, else the older copy would come back; rejects when the item may still be there. */
  async deleteItem(key: string): Promise<void> {
    const results = await Promise.allSettled([
      primaryStore.deleteItem(stored(key)),
      fallbackStore.deleteItem(stored(key)),
    ]);
    const failed = results.find((result) => result.status === 'rejected');
    if (failed) throw failed.reason;
  },
};
