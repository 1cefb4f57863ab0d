import { useSelector } from 'react-redux';
import type { RootState } from '@/state/rootState';
import { useChange } from '@/ui/timing/useChange';

/** Fetches again what the page has fetched, when the app comes back after a while and the office may have changed it. */
export const useOnReturn = (fetchAgain: () => void) =>
  useChange(
    useSelector(({ app }: RootState) => app.returns),
    fetchAgain,
  );
