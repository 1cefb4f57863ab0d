import type { Agency } from '@/domain/user';
import type { SentCode } from '@/services/requests/numberOfCode';

export const types = {
  OAUTH_CHALLENGE: 'OAUTH_CHALLENGE',
  OAUTH_CHALLENGE_SUCCESS: 'OAUTH_CHALLENGE_SUCCESS',
  OAUTH_CHALLENGE_FAILURE: 'OAUTH_CHALLENGE_FAILURE',
  SELECT_AGENCY: 'SELECT_AGENCY',
} as const;

/** Has a login code sent to a phone number, written "+44 7400 123456". */
export const requestCode = (phoneNumber: string) => ({ type: types.OAUTH_CHALLENGE, phoneNumber }) as const;
export const codeSent = (code: SentCode) => ({ type: types.OAUTH_CHALLENGE_SUCCESS, ...code }) as const;
export const codeNotSent = () => ({ type: types.OAUTH_CHALLENGE_FAILURE }) as const;

/** Switches to another agency of the same carer, and follows the link there. */
export const selectAgency = (agency: Agency, link?: string) =>
  ({ type: types.SELECT_AGENCY, agency, link }) as const;
