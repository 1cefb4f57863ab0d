import { replaceEqualDeep } from '@tanstack/react-query';

/**
 * The fresh list, in which records that did not change are the very objects that were known: a download mostly
 * repeats what the phone has, and nothing is drawn or written anew for that.
 */
export function reuseRecords<Item extends { id: string }>(known: readonly Item[], fresh: Item[]): Item[] {
  const knownById = new Map(known.map((item) => [item.id, item]));
  return replaceEqualDeep(
    known,
    fresh.map((item) => replaceEqualDeep(knownById.get(item.id), item)),
  );
}
