export interface Changes {
  set: [key: string, value: string][];
  remove: string[];
}

/** The store's entries on the device, as text. */
export interface StateStorage {
  /** Every entry whose key begins with the prefix. */
  read(prefix: string): Promise<Map<string, string>>;
  /** Every entry whose key begins with none of the prefixes. */
  readExcept(prefixes: string[]): Promise<Map<string, string>>;
  /** All changes or none. */
  write(changes: Changes): Promise<void>;
  /** Leaves nothing on the disk of what was removed. */
  scrub(): Promise<void>;
}

/** Begins the key of an entry's copy, which lies apart from it. */
export const copyPrefix = 'copy:';

type Span = [from: string, end: string];

/** Sorts behind every key with the prefix. */
const endOf = (prefix: string) => `${prefix}\uffff`;

export const spanOf = (prefix: string): Span => [prefix, endOf(prefix)];

/** The spans of keys between those with the prefixes. */
export function spansExcept(prefixes: string[]): Span[] {
  const skipped = [...prefixes].sort();
  return ['', ...skipped.map(endOf)].map((from, index) => [from, skipped[index] ?? endOf('')]);
}
