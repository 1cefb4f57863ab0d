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

test('sections without a place of their own come first, in the order given', () => {
  const given = ['vital_signs', 'seizures', 'general', 'covid_19_symptoms'];
  expect(sortObservationGroupings(given)).toEqual([
    'seizures',
    'covid_19_symptoms',
    'general',
    'vital_signs',
  ]);
  expect(given[0]).toBe('vital_signs');
});
