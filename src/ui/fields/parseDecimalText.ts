/**
 * The number that a carer typed, as text with a point: an optional sign and digits with at most one separator, a point
 * or a comma; a blank around it can't be seen. Anything else, thousands separators among it, gives no value.
 */
export function parseDecimalText(text: string): string | undefined {
  const [, sign, whole = '', fraction = ''] = /^([+-]?)(\d*)(?:[.,](\d*))?$/.exec(text.trim()) ?? [];
  if (whole === '' && fraction === '') return undefined;
  const digits = whole.replace(/^0+/, '') || '0';
  const decimals = fraction.replace(/0+$/, '');
  const value = decimals ? `${digits}.${decimals}` : digits;
  return sign === '-' && value !== '0' ? `-${value}` : value;
}

/** For what can't be less than nothing: the keypads of some phones have a minus beside the digits. */
export const parseAmount = (text: string) => (/[+-]/.test(text) ? undefined : parseDecimalText(text));
