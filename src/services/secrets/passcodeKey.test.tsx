/*
 * Runs both variants of `deriveKey` on one input and compares their bytes.
 */
import { webcrypto } from 'node:crypto';
import { deriveKey } from './passcodeKey';

test('phones and browsers derive the same key', async () => {
  Object.assign(globalThis, { crypto: webcrypto });
  const inBrowser = jest.requireActual('./passcodeKey.web');
  const salt = new Uint8Array([1, 2, 3, 4]);
  // Were both the same function, the comparison below would prove nothing.
  expect(deriveKey).not.toBe(inBrowser.deriveKey);
  expect([...(await deriveKey('1234', salt, 1000))]).toEqual([
    ...(await inBrowser.deriveKey('1234', salt, 1000)),
  ]);
});
