import { MedicationScheduleType, MedicationTimingType } from '@/domain/medication';
import type { MedicationsBySlot } from '@/domain/medicationTimeSlots';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import type { TimeSlot } from '@/domain/tasks';
import { compareEventsByTimestampAsc, readTime } from '@/i18n/times/agencyTimes';

/** The doses that share a card: a single one, or those of a blister pack. */
export type CardGroup = MedicationTaskInstance[];

export const isPack = ([first]: CardGroup) => first?.type === MedicationScheduleType.BLISTER;

function packThenOthers(doses: readonly MedicationTaskInstance[]): CardGroup[] {
  const pack = doses.filter((dose) => isPack([dose]));
  const others = doses.filter((dose) => !isPack([dose])).map((dose) => [dose]);
  return pack.length ? [pack, ...others] : others;
}

const isExact = ({ timing_type }: MedicationTaskInstance) => timing_type === MedicationTimingType.EXACT_TIME;

/** The cards of a slot of today: what has no exact time, then the rest hour by hour. */
export function groupSlotForCards(
  hours: NonNullable<MedicationsBySlot[TimeSlot]>,
  isOffered: (dose: MedicationTaskInstance) => boolean,
): CardGroup[] {
  const byHour = Object.values(hours).map((doses = []) => doses.filter(isOffered));
  return [
    ...packThenOthers(byHour.flat().filter((dose) => !isExact(dose))),
    ...byHour.flatMap((doses) => packThenOthers(doses.filter(isExact))),
  ];
}

/** Stands for an as-needed medicine all day; its doses are instances of their own. */
function isTemplatePrnTask({ type, timestamp }: MedicationTaskInstance): boolean {
  const time = readTime(timestamp);
  return type === MedicationScheduleType.PRN && time?.toMillis() === time?.startOf('day').toMillis();
}

const types: readonly string[] = Object.values(MedicationScheduleType);

/** The cards of a past day, by time. The medicines of a pack have the same time, to the letter. */
export function aggregateTasksForCards(instances: readonly MedicationTaskInstance[]): CardGroup[] {
  const groups: CardGroup[] = [];
  for (const instance of instances) {
    if (!types.includes(instance.type) || isTemplatePrnTask(instance)) continue;
    const pack =
      isPack([instance]) &&
      groups.find((group) => isPack(group) && group[0]?.timestamp === instance.timestamp);
    if (pack) pack.push(instance);
    else groups.push([instance]);
  }
  return groups.sort(([one], [other]) => compareEventsByTimestampAsc(one!, other!));
}
