/*
 * Checks how a rollout in growing stages draws devices, and that a device's result lasts.
 */
import envConfig from '@/services/envConfig';
import { secureStorage } from '@/services/secrets/secureStorage';
import { getAdditionalRollout, progressiveRollout } from './progressiveRollout';

afterEach(() => jest.restoreAllMocks());

// The share applies to those whom earlier stages left out: from 20 to 50 it is (50 - 20) / (100 -
// 20) = 37.5 %.
test.each([
  [[30], 30],
  [[30, 0], 30],
  [[20, 50], 37.5],
  [[10, 20, 50], 37.5],
])('the stages %j enable another %d %%', (stages, share) => {
  expect(getAdditionalRollout(stages)).toBe(share);
});

test('a device is drawn once for each stage, and keeps what it has', async () => {
  const read = jest.spyOn(secureStorage, 'getItem');
  // Outside production everybody has the feature, with no draw and no check of the stages.
  await expect(progressiveRollout('a', [50, 40])).resolves.toBe(true);
  expect(read).not.toHaveBeenCalled();

  jest.replaceProperty(envConfig as { ENV: string }, 'ENV', 'prod');
  const draw = (number: number) => jest.spyOn(Math, 'random').mockReturnValue(number / 100);
  draw(31);
  expect(await progressiveRollout('a', [30])).toBe(false);
  draw(0);
  expect(await progressiveRollout('a', [30])).toBe(false);
  // The second stage enables 30 / 70, about 42.9 %, so 42 just falls within it.
  draw(42);
  expect(await progressiveRollout('a', [30, 60])).toBe(true);
  draw(99);
  expect(await progressiveRollout('a', [30, 60, 70])).toBe(true);
  await expect(progressiveRollout('a', [50, 40])).rejects.toThrow('You must increase the rollout');
});
