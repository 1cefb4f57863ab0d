/**
 * How a slice lies on the device: one entry for each of its members, and for a member that is a record, or a list
 * of records with ids, one more for each item. So one new event writes one event, whatever else the store holds.
 *
 * Keys: "slice/member" and "slice/member/list:item" or "slice/member/record:item", each name percent-encoded.
 *
 * The member's own entry tells the order of its items. A long order is cut into pages ("slice/member/page:item") after
 * ids that look alike: wherever an item comes or goes, only the page around it changes.
 */

export type Slice = Record<string, unknown>;
type Kind = 'list' | 'record';
interface Items {
  kind: Kind;
  byId: Map<string, unknown>;
  /** The ids in their order, by the first of each page. */
  pages: Map<string, string[]>;
}
type Head = { value?: unknown; isPaged?: true } & { [K in Kind]?: string[] };

export const isRecord = (value: unknown): value is Slice =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const slicePrefix = (storageKey: string) => `${storageKey}/`;
const memberKey = (storageKey: string, member: string) =>
  slicePrefix(storageKey) + encodeURIComponent(member);
const itemKey = (storageKey: string, member: string, kind: Kind, id: string) =>
  `${memberKey(storageKey, member)}/${kind}:${encodeURIComponent(id)}`;

const pageKey = (storageKey: string, member: string, firstId: string) =>
  `${memberKey(storageKey, member)}/page:${encodeURIComponent(firstId)}`;

const known = new WeakMap<object, Items | null>();

/** The items of a value that is stored item by item, else nothing. */
function itemsOf(value: unknown): Items | null {
  if (typeof value !== 'object' || value === null) return null;
  let items = known.get(value);
  if (items === undefined) known.set(value, (items = findItems(value)));
  return items;
}

function findItems(value: object): Items | null {
  const byId = new Map<string, unknown>();
  if (!Array.isArray(value)) {
    for (const [id, item] of Object.entries(value)) if (item !== undefined) byId.set(id, item);
    return { kind: 'record', byId, pages: pagesOf(byId.keys()) };
  }
  for (const item of value) {
    if (!isRecord(item) || typeof item.id !== 'string') return null;
    byId.set(item.id, item);
  }
  // The same event queued twice is held twice: such a list is stored whole.
  return byId.size === value.length ? { kind: 'list', byId, pages: pagesOf(byId.keys()) } : null;
}

/** True for about one in 64 random ids. */
const endsPage = (id: string) =>
  (31 * id.charCodeAt(id.length - 2) + id.charCodeAt(id.length - 1)) % 64 === 0;

function pagesOf(ids: Iterable<string>) {
  const pages = new Map<string, string[]>();
  let page: string[] | undefined;
  for (const id of ids) {
    if (page) page.push(id);
    else pages.set(id, (page = [id]));
    if (endsPage(id)) page = undefined;
  }
  return pages;
}

/** What a member's own entry holds: the first id of each page, or all ids when they fill but one. */
function headOf({ kind, pages }: Items): Head {
  const [page = []] = pages.values();
  return pages.size > 1 ? { [kind]: [...pages.keys()], isPaged: true } : { [kind]: page };
}

const areSame = (ids: string[] | undefined, others: string[]) =>
  ids?.length === others.length && ids.every((id, index) => id === others[index]);

/** The entries that differ between two states of a slice. */
export function changedEntries(storageKey: string, before: Slice, after: Slice) {
  const set: [string, string][] = [];
  const remove: string[] = [];
  for (const member of new Set([...Object.keys(before), ...Object.keys(after)])) {
    if (before[member] === after[member]) continue;
    const old = itemsOf(before[member]);
    const items = itemsOf(after[member]);

    const key = memberKey(storageKey, member);
    const head = JSON.stringify(items ? headOf(items) : { value: after[member] });
    if (after[member] === undefined) remove.push(key);
    else if (!old || head !== JSON.stringify(headOf(old))) set.push([key, head]);

    const [oldPages, pages] = [old, items].map((all) => (all && all.pages.size > 1 ? all.pages : new Map()));
    pages!.forEach((ids, firstId) => {
      if (!areSame(oldPages!.get(firstId), ids))
        set.push([pageKey(storageKey, member, firstId), JSON.stringify(ids)]);
    });
    oldPages!.forEach((_, firstId) => {
      if (!pages!.has(firstId)) remove.push(pageKey(storageKey, member, firstId));
    });

    items?.byId.forEach((item, id) => {
      if (old?.kind !== items.kind || old.byId.get(id) !== item)
        set.push([itemKey(storageKey, member, items.kind, id), JSON.stringify(item)]);
    });
    old?.byId.forEach((_, id) => {
      if (old.kind !== items?.kind || !items.byId.has(id))
        remove.push(itemKey(storageKey, member, old.kind, id));
    });
  }
  return { set, remove };
}

/**
 * Puts a slice together from its entries, or answers nothing when there are none. `parse` answers the content of an
 * entry, or nothing when it can't be read: then only that item is missing.
 */
export function assembleSlice(
  storageKey: string,
  keys: Iterable<string>,
  parse: (key: string) => { content: unknown } | undefined,
): Slice | undefined {
  const members = new Map<string, { kind: Kind | 'page'; id: string; key: string }[]>();
  for (const key of keys) {
    // Thousands of keys are read at each start: finding a sign is many times faster than splitting.
    const memberStart = storageKey.length + 1;
    const itemStart = key.indexOf('/', memberStart) + 1;
    const member = key.slice(memberStart, itemStart ? itemStart - 1 : undefined);
    let items = members.get(member);
    if (!items) members.set(member, (items = []));
    if (!itemStart) continue;
    const idStart = key.indexOf(':', itemStart) + 1;
    const kind = key.slice(itemStart, idStart - 1) as Kind | 'page';
    items.push({ kind, id: decodeURIComponent(key.slice(idStart)), key });
  }
  if (!members.size) return undefined;

  const slice: Slice = {};
  for (const [encodedMember, stored] of members) {
    const member = decodeURIComponent(encodedMember);
    const head = parse(memberKey(storageKey, member))?.content as Head | undefined;
    if (head && 'value' in head) {
      slice[member] = head.value;
      continue;
    }
    const kind = head ? (head.list ? 'list' : 'record') : stored.find((item) => item.kind !== 'page')?.kind;
    if (!kind || kind === 'page') continue;
    const named = head?.[kind] ?? [];
    const order = head?.isPaged
      ? named.flatMap((id) => (parse(pageKey(storageKey, member, id))?.content ?? []) as string[])
      : named;
    const keysById = new Map<string, string>();
    for (const item of stored) if (item.kind === kind) keysById.set(item.id, item.key);
    // The order may be unreadable, or an older copy: the items themselves tell what there is.
    const items = [...new Set([...order, ...keysById.keys()])].flatMap((id) => {
      const key = keysById.get(id);
      const item = key && parse(key);
      return item ? [[id, item.content] as const] : [];
    });
    slice[member] = kind === 'list' ? items.map(([, item]) => item) : Object.fromEntries(items);
  }
  return slice;
}
