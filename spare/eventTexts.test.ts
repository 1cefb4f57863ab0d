/*
 * Pins down the English wording for recorded events, with tables of an expected text and the event
 * that should give it. One table goes through the values, one through the titles, and a last test
 * joins symptoms into a sentence. Events carry only the fields that matter to their row, so the
 * rows also show what happens when fields are left out.
 */
import { formatSymptomsToText, getStatusForEvent, getTitleForEvent } from './eventTexts';

// The last two rows are empty for different reasons: a weight without its number, and a mood,
// which has no measurement at all.
test.each([
  ['250ml', { event_type: 'fluid_intake_observation', consumed_volume_ml: 250 }],
  ['1 visit', { event_type: 'toilet_visit_recorded', visit_count: 1 }],
  ['2 visits', { event_type: 'toilet_visit_recorded', visit_count: 2 }],
  ['72.5kg', { event_type: 'weight_observation', weight_kg: 72.5 }],
  ['120/80 mmHg', pressure({ diastolic_blood_pressure_mmhg: 80 })],
  ['120 mmHg', pressure({})],
  ['–/80 mmHg', pressure({ systolic_blood_pressure_mmhg: null, diastolic_blood_pressure_mmhg: 80 })],
  ['37.0 ℃', { event_type: 'body_temperature_observation', temperature_degrees_celsius: 37 }],
  ['38.05 ℃', { event_type: 'body_temperature_observation', temperature_degrees_celsius: 38.05 }],
  [
    '5.50 mmol/litre',
    { event_type: 'blood_glucose_observation', glucose_mmol_per_litre: 5.5, value_precision: 2 },
  ],
  ['2.8', { event_type: 'blood_coagulation_time_inr_observation', international_normalized_ratio: 2.8 }],
  ['', { event_type: 'weight_observation' }],
  ['', { event_type: 'mood_observation' }],
])('the value "%s"', (text, event) => {
  expect(getStatusForEvent(event)).toBe(text);
});

/**
 * Used in the table above its declaration, which works because functions are hoisted. The given
 * fields are spread last, so a null for the systolic value replaces the 120.
 */
function pressure(fields: object) {
  return { event_type: 'blood_pressure_observation', systolic_blood_pressure_mmhg: 120, ...fields };
}

// Rows without fields show the fallbacks: a drink of unknown fluid is "Drink", and check_in, which
// has no title, gives an empty text.
test.each([
  ['Water drink', { event_type: 'fluid_intake_observation', fluid: 'water' }],
  ['Drink', { event_type: 'fluid_intake_observation' }],
  ['Wet incontinence pad observed', { event_type: 'incontinence_pad_observation', pad_condition: 'wet' }],
  ['Skin integrity', { event_type: 'concern_raised', concern_category: 'skin_integrity' }],
  ['Fall', { event_type: 'concern_raised', concern_category: 'other', concern_category_description: 'Fall' }],
  ['Concern raised', { event_type: 'concern_raised' }],
  ['Symptoms: None', { event_type: 'covid_19_symptoms_observed', symptoms: [] }],
  ['Heart rate', { event_type: 'heart_rate_observation' }],
  ['Fully taken', { event_type: 'regular_medication_taken' }],
  ['', { event_type: 'check_in' }],
])('the title "%s"', (title, event) => {
  expect(getTitleForEvent(event)).toBe(title);
});

test('symptoms read as a sentence', () => {
  // The order matters, as the slices of one, two and three symptoms are compared with fixed
  // sentences.
  const symptoms = ['386661006', '11833005', '36955009'].map((code) => `http://snomed.info/id/${code}`);
  expect(formatSymptomsToText(symptoms.slice(0, 1))).toBe('Fever');
  expect(formatSymptomsToText(symptoms.slice(0, 2))).toBe('Fever and dry cough');
  expect(formatSymptomsToText(symptoms)).toBe('Fever, dry cough and loss of taste');
});
