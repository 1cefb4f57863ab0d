/*
 * Builds a complete note, in which the fields handed over win over the defaults; the counter keeps
 * the ids of several notes apart.
 */
import type { RecordedEvent } from '@/domain/recordedEvents';

let count = 0;
/** A note about client "r1". */
export const exampleNote = (fields: Partial<RecordedEvent<'general_observation'>> = {}) =>
  ({
    id: `note ${++count}`,
    event_type: 'general_observation',
    timestamp: '2026-05-12T07:35:00.000Z',
    caregiver_id: 'c1',
    care_recipient_id: 'r1',
    visit_id: 'v1',
    note: 'Slept well',
    ...fields,
  }) satisfies RecordedEvent;
