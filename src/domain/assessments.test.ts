/*
 * Checks how assessments are sorted and picked, and how a questionnaire becomes sections and text.
 * Many samples have null or absent parts on purpose, because answers of the services may hold such
 * entries and must still be readable.
 */
import { getAnswerText, groupBySection, readAssessment, testAttributeValidator } from './assessmentAnswers';
import { getNewestVariants, isCompletedAssessment, newestFirst } from './assessments';

const summary = (id: string, completed_at: string, name = 'Waterlow') => ({
  id,
  type: 'waterlow',
  name,
  state: 'COMPLETE',
  completed_at,
});

test('assessments are told apart by the moment at which they were completed', () => {
  // 09:30 at +01:00 is 08:30 UTC, so this one is older than `late` at 09:00 UTC. Compared as text
  // it would wrongly come out as the newer.
  const early = summary('early', '2026-05-12T09:30:00+01:00', 'Bleach');
  const late = summary('late', '2026-05-12T09:00:00Z', 'Bleach');
  const other = summary('other', '2026-05-01T09:00:00Z', 'Drain cleaner');
  expect(newestFirst([early, other, late]).map(({ id }) => id)).toEqual(['late', 'early', 'other']);
  // `other` is the oldest, but the only one of its name, so it stays.
  expect(getNewestVariants([early, other, late]).map(({ id }) => id)).toEqual(['late', 'other']);
  // States must match exactly, so the lower-case one does not count as completed.
  const states = ['COMPLETE', 'REVIEW_COMPLETED', 'complete', 'REVIEW_IN_PROGRESS', 'DELETED'];
  expect(states.map((state) => isCompletedAssessment({ ...early, state }))).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});

const choices = [
  { choice_id: 'a', label: 'Frame' },
  { choice_id: 'b', label: 'Stick' },
];

// Two different dashes are expected: a hyphen where there is no record at all, an en dash where a
// record has nothing to show. The undefined in the last row stands for a kind of answer that has
// no wording, which differs from an empty answer.
test.each([
  ['a question without a record', undefined, true, '-'],
  ['a record without an answer', { note: '' }, true, '–'],
  ['only a note', { note: 'Later' }, true, 'Later'],
  ['only a note that is not shown', { note: 'Later' }, false, '–'],
  ['no', { note: 'Never', answer: { type: 'boolean', value: false } }, true, 'No. Never'],
  ['neither yes nor no', { answer: { type: 'boolean', value: null } }, false, '–'],
  ['no, without its note', { note: 'Never', answer: { type: 'boolean', value: false } }, false, 'No'],
  ['a weight', { answer: { type: 'weight', kilograms: 61.5 } }, true, '61.5kg'],
  ['a phone number', { note: 'Son', answer: { type: 'phone', value: '01632' } }, true, '01632. Son'],
  ['one choice', { answer: { type: 'single_choice', choice_id: 'b' } }, true, 'Stick'],
  ['an unknown choice', { answer: { type: 'single_choice', choice_id: 'c' } }, true, '–'],
  [
    'several choices',
    { note: 'Indoors', answer: { type: 'multiple_choice', choice_ids: ['a', 'b'] } },
    true,
    '- Frame\n- Stick\nIndoors',
  ],
  ['an unknown kind', { answer: { type: 'drawing' } }, true, undefined],
])('%s reads as it should', (_, answer, hasNote, text) => {
  const question = { id: 'q', answer_type: { choices } };
  // A missing record has to stay undefined. Spread into an object it would become a record without
  // an answer, and the first row would get the en dash instead of the hyphen.
  const row = { question, answer: answer && { question_id: 'q', ...answer }, hasNote };
  expect(getAnswerText(row, { writeNumber: String, yes: 'Yes', no: 'No' })).toBe(text);
});

test('nested sections come one after the other, and odd entries take nothing away', () => {
  const question = (question_id: string, has_note?: unknown) => ({ type: 'question', question_id, has_note });
  const section = (label: string, ...layout: unknown[]) => ({ type: 'section', label, layout });
  // 'Outer' contains a section, so 'Skin' takes its place and the question 'lost', which lies
  // directly in 'Outer', drops out. 'top' lies in no section, and 'gone' is not among the
  // questions, so neither gives a row.
  const assessment = readAssessment({
    layout: [
      section('Outer', question('lost'), section('Skin', question('q1', true), question('gone'), null)),
      question('top'),
      section('Diabetes', question('q2::support')),
      section('Empty'),
      null,
    ],
    questions: [{ id: 'q1' }, { id: 'q2::support' }, null],
    answers: [null, { question_id: 'q1' }],
  });
  const sections = groupBySection(assessment).map(({ label, isMedicalCondition, rows }) => [
    label,
    isMedicalCondition,
    rows.map((row) => [row.question.id, !!row.answer, row.hasNote]),
  ]);
  // 'Diabetes' is marked as a medical condition because a question id in it contains `::support`.
  // That question keeps its row without an answer, and 'Empty' stays as a section without rows.
  expect(sections).toEqual([
    ['Skin', false, [['q1', true, true]]],
    ['Diabetes', true, [['q2::support', false, false]]],
    ['Empty', false, []],
  ]);
});

// One condition that is met is enough. A condition on a question without an answer counts as met,
// which is why 'other' gives true.
test.each([
  ['always', true, true],
  ['nothing said', null, false],
  ['no condition', [], false],
  ['another question without an answer', [{ question_id: 'other', hasValue: 1 }], true],
  ['another answer', [{ question_id: 'q', hasValue: 'a' }], false],
  [
    'the wanted answer among conditions',
    [
      { question_id: 'q', hasValue: 'a' },
      { question_id: 'q', hasValue: 'b' },
    ],
    true,
  ],
])('notes are shown: %s', (_, hasNote, expected) => {
  // For this kind the `choice_id` is what conditions are compared with: 'a' fails and 'b' is met.
  const answers = [{ question_id: 'q', answer: { type: 'single_choice', choice_id: 'b' } }];
  expect(testAttributeValidator({ answers }, hasNote)).toBe(expected);
});
