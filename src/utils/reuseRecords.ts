import isEqual from 'fast-deep-equal';

/* A download mostly repeats what the phone has: nothing is drawn or written anew for that. */

const known = <Value>(before: unknown, fresh: Value) => (isEqual(before, fresh) ? (before as Value) : fresh);

/** The fresh list, in which records that did not change are the very objects that were known. */
export function reuseRecords<Item extends { id: string }>(before: readonly Item[], fresh: Item[]): Item[] {
  const byId = new Map(before.map((item) => [item.id, item]));
  const items = fresh.map((item) => known(byId.get(item.id), item));
  const isSame = items.length === before.length && items.every((item, index) => item === before[index]);
  return isSame ? (before as Item[]) : items;
}

/** The same for the members of a record. */
export function reuseMembers<Whole extends object>(before: Whole, fresh: Whole): Whole {
  if (isEqual(before, fresh)) return before;
  const members = Object.entries(fresh).map(([name, member]) => [
    name,
    known(before[name as keyof Whole], member),
  ]);
  return Object.fromEntries(members) as Whole;
}
