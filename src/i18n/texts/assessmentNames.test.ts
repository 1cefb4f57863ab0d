/*
 * Checks that a score is worded by the type of its assessment together with its value, and that an
 * unknown pair gives an empty text.
 */
import { getCopyForScore } from './assessmentNames';

test.each([
  ['mental_capacity', 'lacks_capacity', 'Ivy lacks capacity to make this decision'],
  ['waterlow', 'very_high_risk', 'Very high risk'],
  ['waterlow', 'sky_high_risk', ''],
  ['must', 'at_risk', ''],
])('%s, %s: "%s"', (type, value, sentence) => {
  const scored = { id: '1', type, state: 'COMPLETE', score: { value } };
  expect(getCopyForScore(scored, { firstname: 'Ivy' })).toBe(sentence);
});
