/*
 * Checks for each set of form values both the records made from it and whether its notes would be
 * lost, since the second result depends on the first.
 */
import { type StoolChartValues, toToiletVisits, wouldLoseNote } from './toToiletVisits';

/**
 * The part that urine and bowel records share; `urine` and `bowel` add the kind and the expected
 * note.
 */
const visit = { event_type: 'toilet_visit_recorded', observed: true, visit_count: 1 };
const urine = (note: string) => ({ ...visit, visit_type: 'urine', note });
const bowel = (note: string) => ({ ...visit, visit_type: 'bowel', note });

// Each row holds a name, the values, the expected records in order, and the expected loss.
test.each<[string, StoolChartValues, object[], boolean]>([
  [
    'both',
    { urine_passed: 'yes', bowels_opened: 'yes', bristol_stool_form_score: 'type_4', bowels_note: 'Fine' },
    [urine(''), bowel('Type 4. Fine')],
    false,
  ],
  [
    'an unknown type',
    { bowels_opened: 'yes', bristol_stool_form_score: 'unknown', bowels_note: 'Fine' },
    [bowel('Fine')],
    false,
  ],
  [
    'a type without a note',
    { bowels_opened: 'yes', bristol_stool_form_score: 'type_1' },
    [bowel('Type 1.')],
    false,
  ],
  [
    'notes beside a "no"',
    { urine_passed: 'yes', urination_note: 'Dark', bowels_opened: 'no', bowels_note: 'Third day' },
    [urine('Dark\nBowels not opened: Third day')],
    false,
  ],
  [
    'a note beside a question that nobody answered',
    { urination_note: 'Burns', bowels_opened: 'yes', bowels_note: 'Fine' },
    [bowel('Fine\nUrine: Burns')],
    false,
  ],
  ['a note, but nothing happened', { urine_passed: 'no', urination_note: 'Would not go' }, [], true],
  ['nothing', {}, [], false],
])('%s', (_, values, records, isLost) => {
  // The values are spread last, so a row could override the caregiver's presence.
  expect(toToiletVisits({ was_caregiver_present: true, ...values })).toEqual(records);
  expect(wouldLoseNote(values)).toBe(isLost);
});
