import { isAsNeeded } from '@/domain/medication';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { fromISOSetZone } from '@/i18n/times/dates';
import { instant } from '@/i18n/times/agencyTimes';

/** The hours of the clock between which a dose of the session may be given; 32 is eight in the next morning. */
const hoursOfSlot: Partial<Record<string, [from: number, until: number]>> = {
  MORNING: [4, 12],
  LUNCH: [8, 16],
  AFTERNOON: [12, 20],
  EVENING: [16, 24],
  NIGHT: [20, 32],
};

/** Between which moments a planned dose may be given; nothing where its part of the day is an unknown one. */
export function getAcceptableTimes(
  { timestamp, timing_type, time_slot }: MedicationTaskInstance,
  zone = 'local',
) {
  const time = fromISOSetZone(timestamp, zone);
  if (timing_type === 'EXACT_TIME')
    return { start: +time.minus({ hours: 2 }), end: +time.plus({ hours: 2 }) };
  // The small hours belong to the night that began the evening before; midnight may only stand for "at night".
  const isSmallHour = time_slot === 'NIGHT' && time.hour > 0 && time.hour <= 12;
  const day = time.startOf('day').minus({ days: isSmallHour ? 1 : 0 });
  if (time_slot === 'ANYTIME') return { start: +day, end: +day.endOf('day') };
  const hours = hoursOfSlot[time_slot];
  return hours && { start: +day.set({ hour: hours[0] }), end: +day.set({ hour: hours[1] }) };
}

/** Whether a dose may be given during the planned time of the visit; touching its first or last moment counts. */
export function visitMatchesAdministrationTime(
  timeZone: string,
  dose: MedicationTaskInstance,
  visit: Pick<ScheduledVisit, 'start_at' | 'end_at'>,
): boolean {
  if (isAsNeeded(dose)) return true;
  const acceptable = getAcceptableTimes(dose, timeZone);
  if (!acceptable) throw new Error(`Invalid time slot value: ${dose.time_slot}`);
  return instant(visit.start_at) <= acceptable.end && acceptable.start <= instant(visit.end_at);
}
