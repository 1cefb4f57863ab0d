import {
  type CountryCode,
  getCountryCallingCode,
  isSupportedCountry,
  parsePhoneNumberFromString,
} from 'libphonenumber-js/min';

export const phoneNumberNotValid = 'Phone number is not valid';

interface ParsedPhoneNumber {
  /** International, with blanks: "+44 7400 123456". */
  parsedNumber?: string;
  /** As any phone dials it, from any country: "+447400123456". */
  toDial?: string;
  isValid: boolean;
  message?: string;
}

/** Address books put them around a number, to keep its digits in their order. */
const invisible = /[\u200b-\u200f\u202a-\u202e\u2060-\u2069\ufeff]/g;

const countryOf = (region: string): CountryCode => (isSupportedCountry(region) ? region : 'GB');

/** Reads a phone number as it is dialled in the region; one typed with "+" keeps its own country. */
export function parsePhoneNumber(number: string | null | undefined, region = 'GB'): ParsedPhoneNumber {
  if (!number) return { isValid: false, message: 'Valid phone number was not provided' };
  const parsed = parsePhoneNumberFromString(number.replace(invisible, ''), {
    defaultCountry: countryOf(region),
    extract: false,
  });
  const isValid = !!parsed?.isValid();
  return {
    parsedNumber: parsed?.formatInternational(),
    toDial: parsed?.number,
    isValid,
    ...(!isValid && { message: phoneNumberNotValid }),
  };
}

/** The same for a carer's own number, which some type with their country's code and no "+": "49 1512 3456789". */
export function parseOwnNumber(number: string, region: string): ParsedPhoneNumber {
  const digits = number.replace(/[^+\d]/g, '');
  const whole = digits.startsWith(getCountryCallingCode(countryOf(region)))
    ? parsePhoneNumber(`+${digits}`)
    : undefined;
  return whole?.isValid ? whole : parsePhoneNumber(number, region);
}
