import { replaceEqualDeep } from '@tanstack/react-query';

/**
 * The fresh list, in which records that did not change are the very objects that were known: a download mostly
 * repeats what the phone has, and nothing is drawn or written anew for that.
 */
export function reuseRecords<Item extends { id: string }>(known: readonly Item[], fresh: Item[]): Item[] {
  const knownById = new Map(known.map((item) => [item.id, item]));
  const items = fresh.map((item) => replaceEqualDeep(knownById.get(item.id), item));
  const isSame = items.length === known.length && items.every((item, index) => item === known[index]);
  return isSame ? (known as Item[]) : items;
}
