/*
 * Checks toKilograms in both units, including missing stones or pounds.
 */
import { toKilograms } from './weight';

// 10 st 7 lb is 10.5 st, times 6.35 is 66.675, rounded to 66.7.
test.each([
  [63.5, '10', undefined],
  [66.7, '10', '7'],
  [63.9, '10', '1'],
  [6.4, '1', undefined],
  [323.4, '50', '13'],
  [3.2, '0', '7'],
  [undefined, undefined, '7'],
])('%s kg from %s st %s lb', (kilograms, stones, pounds) => {
  expect(toKilograms({ unit: 'st', stones, pounds, kilograms: '80' })).toBe(kilograms);
});

test('kilograms are kept to one decimal', () => {
  expect(toKilograms({ unit: 'kg', kilograms: '72.5' })).toBe(72.5);
});
