import { Decimal } from 'decimal.js';

/** With exactly so many decimals, halves away from zero: 36.65 is 36.7, which a binary number would make 36.6. */
export const formatDecimal = (value: string | number, decimals: number): string =>
  new Decimal(value).toFixed(decimals);
