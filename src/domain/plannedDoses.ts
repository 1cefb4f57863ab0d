import { msPerDay, msPerMinute } from '@/utils/timeUnits';
import { getPlannedInterval, getStatedInterval } from './doseIntervals';
import { isAsNeeded } from './medication';
import type { MedicationTaskInstance } from './taskInstances';

/*
 * Planned doses follow each other as they were prescribed. But breakfast may be late, and the office may move a patch, or
 * renew a prescription and leave the old one.
 */

/** Warfarin whose dose is another one on Tuesdays has a prescription for these, and still is for every day. */
function isPlannedMoreOften(dose: MedicationTaskInstance, others: readonly MedicationTaskInstance[]) {
  const daysBefore = others
    .filter((other) => !isAsNeeded(other))
    .map(({ timestamp }) => Math.round((Date.parse(dose.timestamp) - Date.parse(timestamp)) / msPerDay))
    .filter((days) => days > 0 && days * msPerDay <= getPlannedInterval(dose));
  return new Set(daysBefore).size > 1;
}

/** Rules that name several days or hours are left out. */
const hasOneDay = ({ rrule }: MedicationTaskInstance) => !/,|FREQ=[^]*FREQ=/.test(rrule);

/**
 * How far apart the doses of a planned medicine have to lie, whatever becomes of the plan: breakfast may be late, and the
 * office may move a patch that was renewed the day before. Two of them, or a weekly tablet on two days running, can kill.
 */
export const getIntervalOfPlan = (dose: MedicationTaskInstance, others: readonly MedicationTaskInstance[]) =>
  Math.max(
    getStatedInterval(dose),
    hasOneDay(dose) && !isPlannedMoreOften(dose, others) ? getPlannedInterval(dose) : 0,
  );

/**
 * Whether a planned dose has to keep its interval to the other one. What was planned much closer to it is no dose before
 * it, but the drops for the other eye.
 */
export const mustKeepApart = (
  dose: MedicationTaskInstance,
  other: MedicationTaskInstance,
  interval: number,
) =>
  other.id !== dose.id &&
  (interval > msPerDay ||
    isAsNeeded(other) ||
    Math.abs(Date.parse(dose.timestamp) - Date.parse(other.timestamp)) > interval / 2);

/** Nobody comes to the minute. */
export function getNextPlannedTime(interval: number, last = NaN): number | undefined {
  const leeway = interval < msPerDay ? 30 * msPerMinute : Math.min(msPerDay, interval / 3);
  return Date.now() < last + interval - leeway ? last + interval : undefined;
}

const togetherInMs = 60 * msPerMinute;

/**
 * Whether one dose is on the list twice: the old prescription was not ended, or what is in the pack is in a box as well.
 * The drops for the other eye say so.
 */
export function isSameDose(one: MedicationTaskInstance, other: MedicationTaskInstance): boolean {
  const describe = ({ dose_size, note, body_sites }: MedicationTaskInstance) =>
    JSON.stringify([dose_size, note || '', body_sites ?? []]);
  return (
    one.id !== other.id &&
    !isAsNeeded(other) &&
    Math.abs(Date.parse(one.timestamp) - Date.parse(other.timestamp)) < togetherInMs &&
    describe(one) === describe(other)
  );
}

/**
 * Whether the other dose, given at that moment, was due long before or after this one: whoever makes up for last evening's
 * tablet doesn't give this morning's with it.
 */
export function isFarCloserThanPlanned(
  dose: MedicationTaskInstance,
  other: MedicationTaskInstance,
  givenAt: number,
): boolean {
  const planned = Math.abs(Date.parse(dose.timestamp) - Date.parse(other.timestamp));
  return other.id !== dose.id && !isAsNeeded(other) && Date.now() - givenAt < Math.min(planned, msPerDay) / 4;
}

/** When the next dose of the same medicine is planned, unless that is over. */
export function getNextOfPlan(
  { timestamp }: MedicationTaskInstance,
  others: readonly MedicationTaskInstance[],
) {
  const time = Date.parse(timestamp);
  const later = others
    .filter((other) => !isAsNeeded(other))
    .map((other) => Date.parse(other.timestamp))
    .filter((one) => one >= time + togetherInMs);
  const next = Math.min(time + msPerDay, ...later);
  return Date.now() < next ? next : undefined;
}
