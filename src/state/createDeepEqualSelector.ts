import isEqual from 'fast-deep-equal';
import { createSelectorCreator, lruMemoize } from 'reselect';

/**
 * For inputs that are built anew with the same content, as after a download that changed nothing: the result is
 * the same object as before, so that nothing is drawn again. Results of the last few arguments are kept.
 */
export const createDeepEqualSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: { equalityCheck: isEqual, resultEqualityCheck: isEqual, maxSize: 4 },
});
