import { msPerMinute } from '@/utils/timeUnits';
import { EventType } from './eventTypes';
import { doseWasRecorded, MedicationScheduleType, wasGiven, withoutOldNotices } from './medication';
import type { MedicationEvent, MedicationTaskInstance } from './taskInstances';

/** What may have been taken comes before what one carer alone did not give. */
const weightOf = (event: MedicationEvent): number => {
  if (wasGiven(event)) return 0;
  return event.event_type === EventType.regular_medication_not_taken ? 2 : 1;
};

const latestOfEachCarer = (events: readonly MedicationEvent[]): MedicationEvent[] => {
  const byCarer = new Map<unknown, MedicationEvent>();
  for (const event of withoutOldNotices(events)) {
    const known = byCarer.get(event.caregiver_id);
    if (!known || Date.parse(known.timestamp) <= Date.parse(event.timestamp))
      byCarer.set(event.caregiver_id, event);
  }
  return [...byCarer.values()];
};

/** The latest record of each carer who gave the dose, or a part of it, the earliest first. */
export const getGivers = ({ events }: MedicationTaskInstance): MedicationEvent[] =>
  latestOfEachCarer(events.filter(doseWasRecorded))
    .filter(wasGiven)
    .sort((a, b) => Date.parse(a.timestamp) - Date.parse(b.timestamp));

/** Names one of them. A later record by which she corrects her own is no news. */
export const giverKey = ({ id }: MedicationTaskInstance, { caregiver_id }: MedicationEvent): string =>
  `${id} ${String(caregiver_id)}`;

export const doseIdOfGiver = (key: string): string => key.slice(0, key.lastIndexOf(' '));

/** How many carers tell of the dose. */
export const countRecorders = (events: readonly MedicationEvent[]): number =>
  latestOfEachCarer(events.filter(doseWasRecorded)).length;

/**
 * What became of a dose. A later record corrects those of its own carer alone: what one has given reads as given, although
 * another, whom the client told so, has recorded that she did not give it.
 */
export const getDecidingRecord = (events: readonly MedicationEvent[]): MedicationEvent | undefined =>
  latestOfEachCarer(events).sort(
    (a, b) => weightOf(a) - weightOf(b) || Date.parse(b.timestamp) - Date.parse(a.timestamp),
  )[0];

/** A dose that is due in less than that may well be the one for which the carer came. */
const earlyInMs = 4 * 60 * msPerMinute;

/**
 * Whether nobody has to see to the dose any more. Whoever has recorded this evening's in the morning, and then that it was
 * not taken, has corrected a slip: it is still to be given.
 */
export function isRecorded({ type, timestamp, events }: MedicationTaskInstance): boolean {
  const records = events.filter(doseWasRecorded);
  const record = getDecidingRecord(records);
  if (record?.event_type !== EventType.regular_medication_not_taken || type === MedicationScheduleType.PRN)
    return !!record;
  const isCorrection = records.some(
    ({ caregiver_id, event_type }) =>
      caregiver_id === record.caregiver_id && event_type !== record.event_type,
  );
  return !isCorrection || !(Date.parse(record.timestamp) < Date.parse(timestamp) - earlyInMs);
}
