import { msPerDay } from '@/utils/timeUnits';
import type { Slice } from '../persistence/entries';
import type { RefusedEvent } from './eventSenderTypes';

const daysKept = 7;

/** A week after the first refusal nobody mends the service for an event any more. */
export function withoutOldRefusals(stored: Slice): Slice {
  const refused = (stored.refused ?? []) as RefusedEvent[];
  const oldest = Date.now() - daysKept * msPerDay;
  return { ...stored, refused: refused.filter(({ refusedAt }) => Date.parse(refusedAt) > oldest) };
}
