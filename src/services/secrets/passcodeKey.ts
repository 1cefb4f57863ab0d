import { pbkdf2Async } from '@noble/hashes/pbkdf2';
import { sha256 } from '@noble/hashes/sha2';

/** A script without compiler takes about half a second for these; phones offer no derivation of their own. */
export const rounds = 10_000;

export const deriveKey = (
  passcode: string,
  salt: Uint8Array<ArrayBuffer>,
  roundCount: number,
): Promise<Uint8Array> => pbkdf2Async(sha256, passcode, salt, { c: roundCount, dkLen: 32 });
