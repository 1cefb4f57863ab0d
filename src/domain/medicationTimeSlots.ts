import { clockFields } from '@/utils/clockFields';
import { MedicationScheduleType, MedicationTimingType } from './medication';
import type { MedicationTaskInstance } from './taskInstances';
import { TimeSlot } from './tasks';

export const BeforeAfterMidnightTimeSlot = {
  NIGHT_AFTERMIDNIGHT: 'NIGHT_AFTERMIDNIGHT',
  NIGHT_BEFOREMIDNIGHT: 'NIGHT_BEFOREMIDNIGHT',
} as const;

/** In the order of the day: the small hours open it, the late evening closes it. */
export const sortedTimeSlotsWithSplitNight = [
  BeforeAfterMidnightTimeSlot.NIGHT_AFTERMIDNIGHT,
  TimeSlot.ANYTIME,
  TimeSlot.MORNING,
  TimeSlot.LUNCH,
  TimeSlot.AFTERNOON,
  TimeSlot.EVENING,
  BeforeAfterMidnightTimeSlot.NIGHT_BEFOREMIDNIGHT,
] as const;
export type SplitNightSlot = (typeof sortedTimeSlotsWithSplitNight)[number];

/** A client's doses of one day, by slot and by the hour that the agency's clock shows. */
export type MedicationsBySlot<Slot extends string = TimeSlot> = Partial<
  Record<Slot, Partial<Record<number, MedicationTaskInstance[]>>>
>;

const hourOf = ({ timestamp }: MedicationTaskInstance) => clockFields(timestamp).getUTCHours();
const isBlister = ({ type }: MedicationTaskInstance) => type === MedicationScheduleType.BLISTER;

export function groupBySlotAndHour<Slot extends string>(
  instances: readonly MedicationTaskInstance[],
  slotOf: (instance: MedicationTaskInstance) => Slot,
): MedicationsBySlot<Slot> {
  const grouping: MedicationsBySlot<Slot> = {};
  for (const instance of instances) {
    const hours = (grouping[slotOf(instance)] ??= {});
    (hours[hourOf(instance)] ??= []).push(instance);
  }
  return grouping;
}

/** The doses of a slot, hour by hour. */
const dosesOf = (hours: Partial<Record<number, MedicationTaskInstance[]>> = {}): MedicationTaskInstance[] =>
  Object.values(hours).flatMap((instances) => instances ?? []);

export function getMedicationTimeSlotWithSplitNight(instance: MedicationTaskInstance): SplitNightSlot {
  if (instance.time_slot !== TimeSlot.NIGHT) return instance.time_slot;
  const hour = hourOf(instance);
  // Midnight may only stand for "at night", unless the dose has an exact time.
  const isSmallHour = hour === 0 ? instance.timing_type === MedicationTimingType.EXACT_TIME : hour <= 12;
  return BeforeAfterMidnightTimeSlot[isSmallHour ? 'NIGHT_AFTERMIDNIGHT' : 'NIGHT_BEFOREMIDNIGHT'];
}

export function toMedicationsWithSplitNightSlot({
  NIGHT: night,
  ...others
}: MedicationsBySlot): MedicationsBySlot<SplitNightSlot> {
  return { ...others, ...groupBySlotAndHour(dosesOf(night), getMedicationTimeSlotWithSplitNight) };
}

/** A blister pack counts once, however many medicines it holds. A night may have two: before and after midnight. */
export function countMedications(
  grouping: MedicationsBySlot | undefined,
  filter = (instances: MedicationTaskInstance[]) => instances,
): number {
  const counts = Object.values(toMedicationsWithSplitNightSlot(grouping ?? {})).map((hours) => {
    const doses = filter(dosesOf(hours));
    const single = doses.filter((dose) => !isBlister(dose)).length;
    return single < doses.length ? single + 1 : single;
  });
  return counts.reduce((sum, count) => sum + count, 0);
}

export const hasMedication = (grouping: MedicationsBySlot | undefined): boolean =>
  countMedications(grouping) > 0;

export const getBlisterPackSlotsForDay = <Slot extends string>(
  slots: readonly Slot[],
  grouping: MedicationsBySlot<Slot>,
): Slot[] => slots.filter((slot) => dosesOf(grouping[slot]).some(isBlister));

/** The number that the day's packs carry on every screen; 0 for a slot without one. */
export const getBlisterPackCount = (
  grouping: MedicationsBySlot<SplitNightSlot>,
  slot: SplitNightSlot,
): number => getBlisterPackSlotsForDay(sortedTimeSlotsWithSplitNight, grouping).indexOf(slot) + 1;
