/*
 * Replaces the stored flag with a refusal that starts at the migration, and gives a slice without
 * staged times an empty list.
 */
import type { Slice } from '../persistence/entries';
import { refusedNow } from '../refusals';
import type { ShiftActual } from './shiftsTypes';

type StoredActual = ShiftActual & { isRefused?: boolean };

/** Older versions only stored that a time was refused. */
export const withRefusals = (stored: Slice): Slice => ({
  ...stored,
  stagedActuals: ((stored.stagedActuals ?? []) as StoredActual[]).map(({ isRefused, ...actual }) =>
    isRefused ? { ...actual, refusal: refusedNow() } : actual,
  ),
});
