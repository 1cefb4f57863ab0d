import { i18n } from '@/i18n/i18n';
import {
  formatSymptomsToText,
  getReasonForEvent,
  getTitleForEvent,
  getVitalSignEventTitle,
} from './observationTexts';

const uris = (...codes: string[]) => codes.map((code) => `http://snomed.info/id/${code}`);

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
  ['PRN taken', { event_type: 'additional_medication_taken' }],
  ['', { event_type: 'seizure_observation' }],
])('the title "%s"', (title, event) => {
  expect(getTitleForEvent(event)).toBe(title);
});

test('titles and symptoms follow the language', async () => {
  expect(getVitalSignEventTitle({ event_type: 'heart_rate_observation' })).toBe(
    'Heart rate observation recorded',
  );
  expect(getVitalSignEventTitle({ event_type: 'weight_observation' })).toBe('');
  expect(formatSymptomsToText(uris('386661006'))).toBe('Fever');
  expect(formatSymptomsToText(uris('386661006', '11833005', '224960004'))).toBe(
    'Fever, dry cough and tiredness',
  );
  i18n.addResourceBundle('de-DE', 'common', (await import('@/i18n/tables/de')).default);
  await i18n.changeLanguage('de-DE');
  expect(formatSymptomsToText(uris('386661006', '267036007', '224960004'))).toBe(
    'Fieber, Atemnot und Müdigkeit',
  );
  await i18n.changeLanguage('en-GB');
});

test.each([
  [{ reason: 'Hospitalised', medication_failure_reason: 'REFUSED' }, 'Reason: Hospitalised'],
  [{ reason: '', medication_failure_reason: 'MISSING_MEDICATION' }, 'Reason: Missing medication'],
  [{ reason: null, medication_failure_reason: 'nausea-andVomiting' }, 'Reason: Nausea and vomiting'],
  [{ reason: null }, undefined],
])('the reason of %j', (event, reason) => {
  expect(getReasonForEvent(event)).toBe(reason);
});
