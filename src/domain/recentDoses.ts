import { msPerDay, msPerMinute } from '@/utils/timeUnits';
import { getLookBack, getStatedInterval, toMs } from './doseIntervals';
import { EventType } from './eventTypes';
import { doseWasRecorded, wasGiven } from './medication';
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

/** The records after which the client may have had a dose, be it that the family gave it, or that it was left out. */
export const getAdministeredScheduleHistory = <Event extends { event_type: string }>(
  events: readonly Event[],
): Event[] =>
  events.filter((event) => wasGiven(event) || event.event_type === EventType.regular_medication_not_observed);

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
