/**
 * How a slice lies on the device: one entry for each of its members. A record of records has an entry for each item
 * instead, and a list of records with ids one for each page of some 32 that follow each other. So one new event writes
 * one page, whatever else the store holds, and thousands of them are read in no time.
 *
 * Keys: "slice/member", "slice/member/record:item" and "slice/member/list:page", each name percent-encoded. The order
 * of items or pages is an entry of its own, "slice/member/record" or "slice/member/list". All but the last pages of a
 * long list lie under "older" in place of "list", so that they can be read later.
 */
import { isRecord } from '@/utils/isObject';

export type Slice = Record<string, unknown>;

export const slicePrefix = (storageKey: string) => `${storageKey}/`;

type Part = [id: string, content: unknown];

/** True for about one in 32 random ids: wherever an event comes or goes, the pages around it stay as they are. */
const endsPage = (id: unknown) =>
  typeof id === 'string' && (3 * id.charCodeAt(id.length - 2) + id.charCodeAt(id.length - 1)) % 32 === 0;

/** The pages by their first id; none for a list that is stored whole. */
function pagesOf(list: unknown[]): Part[] {
  const pages = new Map<string, unknown[]>();
  const idAt = (index: number) => (list[index] as { id?: unknown } | null | undefined)?.id;
  for (let start = 0, end = 1; end <= list.length; end++) {
    if (end < list.length && !endsPage(idAt(end - 1))) continue;
    const id = idAt(start);
    if (typeof id !== 'string' || pages.has(id)) return [];
    pages.set(id, list.slice(start, end));
    start = end;
  }
  return [...pages];
}

/** What an app needs at once of a list that may be very long. */
const lastPages = 10;

/** What a value is cut into, by kind. */
function partsOf(value: unknown): Record<string, Part[]> {
  if (isRecord(value)) {
    const items = Object.entries(value).filter(([, item]) => item !== undefined);
    return { record: items.every(([, item]) => typeof item === 'object') ? items : [] };
  }
  const pages = Array.isArray(value) ? pagesOf(value) : [];
  return { older: pages.slice(0, -lastPages), list: pages.slice(-lastPages) };
}

/** The entries of a member, by key. */
function entriesOf(storageKey: string, member: string, value: unknown): Map<string, unknown> {
  const entries = new Map<string, unknown>();
  const key = slicePrefix(storageKey) + encodeURIComponent(member);
  for (const [kind, parts] of Object.entries(partsOf(value))) {
    if (!parts.length) continue;
    const ids = parts.map(([id]) => id);
    entries.set(`${key}/${kind}`, ids);
    for (const [id, content] of parts) entries.set(`${key}/${kind}:${encodeURIComponent(id)}`, content);
  }
  if (!entries.size && value !== undefined) entries.set(key, value);
  return entries;
}

const isSame = (content: unknown, other: unknown) =>
  content === other ||
  (Array.isArray(content) &&
    Array.isArray(other) &&
    content.length === other.length &&
    content.every((item, index) => item === other[index]));

/** A list has a line for each item, so that damage to one leaves the others readable. */
const textOf = (content: unknown) =>
  Array.isArray(content)
    ? `[${content.map((item) => JSON.stringify(item) ?? 'null').join(',\n')}]`
    : JSON.stringify(content);

/** The items of a damaged list that can still be read, and the lines that can't. */
export function salvage(text: string) {
  const items: unknown[] = [];
  const damaged: string[] = [];
  if (!text.startsWith('[')) return { items, damaged: [text] };
  for (const line of text.slice(1).replace(/\]$/, '').split(/,?\n/)) {
    try {
      items.push(JSON.parse(line));
    } catch {
      damaged.push(line);
    }
  }
  return { items, damaged };
}

/** The entries that differ between two states of a slice. */
export function changedEntries(storageKey: string, before: Slice, after: Slice) {
  const set: [key: string, text: string][] = [];
  const remove: string[] = [];
  for (const member of new Set([...Object.keys(before), ...Object.keys(after)])) {
    if (before[member] === after[member]) continue;
    const old = entriesOf(storageKey, member, before[member]);
    const entries = entriesOf(storageKey, member, after[member]);
    entries.forEach((content, key) => {
      if (!old.has(key) || !isSame(content, old.get(key))) set.push([key, textOf(content)]);
    });
    old.forEach((_, key) => {
      if (!entries.has(key)) remove.push(key);
    });
  }
  return { set, remove };
}

/** Puts a slice together from the contents of its entries, by key. */
export function assembleSlice(entries: Map<string, unknown>): Slice {
  const slice: Slice = {};
  const partsByOrder = new Map<string, Map<string, unknown>>();
  entries.forEach((content, key) => {
    const [order = '', id] = key.split(':');
    const [, member = '', kind] = order.split('/');
    if (!kind) slice[decodeURIComponent(member)] = content;
    if (id === undefined) return;
    const parts = partsByOrder.get(order) ?? new Map<string, unknown>();
    partsByOrder.set(order, parts.set(decodeURIComponent(id), content));
  });
  partsByOrder.forEach((parts, order) => {
    const [, encodedMember = '', kind] = order.split('/');
    const member = decodeURIComponent(encodedMember);
    // The order may be unreadable: the parts themselves tell what there is.
    const known = entries.get(order);
    const ids = new Set([...(Array.isArray(known) ? (known as string[]) : []), ...parts.keys()]);
    const present = [...ids].filter((id) => parts.has(id)).map((id): Part => [id, parts.get(id)]);
    if (kind === 'record') slice[member] = Object.fromEntries(present);
    else {
      const items = present.flatMap(([, page]) => page);
      const others = (slice[member] ?? []) as unknown[];
      slice[member] = kind === 'older' ? [...items, ...others] : [...others, ...items];
    }
  });
  return slice;
}
