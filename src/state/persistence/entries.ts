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
/** Items that follow each other. As long as none of them changes, a page stays the same object. */
interface Page {
  ids: string[];
  items: unknown[];
}
interface Items {
  kind: Kind;
  /** In their order, by the first id of each. */
  pages: Map<string, Page>;
  /** All ids, until a later state of the member takes them over. */
  ids?: Set<string>;
}
type Head = { value?: unknown; isPaged?: true } & { [K in Kind]?: string[] };

export const slicePrefix = (storageKey: string) => `${storageKey}/`;
const memberKey = (storageKey: string, member: string) =>
  slicePrefix(storageKey) + encodeURIComponent(member);
const itemKey = (storageKey: string, member: string, kind: Kind, id: string) =>
  `${memberKey(storageKey, member)}/${kind}:${encodeURIComponent(id)}`;

const pageKey = (storageKey: string, member: string, firstId: string) =>
  `${memberKey(storageKey, member)}/page:${encodeURIComponent(firstId)}`;

const known = new WeakMap<object, Items | null>();

/** The items of a value that is stored item by item, else nothing. `before`: those of an earlier state of the value. */
function itemsOf(value: unknown, before?: Items | null): Items | null {
  if (typeof value !== 'object' || value === null) return null;
  let items = known.get(value);
  if (items === undefined) known.set(value, (items = findItems(value, before)));
  return items;
}

/** True for about one in 64 random ids. */
const endsPage = (id = '') => (31 * id.charCodeAt(id.length - 2) + id.charCodeAt(id.length - 1)) % 64 === 0;

/** Thousands of events may wait: what comes or goes costs little more than a look at each of them. */
function findItems(value: object, before?: Items | null): Items | null {
  const isList = Array.isArray(value);
  const record = value as Slice;
  const keys = isList ? [] : Object.keys(value).filter((key) => record[key] !== undefined);
  const items: unknown[] = isList ? value : keys.map((key) => record[key]);
  const idAt = (index: number) => (isList ? (items[index] as Slice | null)?.id : keys[index]);
  const kind = isList ? 'list' : 'record';

  const isUnchanged = (page: Page, start: number) => {
    const end = start + page.ids.length;
    for (let index = start; index < end; index++) {
      if (items[index] !== page.items[index - start]) return false;
      if (!isList && keys[index] !== page.ids[index - start]) return false;
    }
    return end === items.length || endsPage(page.ids.at(-1));
  };
  const earlier = before?.kind === kind ? before.pages : undefined;
  const pages = new Map<string, Page>();
  const added: Page[] = [];
  for (let start = 0; start < items.length;) {
    const firstId = idAt(start);
    // The same event queued twice is held twice: such a list is stored whole.
    if (typeof firstId !== 'string' || pages.has(firstId)) return null;
    let page = earlier?.get(firstId);
    if (!page || !isUnchanged(page, start)) {
      page = { ids: [], items: [] };
      for (let index = start; index < items.length && !endsPage(page.ids.at(-1)); index++) {
        const id = idAt(index);
        if (typeof id !== 'string') return null;
        page.ids.push(id);
        page.items.push(items[index]);
      }
      added.push(page);
    }
    pages.set(firstId, page);
    start += page.ids.length;
  }
  const ids = isList ? takeIds(before, pages) : undefined;
  for (const id of ids ? added.flatMap((page) => page.ids) : []) {
    if (ids!.has(id)) return null;
    ids!.add(id);
  }
  return { kind, pages, ids };
}

/** The ids of the pages that are still there. They are handed on, as gathering thousands takes long. */
function takeIds(before: Items | null | undefined, pages: Items['pages']): Set<string> {
  if (before?.kind !== 'list') return new Set();
  const ids = before.ids ?? new Set([...before.pages.values()].flatMap((page) => page.ids));
  before.ids = undefined;
  before.pages.forEach((page, firstId) => {
    if (pages.get(firstId) !== page) page.ids.forEach((id) => ids.delete(id));
  });
  return ids;
}

/** What a member's own entry holds: the first id of each page, or all ids when they fill but one. */
function headOf({ kind, pages }: Items): Head {
  const [page] = pages.values();
  return pages.size > 1 ? { [kind]: [...pages.keys()], isPaged: true } : { [kind]: page?.ids ?? [] };
}

