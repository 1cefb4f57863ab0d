import { parseAmount } from '@/ui/fields/parseDecimalText';

/** "1 500", "1,500" and "1.500" are one and a half litres: nobody measures thousandths of a millilitre. */
export const parseMillilitres = (text: string) =>
  parseAmount(text.replace(/\s/g, '').replace(/^([1-9]\d{0,2})[.,](\d{3})$/, '$1$2'));
