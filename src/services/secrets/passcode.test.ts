/*
 * Checks passcodes against the real storage code while time stands still: `now` replaces
 * `performance.now` and moves only when a test moves it. Every test begins without a passcode or
 * counted failures, since `deletePasscode` removes both items.
 */
import { checkPasscode, deletePasscode, isPasscodeUnreadable, setPasscode } from './passcode';
import { secureStorage } from './secureStorage';

let now = 0;
const passSeconds = (seconds: number) => (now += seconds * 1000);

beforeEach(async () => {
  await deletePasscode();
  now = 1_000_000_000;
  jest.spyOn(performance, 'now').mockImplementation(() => now);
});
afterEach(() => jest.restoreAllMocks());

test('a passcode is recognised, and nowhere to be read', async () => {
  expect(await checkPasscode('1234')).toEqual({ result: 'none' });
  await setPasscode('1234');
  expect(await secureStorage.getItem('passcode')).not.toContain('1234');
  expect(await checkPasscode('4321')).toEqual({ result: 'wrong' });
  expect(await checkPasscode('1234')).toEqual({ result: 'correct' });
});

test('wrong entries in a row cost more and more time', async () => {
  await setPasscode('1234');
  const waits = [];
  for (let entry = 0; entry < 8; entry += 1) {
    // The first two failures bring no `blockedUntil`, so the default makes their wait 0.
    const { blockedUntil = now } = await checkPasscode('0000');
    const wait = (blockedUntil - now) / 1000;
    waits.push(wait);
    if (wait) {
      passSeconds(wait - 1);
      // One second before the end even the right passcode is refused. This try isn't counted, so
      // `blockedUntil` stays the same.
      expect(await checkPasscode('1234')).toEqual({ result: 'wrong', blockedUntil });
      passSeconds(1);
    }
  }
  expect(waits).toEqual([0, 0, 10, 30, 60, 300, 900, 900]);

  // Whoever starts the phone anew, or sets its clock, wins nothing by it.
  now = 5000;
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 86_400_000);
  const { blockedUntil } = await checkPasscode('1234');
  // The stored start now lies ahead of the clock, so the full wait begins again at 5000 and ends
  // at 905000.
  expect(blockedUntil).toBe(now + 900_000);
  passSeconds(900);
  expect(await checkPasscode('1234')).toEqual({ result: 'correct' });
  expect(await checkPasscode('0000')).toEqual({ result: 'wrong' });
});

test('a store that fails costs no attempt; a passcode of an unknown form stays', async () => {
  await setPasscode('1234');
  // Were these failures counted, the third would start a wait of 10 seconds and the fourth call
  // would not reject.
  for (let entry = 0; entry < 4; entry += 1) {
    const failure = jest.spyOn(crypto.subtle, 'deriveBits').mockRejectedValueOnce(new Error('busy'));
    await expect(checkPasscode('1234')).rejects.toThrow('busy');
    failure.mockRestore();
  }
  expect(await checkPasscode('1234')).toEqual({ result: 'correct' });

  // Valid JSON, but a bare number without the fields of a record.
  await secureStorage.setItem('passcode', '1234');
  expect(await isPasscodeUnreadable()).toBe(true);
  expect(await checkPasscode('1234')).toEqual({ result: 'unreadable' });
  expect(await secureStorage.getItem('passcode')).toBe('1234');
});
