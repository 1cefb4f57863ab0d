/*
 * Gives logic tests an IndexedDB, a false `__DEV__` and the pages' English texts.
 */
import 'fake-indexeddb/auto';
import { addFamilies } from '@/i18n/tables/en';
import { pageFamilies } from '@/i18n/tables/enOfPages';

Object.assign(globalThis, { __DEV__: false });
addFamilies(pageFamilies);
