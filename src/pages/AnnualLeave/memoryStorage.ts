/**
 * A script that gives the page a local storage with these items, in place of the one that lies on the phone's disk: what
 * it holds goes with the page. Written as text, since phones run the app without its source.
 */
export const memoryStorageScript = (items: Record<string, string>): string => `
  const items = new Map(Object.entries(${JSON.stringify(items)}));
  const methods = {
    getItem: (key) => items.get(String(key)) ?? null,
    setItem: (key, value) => void items.set(String(key), String(value)),
    removeItem: (key) => void items.delete(String(key)),
    clear: () => items.clear(),
    key: (index) => [...items.keys()][index] ?? null,
  };
  const storage = new Proxy(methods, {
    get: (_, key) => (key === 'length' ? items.size : methods[key] ?? items.get(key)),
    set: (_, key, value) => Boolean(items.set(key, String(value))),
    deleteProperty: (_, key) => items.delete(key) || true,
  });
  Object.defineProperty(window, 'localStorage', { value: storage, configurable: true });
`;
