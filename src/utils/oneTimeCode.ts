import { hmac } from '@noble/hashes/hmac';
import { sha1 } from '@noble/hashes/legacy';
import { Secret, TOTP } from 'otpauth/bare';

export const isWellFormedCode = (code: string): boolean => /^\d{6}$/.test(code);

/** Two minutes: a device in a drawer drifts over the years. */
const toleratedSteps = 4;

/** Whether a device with this secret (base32) shows the code about one of these times. */
export function isCodeOfSecret(code: string, secret: string | undefined, times: readonly number[]): boolean {
  if (!secret) return false; // an empty secret has codes too
  try {
    const device = Secret.fromBase32(secret);
    return times.some(
      (timestamp) =>
        TOTP.validate({
          token: code,
          secret: device,
          timestamp,
          window: toleratedSteps,
          hmac: (_algorithm, key, message) => hmac(sha1, key, message),
        }) !== null,
    );
  } catch {
    return false; // no secret that any device could have
  }
}
