import { isObject } from './isObject';

/** A rough measure of how much a value holds: characters, entries or keys. */
export function calculateDataSize(value: unknown): number {
  if (typeof value === 'string') return value.length;
  if (typeof value === 'number' || typeof value === 'boolean') return String(value).length;
  if (Array.isArray(value)) return value.length;
  return isObject(value) ? Object.keys(value).length : 0;
}

/** The size of each field, by its name. */
export const sizesOf = (record: object): Record<string, number> =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, calculateDataSize(value)]));
