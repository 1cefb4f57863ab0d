/*
 * Shows which typed volumes count as thousands, which as decimals, and which give undefined.
 */
import { parseMillilitres } from './parseMillilitres';

test.each([
  ['1,500', '1500'],
  ['1.500', '1500'],
  ['1 500', '1500'],
  ['1,500 ', '1500'],
  ['1500', '1500'],
  ['12,5', '12.5'],
  ['0.250', '0.25'],
  ['-5', undefined],
  ['', undefined],
])('"%s" are %s ml', (text, volume) => {
  expect(parseMillilitres(text)).toBe(volume);
});
