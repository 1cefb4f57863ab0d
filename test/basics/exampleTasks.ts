/*
 * Builds complete tasks, doses and dose events, so that a test names just the fields it is about.
 * What is handed over is spread last and wins over the defaults, those of `noOutcome` included.
 * The defaults fit together: a dose event points to the dose "m1" and to the same client.
 */
import { noOutcome } from '@/domain/taskEvents';
import type { MedicationEvent, MedicationTaskInstance, RegularTaskInstance } from '@/domain/taskInstances';

/** A task of client "r1". */
export const exampleTask = (fields: Partial<RegularTaskInstance> = {}): RegularTaskInstance => ({
  id: 't1',
  task_type: 'regular',
  care_recipient_id: 'r1',
  timestamp: '2026-05-12T07:30:00+01:00',
  time_slot: 'MORNING',
  schedule_id: 's1',
  task_definition_id: 'd1',
  description: 'Help with washing',
  note: null,
  importance: 'standard',
  ...noOutcome,
  ...fields,
});

/** A dose of the same client. */
export const exampleDose = (fields: Partial<MedicationTaskInstance> = {}): MedicationTaskInstance => ({
  id: 'm1',
  task_type: 'medication',
  care_recipient_id: 'r1',
  timestamp: '2026-05-12T07:30:00+01:00',
  time_slot: 'MORNING',
  type: 'SCHEDULED',
  medication_schedule_id: 'schedule1',
  timing_type: 'TIME_SLOT',
  rrule: 'FREQ=DAILY',
  events: [],
  product: { id: 'p1', full_name: 'Ramipril 5mg capsules', vtm_name: 'Ramipril', route: 'Oral' },
  dose_size: '1 capsule',
  support_type: 'ADMINISTER',
  ...fields,
});

/**
 * Not reset between tests, so the number in an id depends on how many events were built before.
 */
let count = 0;
/**
 * By default five minutes after the timestamp of `exampleDose`.
 */
export const exampleDoseEvent = (fields: Partial<MedicationEvent> = {}): MedicationEvent => ({
  id: `dose event ${++count}`,
  event_type: 'regular_medication_taken',
  timestamp: '2026-05-12T07:35:00+01:00',
  task_instance_id: 'm1',
  care_recipient_id: 'r1',
  ...fields,
});
