export interface Changes {
  set: [key: string, value: string][];
  remove: string[];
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

/** Where the value is kept that an entry had before its last change. */
export const lastCopyOf = (key: string) => `last:${key}`;
