import { clockFields } from '@/utils/clockFields';
import { isRecorded } from './decidingRecord';
import { MedicationScheduleType, MedicationTimingType } from './medication';
import { getMedicationTimeSlotWithSplitNight } from './medicationTimeSlots';
import type { MedicationTaskInstance } from './taskInstances';

/*
 * The medicines of a blister pack are taken together, but each has a record of its own: as long as one lacks it, the pack
 * is open.
 */

export const getOpenDoses = (medications: readonly MedicationTaskInstance[]) =>
  medications.filter((medication) => !isRecorded(medication));

/** Those with exact times in different hours, or of two days, are taken apart. */
function momentOf(instance: MedicationTaskInstance): string {
  const time = clockFields(instance.timestamp);
  const isExact = instance.timing_type === MedicationTimingType.EXACT_TIME;
  return `${time.toUTCString().slice(0, 16)} ${isExact ? time.getUTCHours() : getMedicationTimeSlotWithSplitNight(instance)}`;
}

export const isOfSamePack = (one: MedicationTaskInstance, other: MedicationTaskInstance): boolean =>
  one.type === MedicationScheduleType.BLISTER &&
  other.type === MedicationScheduleType.BLISTER &&
  one.care_recipient_id === other.care_recipient_id &&
  momentOf(one) === momentOf(other);
