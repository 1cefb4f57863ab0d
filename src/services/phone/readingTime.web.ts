/*
 * Resolves with the usual time unchanged, as a promise like the native form.
 */
import type * as native from './readingTime';

export const readingTime: typeof native.readingTime = async (usualInMs) => usualInMs;
