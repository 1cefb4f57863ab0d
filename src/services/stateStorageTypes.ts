export interface Changes {
  set: [key: string, value: string][];
  remove: string[];
  /** Keys among `set` whose present value is kept as the last good copy, in the same transaction. */
  keepLast: string[];
}

/** The store's entries on the device, as text. */
export interface StateStorage {
  /** Every entry whose key begins with the prefix. */
  read(prefix: string): Promise<Map<string, string>>;
  /** Every other entry. */
  readExcept(prefix: string): Promise<Map<string, string>>;
  /** All changes or none. */
  write(changes: Changes): Promise<void>;
}

export const lastCopyOf = (key: string) => `last:${key}`;
