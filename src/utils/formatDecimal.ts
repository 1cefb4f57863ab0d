import { Decimal } from 'decimal.js';

/** With at least so many decimals and never rounded: 38.05 °C that read 38.1 would seem to have been scored wrongly. */
export function formatDecimal(value: string | number, decimals: number): string {
  const number = new Decimal(value);
  return number.toFixed(Math.max(decimals, number.decimalPlaces() || 0));
}
