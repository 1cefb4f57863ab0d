/*
 * Checks how getReportSections divides a report's observations into notes, named sections and
 * doses, and in which order they come. Most cases pass hand-made records through sectionsOf, which
 * reduces the result to names and ids. The last one goes through readCareLogItems first, as it is
 * about null fields in received data.
 */
import { readCareLogItems, type CareLogItem } from '@/domain/careLog';
import { getReportSections } from './reportSections';

/**
 * The event type serves as id, so expected doses can be written as types. Later fields win, which
 * lets a test replace the carer or the timestamp.
 */
const record = (event_type: string, fields: object = {}) => ({
  id: event_type,
  event_type,
  timestamp: '2026-05-12T09:00:00Z',
  caregiver_id: 'ann',
  ...fields,
});

/**
 * The report names two medicines, pill and drops; a dose refers to one of them by its
 * task_instance_id.
 */
const sectionsOf = (observations: ReturnType<typeof record>[]) => {
  const medication_task_instances = [{ id: 'pill' }, { id: 'drops' }];
  const item = { caregivers: [{ id: 'ann' }], observations, medication_task_instances };
  const { notes, sections, doses } = getReportSections(item as unknown as CareLogItem);
  return {
    notes: notes.length,
    sections: sections.map(([name]) => name),
    doses: doses.map(({ entry }) => entry.id),
  };
};

test('seizures come after the weight, and last what belongs to no section', () => {
  // The records stand in another order than the expected sections, with the seizure before the
  // weight, so an order merely kept from the input would fail.
  const observations = [
    record('hologram_observation', { note: 'New.' }),
    record('inspired_oxygen_observation'),
    record('seizure_observation'),
    record('weight_observation'),
    record('mood_observation', { mood: 'sad' }),
    record('fluid_intake_observation', { caregiver_id: 'somebody else' }),
    record('general_observation', { caregiver_id: 'the office' }),
    record('news2_score_recorded'),
  ];
  // Also what is of no carer of the visit.
  const sections = ['fluid_intake', 'mood', 'weight', 'seizures', 'no_grouping'];
  expect(sectionsOf(observations)).toEqual({ notes: 1, sections, doses: [] });
});

test('doses stand apart, the latest first; those whose medicine the report does not name have a section', () => {
  // The first dose is at 09:30 UTC because of its offset, half an hour before the second. Compared
  // as plain text, 10:30 would wrongly seem the later one.
  const doses = [
    record('regular_medication_taken', { task_instance_id: 'pill', timestamp: '2026-05-12T10:30:00+01:00' }),
    record('regular_medication_not_taken', { task_instance_id: 'drops', timestamp: '2026-05-12T10:00:00Z' }),
  ];
  const latestFirst = ['regular_medication_not_taken', 'regular_medication_taken'];
  expect(sectionsOf(doses)).toEqual({ notes: 0, sections: [], doses: latestFirst });
  // It has no task_instance_id, so it cannot be matched to pill or drops and lands in a section,
  // while the two doses stay as they were.
  const answer = record('additional_medication_taken');
  expect(sectionsOf([...doses, answer])).toEqual({
    notes: 0,
    sections: ['medication_taken'],
    doses: latestFirst,
  });
});

test('a record whose fields are null takes no report away', () => {
  const types = ['mood_observation', 'toilet_visit_recorded', 'incontinence_pad_observation'];
  // Null differs from a missing field: a default value in destructuring, for one, does not replace
  // it.
  const nothing = { mood: null, visit_type: null, pad_condition: null, note: null };
  const observations = types.map((type) => record(type, nothing));
  const [item] = readCareLogItems([{ caregivers: [{ id: 'ann' }], observations }]);
  // The mood was recorded first but comes after the toilet visit, so here too the sections set the
  // order.
  expect(getReportSections(item!).sections.map(([name]) => name)).toEqual(['toilet_visit_recorded', 'mood']);
});
