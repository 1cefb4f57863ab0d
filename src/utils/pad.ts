/** `pad(7, 2)` is "07". */
export const pad = (value: number | string, length: number): string => String(value).padStart(length, '0');
