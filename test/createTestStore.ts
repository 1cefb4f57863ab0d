import type { Middleware } from 'redux';
import { createAppStore } from '@/state/store';

/** The app's store, without what the phone has stored. What a reducer throws reaches the test. */
export const createTestStore = (...workers: Middleware[]) =>
  createAppStore(
    (error) => {
      throw error;
    },
    ...workers,
  );
