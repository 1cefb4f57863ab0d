export interface SecureStore {
  /** Null when the store holds no such item; rejects when it could not be read. */
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  deleteItem(key: string): Promise<void>;
}
