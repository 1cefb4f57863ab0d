import { DateTime } from 'luxon';
import { getOpenDoses } from './blisterPacks';
import { EventType } from './eventTypes';
import { isAsNeeded, withoutOldNotices } from './medication';
import type { MedicationEvent, MedicationTaskInstance } from './taskInstances';

const secondsOf = ({ timestamp }: MedicationEvent) => Math.floor(Date.parse(timestamp) / 1000);

/** The first of the list when several happened in the same second. */
const latest = (events: readonly MedicationEvent[]): MedicationEvent | undefined =>
  withoutOldNotices(events).reduce<MedicationEvent | undefined>(
    (last, event) => (last && secondsOf(last) >= secondsOf(event) ? last : event),
    undefined,
  );

function latestOfEachMedicine(events: readonly MedicationEvent[]): MedicationEvent[] {
  const byInstance = new Map<string | undefined, MedicationEvent[]>();
  for (const event of events) {
    const { task_instance_id: id } = event;
    byInstance.set(id, [...(byInstance.get(id) ?? []), event]);
  }
  return [...byInstance.values()].flatMap((ofOne) => latest(ofOne) ?? []);
}

/** When medicines of a pack fared differently, the first of these tells of the whole pack. */
const mostTelling: readonly string[] = [
  EventType.regular_medication_taken,
  EventType.regular_medication_maybe_taken,
  EventType.regular_medication_partially_taken,
  EventType.regular_medication_not_observed,
  EventType.regular_medication_not_taken,
];

/** What became of a blister pack as a whole, as the type of an event; nothing while only some medicines have a record. */
export function getBlisterPackOutcome(
  events: readonly MedicationEvent[],
  medicines: readonly MedicationTaskInstance[],
): string | undefined {
  const open = getOpenDoses(medicines).length;
  if (open && open < medicines.length) return undefined;
  const last = medicines.length === 1 ? [latest(events)] : latestOfEachMedicine(events);
  const outcomes = last.flatMap((event) => event?.event_type ?? []);
  const [first, ...others] = mostTelling.filter((type) => outcomes.includes(type));
  if (!first) return latest(last.flatMap((event) => event ?? []))?.event_type;
  const isMixed = first === EventType.regular_medication_taken && others.length > 0;
  return isMixed ? EventType.regular_medication_partially_taken : first;
}

/** The rule names the last moment by the client's clock, whatever zone is written there. */
function hasEnded({ rrule }: MedicationTaskInstance, zone?: string): boolean {
  const [, date, time] = /UNTIL=(\d{8})(?:T(\d{6}))?/.exec(rrule ?? '') ?? [];
  if (!date) return false;
  try {
    // A rule that names only a date holds for the whole day.
    const end = time
      ? DateTime.fromFormat(date + time, 'yyyyMMddHHmmss', { zone })
      : DateTime.fromFormat(date, 'yyyyMMdd', { zone }).endOf('day');
    return end.toMillis() < Date.now();
  } catch {
    return false;
  }
}

/** A filter that leaves out the as-needed medicines that have ended. One whose rule can't be read stays. */
export const omitInactivePRN =
  ({ timezone }: { timezone?: string }) =>
  (instance: MedicationTaskInstance): boolean =>
    !isAsNeeded(instance) || !hasEnded(instance, timezone);
