/*
 * Checks how parseOwnNumber reads what carers type, with or without their country's code.
 */
import { parseOwnNumber } from './parsePhoneNumber';

test.each([
  ['07400 123456', 'GB', '+447400123456'],
  // Copied from an iPhone's contacts.
  ['\u202a+44 7400 123456\u202c', 'DE', '+447400123456'],
  ['01512 3456789', 'DE', '+4915123456789'],
  ['49 1512 3456789', 'DE', '+4915123456789'],
  ['0049 1512 3456789', 'DE', '+4915123456789'],
  ['392 345 6789', 'IT', '+393923456789'],
  ['7400', 'GB', undefined],
])('%s, typed by a carer in %s', (typed, country, number) => {
  const { isValid, toDial } = parseOwnNumber(typed, country);
  // A number can be parsed and still be invalid, so toDial counts only together with isValid.
  expect(isValid ? toDial : undefined).toBe(number);
});
