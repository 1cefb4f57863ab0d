/*
 * Checks how logged events become entries with a title, a status and details, and how they are
 * divided into sections. The `event` helper fills in what each event needs, and a test adds the
 * fields that matter to it. Whole lists are compared, so the order of the results is checked as
 * well.
 */
import { NHS_ASSESSMENT_DISCLAIMER_NOTICE } from '@/i18n/texts/nhsAssessmentDetails';
import { getUIForEvents, getViewPropsForEvents, noGrouping, type LoggedEvent } from './eventViewProps';

/**
 * The type doubles as the id, so two events of one type share an id unless `fields` sets another.
 * The time is the same for all by default, so it can't explain an order in the results.
 */
const event = (event_type: string, fields: Partial<LoggedEvent> = {}): LoggedEvent => ({
  id: event_type,
  event_type,
  timestamp: '2024-05-01T09:00:00.000Z',
  ...fields,
});

// Eleven events go in and eight entries come out: the score, the concern and the soft signs are
// missing. The assessment comes first in the input and the meal before the drinks, so input order
// alone would fail.
test('drinks and meals come first, assessments last; scores and escalations have sections of their own', () => {
  const entries = getViewPropsForEvents([
    event('nhs_covid_19_assessment_completed', { assessment_id: 'a' }),
    event('news2_score_recorded'),
    event('heart_rate_observation', { beats_per_minute: 72 } as object),
    event('food_intake_observation', { meal: 'lunch', observed: false }),
    event('fluid_intake_observation', { consumed_volume_ml: 250, fluid: 'regular', observed: true }),
    event('fluid_intake_observation', {
      consumed_volume_ml: 100,
      fluid_code: { text: 'Tea' },
      observed: false,
      route: { text: 'By mouth' },
    }),
    event('fluid_intake_observation', { consumed_volume_ml: 50, fluid: 'alcoholic', observed: null }),
    event('toilet_visit_recorded', { visit_type: 'urine', visit_count: 2, observed: false } as object),
    event('mood_observation', { mood: 'full_of_hope' }),
    event('sbard_concern_raised'),
    event('soft_signs_of_deterioration_observed'),
  ]);
  // `observed` has three outcomes: true and false are put into words, null adds nothing. A
  // `fluid_code` text such as "Tea" is used as it is, while the plain kind "regular" becomes
  // "regular drink". The last, empty pair is the assessment, which tells its content in `details`.
  expect(entries.map(({ title, status }) => [title, status])).toEqual([
    ['250ml regular drink', 'Observed'],
    ['100ml Tea', 'Not observed; By mouth'],
    ['50ml alcoholic drink', ''],
    ['1 lunch', 'Not observed'],
    ['Heart rate', '72 beats/minute'],
    ['Urine', '2 visits; Not observed'],
    ['Full of hope', ''],
    ['', ''],
  ]);
});

test('readings that belong to no section are kept apart', () => {
  const sections = getUIForEvents([event('inspired_oxygen_observation'), event('weight_observation')]);
  // Spreading the keys keeps their order, so the comparison covers it, too.
  expect([...sections.keys()]).toEqual([noGrouping, 'weight']);
});

test('an assessment tells the newest advice first and the last answer to each question', () => {
  // Events belong together by `assessment_id`; their ids repeat between the two assessments.
  const of = (assessment_id: string, type: string, time: string, fields: Partial<LoggedEvent> = {}) =>
    event(`nhs_covid_19_assessment_${type}`, { assessment_id, timestamp: time, ...fields });
  // The early one is expected first. Its note of 11:10 at +01:00 is 10:10 in UTC, before the
  // other's 10:30, although it was completed later, at 12:00 against 11:30.
  const [earlier, later] = getViewPropsForEvents([
    of('early', 'completed', '2024-05-01T12:00:00.000Z'),
    of('late', 'completed', '2024-05-01T11:30:00.000Z'),
    // As text this one would be the later of the two.
    of('early', 'note_added', '2024-05-01T11:10:00+01:00', { note: 'Took 2*500mg, then 1*500mg' }),
    of('late', 'note_added', '2024-05-01T10:30:00.000Z'),
    of('early', 'question_answered', '2024-05-01T10:11:00.000Z', { question: 'Fever?', answer: 'No' }),
    of('early', 'question_answered', '2024-05-01T10:12:00.000Z', { question: 'Cough?', answer: 'Yes' }),
    of('early', 'question_answered', '2024-05-01T10:13:00.000Z', { question: 'Fever?', answer: 'Yes' }),
    of('early', 'recommendation_given', '2024-05-01T10:14:00.000Z', { recommendation: 'Rest' }),
    of('early', 'recommendation_given', '2024-05-01T10:15:00.000Z', { recommendation: 'Call 111=Now' }),
  ]);
  // Without any answers the heading stays, with a dash below it.
  expect(later?.details?.endsWith('## *Questions answered by caregiver*\n\n—\n\n')).toBe(true);
  // Asterisks in a note are escaped, or Markdown would take them for emphasis. "Call 111=Now" is
  // split at the equals sign into a heading and a text, while "Rest" stays plain. "Fever?" was
  // answered No at 10:11 and Yes at 10:13; only Yes is left, after the answer of 10:12.
  expect(earlier?.details).toBe(
    [
      `*"Took 2\\*500mg, then 1\\*500mg"*\n\n${NHS_ASSESSMENT_DISCLAIMER_NOTICE}\n\n`,
      '## *Instructions shown to caregiver*\n&nbsp;\n',
      '# 1. Call 111\n\nNow\n\n\n&nbsp;\n\n ___\n&nbsp;\n',
      'Rest\n&nbsp;\n\n ___\n&nbsp;\n\n\n\n\n',
      '## *Questions answered by caregiver*\n\n',
      '**Cough?**\nYes\n\n**Fever?**\nYes\n\n---',
    ].join(''),
  );
});
