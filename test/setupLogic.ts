import 'fake-indexeddb/auto';

Object.assign(globalThis, { __DEV__: false });
