import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { reportError } from '@/state/errorStore/errorStoreActions';

/** The page says by itself that nothing could be read; whoever looks after the app learns why. */
export function useReportedError(error: unknown) {
  const dispatch = useDispatch();
  useEffect(() => {
    if (error) dispatch(reportError(error));
  }, [error, dispatch]);
}