const areSame = (ids: string[] | undefined, others: string[]) =>
  ids === others || (ids?.length === others.length && ids.every((id, index) => id === others[index]));

const noPages: Items['pages'] = new Map();
const storedPages = (items: Items | null) => (items && items.pages.size > 1 ? items.pages : noPages);

/** The entries that differ between two states of a slice. */
export function changedEntries(storageKey: string, before: Slice, after: Slice) {
  const set: [string, string][] = [];
  const remove: string[] = [];
  for (const member of new Set([...Object.keys(before), ...Object.keys(after)])) {
    if (before[member] === after[member]) continue;
    const old = itemsOf(before[member]);
    const items = itemsOf(after[member], old);

    const key = memberKey(storageKey, member);
    const head = JSON.stringify(items ? headOf(items) : { value: after[member] });
    if (after[member] === undefined) remove.push(key);
    else if (!old || head !== JSON.stringify(headOf(old))) set.push([key, head]);

    const [oldPages, pages] = [storedPages(old), storedPages(items)];
    pages.forEach(({ ids }, firstId) => {
      if (!areSame(oldPages.get(firstId)?.ids, ids))
        set.push([pageKey(storageKey, member, firstId), JSON.stringify(ids)]);
    });
    oldPages.forEach((_, firstId) => {
      if (!pages.has(firstId)) remove.push(pageKey(storageKey, member, firstId));
    });

    const isSameKind = old?.kind === items?.kind;
    const left = new Map<string, unknown>();
    old?.pages.forEach((page, firstId) => {
      if (!isSameKind || items?.pages.get(firstId) !== page)
        page.ids.forEach((id, index) => left.set(id, page.items[index]));
    });
    items?.pages.forEach((page, firstId) => {
      if (isSameKind && old?.pages.get(firstId) === page) return;
      page.ids.forEach((id, index) => {
        const item = page.items[index];
        if (!isSameKind || !left.has(id) || left.get(id) !== item)
          set.push([itemKey(storageKey, member, items.kind, id), JSON.stringify(item)]);
        if (isSameKind) left.delete(id);
      });
    });
    left.forEach((_, id) => remove.push(itemKey(storageKey, member, old!.kind, id)));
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
  // Thousands of keys are read at each start: nothing is taken apart that need not be.
  const plain = (name: string) => (name.includes('%') ? decodeURIComponent(name) : name);
  const members = new Map<string, Record<Kind, Map<string, string>>>();
  for (const key of keys) {
    const memberStart = storageKey.length + 1;
    const itemStart = key.indexOf('/', memberStart) + 1;
    const member = key.slice(memberStart, itemStart ? itemStart - 1 : undefined);
    let keysById = members.get(member);
    if (!keysById) members.set(member, (keysById = { list: new Map(), record: new Map() }));
    if (!itemStart) continue;
    const idStart = key.indexOf(':', itemStart) + 1;
    const kind = key.slice(itemStart, idStart - 1);
    if (kind === 'list' || kind === 'record') keysById[kind].set(plain(key.slice(idStart)), key);
  }
  if (!members.size) return undefined;

  const slice: Slice = {};
  for (const [encodedMember, { list, record }] of members) {
    const member = plain(encodedMember);
    const head = parse(memberKey(storageKey, member))?.content as Head | undefined;
    if (head && 'value' in head) {
      slice[member] = head.value;
      continue;
    }
    if (!head && !list.size && !record.size) continue;
    const kind = (head ? head.list : list.size) ? 'list' : 'record';
    const named = head?.[kind] ?? [];
    const order = head?.isPaged
      ? named.flatMap((id) => (parse(pageKey(storageKey, member, id))?.content ?? []) as string[])
      : named;
    const left = kind === 'list' ? list : record;
    const items: [string, unknown][] = [];
    const add = (id: string) => {
      const key = left.get(id);
      const item = key === undefined ? undefined : parse(key);
      if (item) items.push([id, item.content]);
      left.delete(id);
    };
    order.forEach(add);
    // The order may be unreadable, or an older copy: the items themselves tell what there is.
    [...left.keys()].forEach(add);
    slice[member] = kind === 'list' ? items.map(([, item]) => item) : Object.fromEntries(items);
  }
  return slice;
}
