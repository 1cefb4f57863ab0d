import { eventTypeToObservationGrouping, sortObservationGroupings } from './observationGroupings';

test.each([
  ['catheter_observation', 'toilet_visit_recorded'],
  ['no_medication_observation_received', 'medication_taken'],
  ['concern_raised', 'concern_raised'],
  ['news2_score_recorded', undefined],
  ['vital_signs', undefined],
  ['constructor', undefined],
])('%s belongs to the section %s', (eventType, grouping) => {
  expect(eventTypeToObservationGrouping(eventType)).toBe(grouping);
});

test('what is no section comes before all of them', () => {
  const given = ['weight', 'general', 'something new'];
  expect(sortObservationGroupings(given)).toEqual(['something new', 'general', 'weight']);
  expect(given[0]).toBe('weight');
});
