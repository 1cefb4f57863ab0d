/*
 * Checks that score bands are written as ranges from the lowest up, each starting one step, whole
 * or a tenth, above the last.
 */
import { calcRespirationRateScore, calcTemperatureScore } from '@/domain/news2';
import { describeBands } from './ScoringChart';

test('the bands of the chart meet without a gap', () => {
  expect(describeBands(calcRespirationRateScore)).toEqual([
    ['≤ 8', 3],
    ['9–11', 1],
    ['12–20', 0],
    ['21–24', 2],
    ['≥ 25', 3],
  ]);
  expect(describeBands(calcTemperatureScore, 1)).toEqual([
    ['≤ 35.0', 3],
    ['35.1–36.0', 1],
    ['36.1–38.0', 0],
    ['38.1–39.0', 1],
    ['≥ 39.1', 2],
  ]);
});
