/*
 * Names a time slot from a fixed table, and gives an empty text for any string that is not one of
 * the table's own keys, inherited names such as "toString" included.
 */
import type { TimeSlot } from '@/domain/tasks';

const names: Record<TimeSlot, string> = {
  ANYTIME: 'Anytime',
  MORNING: 'Morning',
  LUNCH: 'Lunch',
  AFTERNOON: 'Afternoon',
  EVENING: 'Evening',
  NIGHT: 'Night',
};

/** The same in every language. */
export const timeSlotToText = (slot: string): string =>
  Object.hasOwn(names, slot) ? names[slot as TimeSlot] : '';
