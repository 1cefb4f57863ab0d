/*
 * Derives the passcode's key with the browser's own PBKDF2.
 */
import type * as native from './passcodeKey';

export const rounds = 100_000;

export const deriveKey: typeof native.deriveKey = async (passcode, salt, roundCount) => {
  const key = await crypto.subtle.importKey('raw', new TextEncoder().encode(passcode), 'PBKDF2', false, [
    'deriveBits',
  ]);
  const derivation = { name: 'PBKDF2', hash: 'SHA-256', salt, iterations: roundCount };
  // 256 bits make 32 bytes, the `dkLen` of the other variant.
  return new Uint8Array(await crypto.subtle.deriveBits(derivation, key, 256));
};
