import { isRecord } from '@/utils/isObject';
import { slicePrefix } from './entries';

/**
 * The first versions of the app wrote an entry for each item of a list, too, and wrapped what the others held: `{ value }`,
 * or the ids of the items as `{ list }` or `{ record }`. Of many items these named the pages, "slice/member/page:id".
 */
type Head = { value?: unknown; isPaged?: true } & Partial<Record<'list' | 'record', string[]>>;

/** Begins the keys of the copies that those versions kept. */
export const firstCopyPrefix = 'last:';

export function isInFirstForm(storageKey: string, entries: Map<string, unknown>): boolean {
  const marker = entries.get(`${slicePrefix(storageKey)}_persist`);
  return isRecord(marker) && 'record' in marker;
}

/** The same entries as they are written today. */
export function fromFirstForm(entries: Map<string, unknown>): Map<string, unknown> {
  const present = new Map<string, unknown>();
  entries.forEach((content, key) => {
    const [, , part] = key.split('/');
    if (part?.startsWith('list:')) present.set(key, [content]);
    else if (part?.startsWith('record:')) present.set(key, content);
    if (part) return;
    const head = content as Head;
    const kind = head.list ? 'list' : 'record';
    const named = head[kind];
    const idsOf = (page: string) => entries.get(`${key}/page:${encodeURIComponent(page)}`) as string[];
    if (!named) present.set(key, head.value);
    else if (named.length) present.set(`${key}/${kind}`, head.isPaged ? named.flatMap(idsOf) : named);
    else present.set(key, kind === 'list' ? [] : {});
  });
  return present;
}
