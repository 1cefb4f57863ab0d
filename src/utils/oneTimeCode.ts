import { hmac } from '@noble/hashes/hmac';
import { sha1 } from '@noble/hashes/legacy';
import { Secret, TOTP } from 'otpauth/bare';

export const isWellFormedCode = (code: string): boolean => /^\d{6}$/.test(code);

/** Two minutes: a device in a drawer drifts over the years, and the clock of the phone may have been set by hand. */
const toleratedSteps = 4;

/** Whether a device with this secret (base32) shows the code about now. */
export function isCodeOfSecret(code: string, secret: string | undefined): boolean {
  if (!secret) return false; // an empty secret has codes too
  try {
    const delta = TOTP.validate({
      token: code,
      secret: Secret.fromBase32(secret),
      window: toleratedSteps,
      hmac: (_algorithm, key, message) => hmac(sha1, key, message),
    });
    return delta !== null;
  } catch {
    return false; // no secret that any device could have
  }
}
