/*
 * Checks the texts made from symptom concepts and from reasons, first in English and then in
 * German. The i18n instance is shared by the tests, so the first one has to put English back
 * before the table of reasons runs.
 */
import { i18n } from '@/i18n/i18n';
import { formatSymptomsToText, getReasonForEvent } from './observationTexts';

const uris = (...codes: string[]) => codes.map((code) => `http://snomed.info/id/${code}`);

test('symptoms and reasons follow the language', async () => {
  expect(formatSymptomsToText(uris('386661006'))).toBe('Fever');
  expect(formatSymptomsToText(uris('386661006', '11833005', '224960004'))).toBe(
    'Fever, dry cough and tiredness',
  );
  // The German texts have to be registered before the language changes, or the lookups that follow
  // would not find them.
  i18n.addResourceBundle('de-DE', 'common', (await import('@/i18n/tables/de')).default);
  await i18n.changeLanguage('de-DE');
  expect(formatSymptomsToText(uris('386661006', '267036007', '224960004'))).toBe(
    'Fieber, Atemnot und Müdigkeit',
  );
  expect(getReasonForEvent({ medication_failure_reason: 'REFUSED' })).toBe('Grund: Abgelehnt');
  expect(getReasonForEvent({ reason: 'HOSPITALISED' })).toBe('Grund: Im Krankenhaus');
  await i18n.changeLanguage('en-GB');
});

// A filled reason wins, while an empty or null one gives way to medication_failure_reason.
// "nausea-andVomiting" is split at the hyphen and before the capital, so its key ends in
// nausea_and_vomiting.
test.each([
  [{ reason: 'Hospitalised', medication_failure_reason: 'REFUSED' }, 'Reason: Hospitalised'],
  [{ reason: '', medication_failure_reason: 'MISSING_MEDICATION' }, 'Reason: Missing medication'],
  [{ reason: null, medication_failure_reason: 'nausea-andVomiting' }, 'Reason: Nausea and vomiting'],
  [{ reason: 'ASLEEP_ALREADY' }, 'Reason: Asleep already'],
  [{ reason: null }, undefined],
])('the reason of %j', (event, reason) => {
  expect(getReasonForEvent(event)).toBe(reason);
});
