/*
 * Checks the summary line and the icon of a report section against small hand-built records. Each
 * row of the table gives the expected text, which doubles as the test's name, then the grouping
 * and its records. The expected texts are finished English sentences, so a changed wording fails a
 * row just as a changed rule does.
 */
import type { ObservationGrouping } from '@/domain/observationGroupings';
import { observationIcons } from './observationIcons';
import { descriptionForSection, iconSourceForSection, type SectionRecord } from './observationSections';

/**
 * One record can stand for several visits: this one alone must give "2 urine visits", which shows
 * that the counts are added up and not the records.
 */
const urine = { event_type: 'toilet_visit_recorded', visit_type: 'urine', visit_count: 2 };
const bowel = { event_type: 'toilet_visit_recorded', visit_type: 'bowel', visit_count: 1 };
const catheter = { event_type: 'catheter_observation', volume_ml: 200 };
const drink = (consumed_volume_ml: number) => ({
  event_type: 'fluid_intake_observation',
  consumed_volume_ml,
});
/**
 * Without a percentage the meal counts as eaten; just an explicit 0 takes it out of the count, as
 * the rows with `eaten('meal', 0)` show.
 */
const eaten = (meal: string, consumed_percent?: number) => ({
  event_type: 'food_intake_observation',
  meal,
  consumed_percent,
});
const pad = (pad_condition: string) => ({ event_type: 'incontinence_pad_observation', pad_condition });
const ofType = (event_type: string) => ({ event_type });

test.each<[string, ObservationGrouping, SectionRecord[]]>([
  ['Nothing reported', 'covid_19_symptoms', []],
  ['0 symptoms recorded', 'covid_19_symptoms', [ofType('covid_19_symptoms_observed')]],
  ['No drinks added', 'fluid_intake', []],
  ['0.58 litres in total', 'fluid_intake', [drink(250), drink(330)]],
  ['0.001 litres in total', 'fluid_intake', [drink(1)]],
  ['2 urine visits', 'toilet_visit_recorded', [urine]],
  ['2 urine visits and 1 bowel visit', 'toilet_visit_recorded', [urine, bowel]],
  ['400ml observed', 'toilet_visit_recorded', [catheter, catheter]],
  ['Multiple updates added', 'toilet_visit_recorded', [urine, catheter]],
  ['Dry', 'toilet_visit_recorded', [pad('dry'), pad('dry')]],
  ['Multiple updates added', 'toilet_visit_recorded', [pad('dry'), pad('soiled')]],
  ['1 meal eaten', 'food_intake', [eaten('meal')]],
  ['1 snack eaten', 'food_intake', [eaten('meal', 0), eaten('snack', 25)]],
  ['0 meals eaten', 'food_intake', [eaten('meal', 0)]],
  ['2 snacks and 1 meals eaten', 'food_intake', [eaten('meal'), eaten('snack'), eaten('snack')]],
  ['Fully taken', 'medication_taken', [ofType('regular_medication_taken')]],
  [
    'Additional taken',
    'medication_taken',
    [ofType('regular_medication_taken'), ofType('additional_medication_taken')],
  ],
  ['Blood glucose recorded', 'blood_tests', [ofType('blood_glucose_observation')]],
  ['Heart rate observation recorded', 'vital_signs', [ofType('heart_rate_observation')]],
  ['Note added', 'mood', [ofType('mood_observation')]],
  ['Notes added', 'weight', [ofType('weight_observation'), ofType('weight_observation')]],
])('%s', (text, grouping, records) => {
  expect(descriptionForSection(grouping, records)).toBe(text);
});

test('one record changes the icon of its section, two do not', () => {
  const sad = { event_type: 'mood_observation', mood: 'sad' };
  // The three lists hold none, one and two records. Only the middle one takes the icon of its
  // mood; the other two fall back to the icon of the mood section.
  expect([[], [sad], [sad, sad]].map((records) => iconSourceForSection('mood', records))).toEqual([
    observationIcons.okay,
    observationIcons.sad,
    observationIcons.okay,
  ]);
});
