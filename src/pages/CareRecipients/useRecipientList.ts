import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getResidentsList } from '@/state/careRecipients/careRecipientsActions';
import { getResidentsLastSyncAt, isFetchingRecipients } from '@/state/careRecipients/careRecipientsSelectors';
import { isUserLoggedIn } from '@/state/user/userSelectors';

/** How the list of clients stands. Where it never arrived, on a weak signal after the first sign-in, it is asked for. */
export function useRecipientList() {
  const dispatch = useDispatch();
  const lastSyncAt = useSelector(getResidentsLastSyncAt);
  const isLoading = useSelector(isFetchingRecipients);
  const isOnline = !!useSelector(isNetworkAvailable);
  const isMissing = useSelector(isUserLoggedIn) && !lastSyncAt;
  const refresh = useCallback(() => {
    if (isOnline) dispatch(getResidentsList(true));
  }, [isOnline, dispatch]);
  // Before anything is drawn: it would say for a moment that nothing could be loaded.
  useLayoutEffect(() => {
    if (isMissing) refresh();
  }, [isMissing, refresh]);
  return { isMissing, isLoading, lastSyncAt, refresh };
}
