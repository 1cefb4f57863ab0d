import { EventType } from './eventTypes';
import type { ValueOf } from '@/utils/ValueOf';

export const MedicationScheduleType = {
  PRN: 'PRN',
  SCHEDULED: 'SCHEDULED',
  BLISTER: 'BLISTER',
} as const;
export type MedicationScheduleType = ValueOf<typeof MedicationScheduleType>;

/** Given when the client needs it, not by the clock. */
export const isAsNeeded = ({ type }: { type: MedicationScheduleType }): boolean =>
  type === MedicationScheduleType.PRN;

export const MedicationTimingType = {
  EXACT_TIME: 'EXACT_TIME',
  TIME_SLOT: 'TIME_SLOT',
} as const;
export type MedicationTimingType = ValueOf<typeof MedicationTimingType>;

export const MedicationSupportType = {
  ADMINISTER: 'ADMINISTER',
  ASSIST: 'ASSIST',
  PROMPT: 'PROMPT',
} as const;
export type MedicationSupportType = ValueOf<typeof MedicationSupportType>;

export const ScheduleStatus = {
  inactive: 'inactive',
  active: 'active',
} as const;
export type ScheduleStatus = ValueOf<typeof ScheduleStatus>;

/** The pages of today's medication, by their place. */
export const MedicationTab = {
  SCHEDULED: 0,
  PRN: 1,
} as const;

/** Why a dose was not observed, in the order of the choices on screen. Records carry the name, not the text. */
export const MedicationNotObservedReasons = {
  FAMILY_ADMINISTERED: 'Family administered',
  HOSPITALISED: 'Hospitalised',
  SELF_ADMINISTERED: 'Self administered',
  PREPARED_AND_LEFT_OUT: 'Prepared and left out',
  OTHER: 'Other',
} as const;
export type MedicationNotObservedReasons = ValueOf<typeof MedicationNotObservedReasons>;

/** Why a dose was not fully taken, likewise. */
export const MedicationNotFullyAdministeredReasons = [
  'REFUSED',
  'DESTROYED',
  'NAUSEA_AND_VOMITING',
  'MISSING_MEDICATION',
  'MEDICATION_ERROR',
  'OTHER',
] as const;
export type MedicationNotFullyAdministeredReasons = (typeof MedicationNotFullyAdministeredReasons)[number];

export const RegularMedicationRecordedTypes = [
  EventType.regular_medication_maybe_taken,
  EventType.regular_medication_not_observed,
  EventType.regular_medication_not_taken,
  EventType.regular_medication_partially_taken,
  EventType.regular_medication_taken,
] as const satisfies readonly EventType[];
/** What may become of a dose that was planned. */
export type DoseOutcome = (typeof RegularMedicationRecordedTypes)[number];

export const MedicationRecordedTypes = [
  ...RegularMedicationRecordedTypes,
  EventType.additional_medication_taken,
] as const satisfies readonly EventType[];

export const MedicationEventTypes: readonly string[] = [
  ...MedicationRecordedTypes,
  EventType.no_medication_observation_received,
] satisfies readonly EventType[];

/** Whether the event says what became of a dose, be it that it was refused. */
export const doseWasRecorded = ({ event_type }: { event_type: string }): boolean =>
  event_type !== EventType.no_medication_observation_received;

const givenTypes: readonly string[] = [
  EventType.regular_medication_taken,
  EventType.regular_medication_partially_taken,
  EventType.regular_medication_maybe_taken,
];

/** Whether the carer who recorded it gave the dose, or a part of it. */
export const wasGiven = ({ event_type }: { event_type: string }): boolean => givenTypes.includes(event_type);

/** What tells of a dose: that the services had heard nothing of it means nothing once a record has come, be it late. */
export function withoutOldNotices<Event extends { event_type: string }>(
  events: readonly Event[],
): readonly Event[] {
  const records = events.filter(doseWasRecorded);
  return records.length ? records : events;
}
