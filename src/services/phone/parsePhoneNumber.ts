import { type CountryCode, isSupportedCountry, parsePhoneNumberFromString } from 'libphonenumber-js/min';

export const phoneNumberNotValid = 'Phone number is not valid';

interface ParsedPhoneNumber {
  /** International, with blanks: "+44 7400 123456". */
  parsedNumber?: string;
  /** As any phone dials it, from any country: "+447400123456". */
  toDial?: string;
  isValid: boolean;
  message?: string;
}

/** Reads a phone number as it is dialled in the region; one typed with "+" keeps its own country. */
export function parsePhoneNumber(number: string | null | undefined, region = 'GB'): ParsedPhoneNumber {
  if (!number) return { isValid: false, message: 'Valid phone number was not provided' };
  const country: CountryCode = isSupportedCountry(region) ? region : 'GB';
  const parsed = parsePhoneNumberFromString(number, { defaultCountry: country, extract: false });
  const isValid = !!parsed?.isValid();
  return {
    parsedNumber: parsed?.formatInternational(),
    toDial: parsed?.number,
    isValid,
    ...(!isValid && { message: phoneNumberNotValid }),
  };
}
