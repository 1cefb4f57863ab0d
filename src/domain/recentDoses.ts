import { DateTime } from 'luxon';
import { msPerDay, msPerMinute } from '@/utils/timeUnits';
import { EventType } from './eventTypes';
import { doseWasRecorded, isAsNeeded, wasGiven } from './medication';
import {
  type MedicationEvent,
  type MedicationTaskInstance,
  type TaskInstance,
  unnamed,
} from './taskInstances';
import { isMedicationTaskInstance } from './tasks';

/*
 * What was given lately matters for the next dose. That has nothing to do with midnight, nor with the prescription by
 * which it was given.
 */

/** As the services write them. A month has at least so many days. */
const msPerUnit: Partial<Record<string, number>> = {
  s: 1000,
  min: msPerMinute,
  m: msPerMinute,
  h: 60 * msPerMinute,
  d: msPerDay,
  wk: 7 * msPerDay,
  mo: 28 * msPerDay,
};

const toMs = (count = 0, unit = '') => count * (msPerUnit[unit] ?? 0) || 0;

/** The interval between two doses, and the time in which only so many may be given, as the prescription states them. */
const getLimits = ({ timing, max_dose_per_period: maximum }: MedicationTaskInstance) => [
  { doses: 1, span: toMs(timing?.repeat?.period, timing?.repeat?.period_unit) },
  {
    // Of a maximum in words nobody can tell how many doses it allows.
    doses: maximum?.numerator?.value ?? 0,
    span: toMs(maximum?.denominator?.value, maximum?.denominator?.unit),
  },
];

/** Nobody comes to the minute: days are over at the same time of the clock, less an hour. */
const getEnd = (begin: number, span: number) =>
  span % msPerDay
    ? begin + span
    : DateTime.fromMillis(begin)
        .plus({ days: span / msPerDay })
        .minus({ hours: 1 })
        .toMillis();

/**
 * Whether another dose of what is given as needed would come too early after these, the latest first: from when on it may
 * be given, and after which of them.
 */
export function findTooEarly<Dose extends { timestamp: string }>(
  medicine: MedicationTaskInstance,
  given: readonly Dose[],
): { next: number; last: Dose } | undefined {
  return getLimits(medicine)
    .flatMap(({ doses, span }) => {
      const last = given[doses - 1];
      return last && span ? { next: getEnd(Date.parse(last.timestamp), span), last } : [];
    })
    .filter(({ next }) => Date.now() < next)
    .sort((a, b) => b.next - a.next)[0];
}

const daysBetween: Partial<Record<string, number>> = { WEEKLY: 7, MONTHLY: 31 };
const longestInMs = 100 * msPerDay;

/** How long a dose matters for the next one: of a planned medicine until that was given, be it a day late. */
export function getLookBack(medicine: MedicationTaskInstance): number {
  const [, frequency = ''] = /FREQ=(\w+)/.exec(medicine.rrule ?? '') ?? [];
  const [, every = '1'] = /INTERVAL=(\d+)/.exec(medicine.rrule ?? '') ?? [];
  const days = isAsNeeded(medicine) ? 1 : (daysBetween[frequency] ?? 1) * Number(every) + 1;
  return Math.min(Math.max(days * msPerDay, ...getLimits(medicine).map(({ span }) => span)), longestInMs);
}

/** The records after which the client may have had a dose, be it that the family gave it, or that it was left out. */
export const getAdministeredScheduleHistory = <Event extends { event_type: string }>(
  events: readonly Event[],
): Event[] =>
  events.filter((event) => wasGiven(event) || event.event_type === EventType.regular_medication_not_observed);

/** What was recorded, and about which dose: it may be of another product with the same substance. */
export interface RecordedDose extends MedicationEvent {
  /** As it was prescribed. */
  prescribed: MedicationTaskInstance;
}

export const getRecords = (prescribed: MedicationTaskInstance): RecordedDose[] =>
  prescribed.events.filter(doseWasRecorded).map((event) => ({ ...event, prescribed }));

/** What was recorded about the task and still matters, if it is a dose. */
export const getRecentDoses = (task: TaskInstance): RecordedDose[] =>
  isMedicationTaskInstance(task)
    ? getRecords(task).filter(({ timestamp }) => Date.now() - Date.parse(timestamp) < getLookBack(task))
    : [];

export const isSameProduct = (one: MedicationTaskInstance, other: MedicationTaskInstance): boolean =>
  one.medication_schedule_id === other.medication_schedule_id ||
  (!!one.product.id && one.product.id === other.product.id);

/** By the name of what is in it, too: tablets and syrup of the same substance add up. */
export function isSameSubstance(one: MedicationTaskInstance, other: MedicationTaskInstance): boolean {
  const nameOf = ({ product }: typeof one) => (product.vtm_name || product.full_name).toLowerCase();
  return isSameProduct(one, other) || (nameOf(one) !== unnamed && nameOf(one) === nameOf(other));
}
