import { createContext } from 'react';

interface ConcernExit {
  /** To the visit, after a question when something was entered. */
  leave(): void;
  /** The same with the question whether to delete the concern. */
  cancel(): void;
}

export const ConcernExitContext = createContext<ConcernExit>({
  leave: () => undefined,
  cancel: () => undefined,
});
