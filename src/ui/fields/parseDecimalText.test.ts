/*
 * Pairs typed texts with the text the parser must give back, or with undefined where it must
 * refuse them.
 */
import { parseDecimalText } from './parseDecimalText';

it.each([
  ['72.5', '72.5'],
  ['72,5', '72.5'],
  ['72,', '72'],
  [',5', '0.5'],
  ['007', '7'],
  ['72.50', '72.5'],
  ['0', '0'],
  ['-5', '-5'],
  ['+5', '5'],
  [' 72 ', '72'],
  ['-0,0', '0'],
  ...['', ' ', '-', ',', '7 2', '1.234,5', '1,2,3', '1e3', 'NaN', '5kg'].map((text) => [text, undefined]),
])('reads "%s" as %s', (text, value) => {
  expect(parseDecimalText(text!)).toBe(value);
});
