import { isAsNeeded } from '@/domain/medication';
import type { DateTime } from 'luxon';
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

function acceptableTimes({ timing_type, time_slot }: MedicationTaskInstance, time: DateTime) {
  if (timing_type === 'EXACT_TIME') return { start: time.minus({ hours: 2 }), end: time.plus({ hours: 2 }) };
  // The small hours belong to the night that began the evening before; midnight may only stand for "at night".
  const isSmallHour = time_slot === 'NIGHT' && time.hour > 0 && time.hour <= 12;
  const day = time.startOf('day').minus({ days: isSmallHour ? 1 : 0 });
  if (time_slot === 'ANYTIME') return { start: day, end: day.endOf('day') };
  const hours = hoursOfSlot[time_slot];
  if (!hours) return undefined;
  const [from, until] = hours;
  return { start: day.set({ hour: from }), end: day.set({ hour: until }) };
}

/** Whether a dose may be given during the planned time of the visit; touching its first or last moment counts. */
export function visitMatchesAdministrationTime(
  timeZone: string,
  dose: MedicationTaskInstance,
  visit: Pick<ScheduledVisit, 'start_at' | 'end_at'>,
): boolean {
  if (isAsNeeded(dose)) return true;
  const acceptable = acceptableTimes(dose, fromISOSetZone(dose.timestamp, timeZone));
  if (!acceptable) throw new Error(`Invalid time slot value: ${dose.time_slot}`);
  const { start, end } = acceptable;
  return instant(visit.start_at) <= end.toMillis() && start.toMillis() <= instant(visit.end_at);
}

/** So late a dose may still be recorded without a question. */
const latenessInHours = 2;

/** Whether it is hardly this dose that is given now: that of tomorrow morning looks like the one of this evening. */
export function isFarFromItsTime(timeZone: string | undefined, dose: MedicationTaskInstance): boolean {
  if (isAsNeeded(dose)) return false;
  const acceptable = acceptableTimes(dose, fromISOSetZone(dose.timestamp, timeZone ?? 'local'));
  if (!acceptable) return false;
  const { start, end } = acceptable;
  return Date.now() < start.toMillis() || end.plus({ hours: latenessInHours }).toMillis() < Date.now();
}
