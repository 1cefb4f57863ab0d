import { msPerDay, msPerMinute } from '@/utils/timeUnits';
import { doseWasRecorded, MedicationScheduleType } from './medication';
import {
  type MedicationEvent,
  type MedicationTaskInstance,
  type TaskInstance,
  unnamed,
} from './taskInstances';
import { isMedicationTaskInstance } from './tasks';

/*
 * What was given lately decides whether the next dose may be given. That has nothing to do with midnight, nor with the
 * prescription by which it was given.
 */

/** As the services write them. */
const msPerUnit: Partial<Record<string, number>> = {
  s: 1000,
  min: msPerMinute,
  m: msPerMinute,
  h: 60 * msPerMinute,
  d: msPerDay,
  wk: 7 * msPerDay,
  mo: 31 * msPerDay,
};

const longestInMs = 100 * msPerDay;

const toMs = (count = 0, unit = '') => count * (msPerUnit[unit] ?? 0) || 0;

const daysBetween: Partial<Record<string, number>> = { WEEKLY: 7, MONTHLY: 28 };

/** How far planned doses lie apart, where that is days: of alternate days, of a week. */
function getPlannedInterval({ type, rrule }: MedicationTaskInstance): number {
  const [, frequency = ''] = /FREQ=(\w+)/.exec(rrule ?? '') ?? [];
  const [, every = '1'] = /INTERVAL=(\d+)/.exec(rrule ?? '') ?? [];
  const days = (daysBetween[frequency] ?? 1) * Number(every);
  return type === MedicationScheduleType.PRN || days < 2 ? 0 : days * msPerDay;
}

/** Warfarin whose dose is another one on Tuesdays has a prescription for these, and still is for every day. */
function isPlannedMoreOften(dose: MedicationTaskInstance, others: readonly MedicationTaskInstance[]) {
  const daysBefore = others
    .filter(({ type }) => type !== MedicationScheduleType.PRN)
    .map(({ timestamp }) => Math.round((Date.parse(dose.timestamp) - Date.parse(timestamp)) / msPerDay))
    .filter((days) => days > 0 && days * msPerDay <= getPlannedInterval(dose));
  return new Set(daysBefore).size > 1;
}

const getStatedInterval = ({ timing }: MedicationTaskInstance) =>
  toMs(timing?.repeat?.period, timing?.repeat?.period_unit);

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
    other.type === MedicationScheduleType.PRN ||
    Math.abs(Date.parse(dose.timestamp) - Date.parse(other.timestamp)) > interval / 2);

/** Nobody comes to the minute. */
export function getNextPlannedTime(interval: number, last = NaN): number | undefined {
  const leeway = interval < msPerDay ? 30 * msPerMinute : Math.min(msPerDay, interval / 3);
  return Date.now() < last + interval - leeway ? last + interval : undefined;
}

/** How long a dose counts for the next one: a day, or longer where the prescription says so. */
export function getLookBack(medicine: MedicationTaskInstance): number {
  const { max_dose_per_period } = medicine;
  const planned = getPlannedInterval(medicine);
  const interval = getStatedInterval(medicine);
  const period = toMs(max_dose_per_period?.denominator?.value, max_dose_per_period?.denominator?.unit);
  return Math.min(Math.max(msPerDay, interval, period, planned && planned + msPerDay), longestInMs);
}

/** Whoever comes every day, or every third, doesn't come to the minute. */
const leewayOverDays = 120 * msPerMinute;

/**
 * From when on another dose may be given as needed, after those of these moments, the latest first; nothing when that is
 * now.
 */
export function getNextDoseTime(
  medicine: MedicationTaskInstance,
  given: readonly number[],
): number | undefined {
  const { max_dose_per_period: maximum } = medicine;
  const interval = getStatedInterval(medicine);
  const period = toMs(maximum?.denominator?.value, maximum?.denominator?.unit);
  const afterInterval = (given[0] ?? NaN) + interval;
  const leewayOf = (span: number) => (span < msPerDay ? 0 : leewayOverDays);
  // Of a maximum in words nobody can tell how many doses it allows.
  const allowed = maximum?.numerator?.value ?? 0;
  const afterMaximum = (given[allowed - 1] ?? NaN) + period;
  // One a day is an interval; four a day are not to become five.
  const leewayOfMaximum = allowed === 1 ? leewayOf(period) : 0;
  const now = Date.now();
  const limits = [
    now < afterInterval - leewayOf(interval) ? afterInterval : 0,
    now < afterMaximum - leewayOfMaximum ? afterMaximum : 0,
  ];
  return Math.max(...limits) || undefined;
}

const slowRelease = /(modified|prolonged).release|retard|patch|pflaster|transd[eé]rm|prolong(ad|ée)/i;

const isSlowlyReleased = ({ product }: MedicationTaskInstance) => slowRelease.test(product.full_name);

/**
 * Whether what is given as needed has to wait after the other dose. The morphine for pain that breaks through comes on top
 * of the tablets or the patch that work all day.
 */
export const mustWaitAfter = (medicine: MedicationTaskInstance, other: MedicationTaskInstance) =>
  isSlowlyReleased(medicine) || !isSlowlyReleased(other);

/** What was recorded about the dose and still counts. */
export const getRecentDoses = (task: TaskInstance): MedicationEvent[] =>
  isMedicationTaskInstance(task)
    ? task.events.filter(
        (event) => doseWasRecorded(event) && Date.now() - Date.parse(event.timestamp) < getLookBack(task),
      )
    : [];

/** By its code, or by the name of what is in it: tablets and syrup of the same substance add up. */
export function isSameMedicine(one: MedicationTaskInstance, other: MedicationTaskInstance): boolean {
  if (one.medication_schedule_id === other.medication_schedule_id) return true;
  const [a, b] = [one.product, other.product];
  if (a.id && a.id === b.id) return true;
  const nameOf = ({ vtm_name, full_name }: typeof a) => (vtm_name || full_name).toLowerCase();
  return nameOf(a) !== unnamed && nameOf(a) === nameOf(b);
}
