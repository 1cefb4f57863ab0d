import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { olderStores, primaryStore } from './secureStores';

const stored = (key: string) => `${key}v2`;

/** Mostly there is no space left on the phone. */
export class NotStored extends ErrorWithContext {}

/** Small secrets and markers, as text. */
export const secureStorage = {
  async setItem(key: string, value: string): Promise<void> {
    try {
      await primaryStore.setItem(stored(key), value);
    } catch (error) {
      throw new NotStored('Error saving key', { key, message: (error as Error)?.message });
    }
    // What is left there could be read by more than the app.
    await Promise.allSettled(olderStores.map((store) => store.deleteItem(stored(key))));
  },

  /**
   * Null only when no store holds the item. A read that failed rejects: try again later. The older copy would then be a
   * token that ran out long ago, or a passcode that was changed since.
   */
  async getItem(key: string): Promise<string | null> {
    const value = await primaryStore.getItem(stored(key));
    if (value !== null) return value;
    for (const store of olderStores) {
      const older = await store.getItem(stored(key));
      if (older === null) continue;
      await secureStorage.setItem(key, older);
      return older;
    }
    return null;
  },

  /** Deletes from all stores, else the older copy would come back; rejects when the item may still be there. */
  async deleteItem(key: string): Promise<void> {
    const results = await Promise.allSettled(
      [primaryStore, ...olderStores].map((store) => store.deleteItem(stored(key))),
    );
    const failed = results.find((result) => result.status === 'rejected');
    if (failed) throw failed.reason;
  },
};
