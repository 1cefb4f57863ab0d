/*
 * Checks codes against a secret at given times, and the form of a code, without reading the clock.
 */
import { isCodeOfSecret, isWellFormedCode } from './oneTimeCode';

// The example secret of RFC 6238, whose codes for 59 s and 1,111,111,109 s end in these digits.
const secret = 'GEZDGNBVGY3TQOJQGEZDGNBVGY3TQOJQ';

// A code lasts 30 seconds and four steps either way are tolerated. 1,111,111,109 is 29 s into its
// step: 110 s later is step +4 and passes, 151 s later is step +6 and fails.
it.each([
  ['287082', 59, true],
  ['081804', 1_111_111_109, true],
  ['081804', 1_111_111_109 + 110, true],
  ['081804', 1_111_111_109 - 110, true],
  ['081804', 1_111_111_109 + 151, false],
  ['081804', 1_111_111_109 - 151, false],
  ['287083', 59, false],
])('%s at %i s: %s', (code, seconds, expected) => {
  expect(isCodeOfSecret(code, secret, [seconds * 1000])).toBe(expected);
});

it('takes no secret that cannot be one', () => {
  expect(isCodeOfSecret('287082', 'not base32!', [59_000])).toBe(false);
  expect(isCodeOfSecret('287082', '', [59_000])).toBe(false);
});

it.each([
  ['012345', true],
  ['12345', false],
  ['1234567', false],
  ['12345a', false],
])('the form of %s: %s', (code, expected) => {
  expect(isWellFormedCode(code)).toBe(expected);
});
