/*
 * Gives the browser the same functions as the phone, with a clock and a set of noted keys that
 * both start afresh when the page is loaded.
 */
import type * as native from './ownModule';

/** Since the page was opened. */
export const steadyTime: typeof native.steadyTime = () => performance.now();
const noted = new Set<string>();
/**
 * The left size is read before the key is added: 0 < 1 for the first key, 1 < 1 when it comes
 * again.
 */
export const noteOnce: typeof native.noteOnce = (key) => noted.size < noted.add(key).size;
export const forgetWebPages: typeof native.forgetWebPages = async () => undefined;
