/*
 * Pins down the summaries, titles and icons that observationKinds derives from sample events. Each
 * table feeds one lookup, and three small builders fill in the fields for pressure, temperature
 * and seizure rows. The expected words are English, so the tests share one condition: the language
 * of i18n, which the test of decimal commas changes and sets back.
 */
import type { ObservationType, RecordedEvent } from '@/domain/recordedEvents';
import { i18n } from '@/i18n/i18n';
import { observationIcons, type ObservationIconName } from './observationIcons';
import { getTitleForEvent, iconSourceForEvent, summaryForEvent, type IconEvent } from './observationKinds';

// The builders may be called here although they stand further down, because function declarations
// are hoisted; arrow functions in constants would fail. The rows with 38.05 and 5.55 show that
// value_precision is a minimum and does not round: with 1 they keep both decimals, while 37
// becomes 37.0.
test.each([
  ['Happy', { event_type: 'mood_observation', mood: 'happy' }],
  ['72 beats/minute', { event_type: 'heart_rate_observation', beats_per_minute: 72 }],
  ['120/80 mmHg', pressure({ diastolic_blood_pressure_mmhg: 80 })],
  ['120 mmHg', pressure({})],
  ['37.0 ℃', temperature(37)],
  ['38.05 ℃', temperature(38.05)],
  [
    '5.55',
    {
      event_type: 'blood_coagulation_time_inr_observation',
      international_normalized_ratio: 5.55,
      value_precision: 1,
    },
  ],
  ['Started 1 May, 14:07\nLasted 61 minutes 5 seconds', seizure('PT1H1M5S')],
  ['Started 1 May, 14:07', seizure('PT0S')],
])('the summary "%s"', (summary, event) => {
  expect(summaryForEvent(event as RecordedEvent<ObservationType>)).toBe(summary);
});

// Covers the way from the stored number 36.9 to text in the carer's language.
test.each(['de-DE', 'es-ES', 'fr-FR'])('a carer who speaks %s reads a decimal comma', async (locale) => {
  await i18n.changeLanguage(locale);
  expect(summaryForEvent(temperature(36.9) as RecordedEvent<ObservationType>)).toBe('36,9 ℃');
  // The language is shared by the whole file, and the tables below expect English.
  await i18n.changeLanguage('en-GB');
});

/**
 * Without a lower value in fields, the record has only the upper one, 120.
 */
function pressure(fields: object) {
  return { event_type: 'blood_pressure_observation', systolic_blood_pressure_mmhg: 120, ...fields };
}

function temperature(temperature_degrees_celsius: number) {
  return { event_type: 'body_temperature_observation', temperature_degrees_celsius, value_precision: 1 };
}

/**
 * The length is an ISO 8601 duration. PT1H1M5S is expected as 61 minutes 5 seconds, the hour
 * counted in minutes, and PT0S as no second line at all.
 */
function seizure(duration: string) {
  return { event_type: 'seizure_observation', started_at: '2024-05-01T14:07:00.000+01:00', duration };
}

// Among the edge cases: the category other gives way to its description, a category of null to a
// general title, an empty list of symptoms to "None", and a seizure has no title.
test.each([
  ['Urine', { event_type: 'toilet_visit_recorded', visit_type: 'urine' }],
  ['300ml observed in catheter bag', { event_type: 'catheter_observation', volume_ml: 300 }],
  ['Wet incontinence pad observed', { event_type: 'incontinence_pad_observation', pad_condition: 'wet' }],
  ['Happy', { event_type: 'mood_observation', mood: 'happy' }],
  ['Lunch', { event_type: 'food_intake_observation', meal: 'lunch' }],
  ['Fell', { event_type: 'concern_raised', concern_category: 'other', concern_category_description: 'Fell' }],
  ['Skin integrity', { event_type: 'concern_raised', concern_category: 'skin_integrity' }],
  ['Concern raised', { event_type: 'concern_raised', concern_category: null }],
  ['Symptoms: None', { event_type: 'covid_19_symptoms_observed', symptoms: [] }],
  ['1 note', { event_type: 'general_observation' }],
  ['Fully taken', { event_type: 'regular_medication_taken' }],
  ['Partially taken', { event_type: 'regular_medication_partially_taken' }],
  ['Not taken', { event_type: 'regular_medication_not_taken' }],
  ['Not observed', { event_type: 'regular_medication_not_observed' }],
  ['PRN taken', { event_type: 'additional_medication_taken' }],
  ['', { event_type: 'seizure_observation' }],
])('the title "%s"', (title, event) => {
  expect(getTitleForEvent(event)).toBe(title);
});

test.each<[ObservationIconName | undefined, IconEvent]>([
  ['incontinencePad', { event_type: 'incontinence_pad_observation', pad_condition: 'dry' }],
  ['lunch', { event_type: 'food_intake_observation', meal: 'meal' }],
  ['cognitive', { event_type: 'mental_health_observation' }],
  ['anxiety', { event_type: 'mental_health_observation', metric: 'anxiety' }],
  ['physical', { event_type: 'physical_health_observation' }],
  [
    'issuesExacerbatedskin',
    { event_type: 'physical_health_observation', trend: 'deteriorating', metric: 'skin' },
  ],
  [undefined, { event_type: 'fluid_intake_observation' }],
  [undefined, { event_type: 'check_in' }],
])('the icon "%s"', (name, event) => {
  // Compares the drawings, not their names, so names that share one, such as lunch and meal, count
  // as equal here.
  expect(iconSourceForEvent(event)).toBe(name && observationIcons[name]);
});
