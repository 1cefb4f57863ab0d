import { useCallback, useLayoutEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useOnReturn } from '@/modules/OnReturn/useOnReturn';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getCareRecipientRota } from '@/state/careRecipientRota/careRecipientRotaActions';
import { getCareRecipientRotaValues } from '@/state/careRecipientRota/careRecipientRotaSelectors';
import { getMultipleCareRecipientRotas } from '@/state/multipleCareRecipientsRotas/multipleCareRecipientsRotasActions';
import { getMultipleCareRecipientRotasValues } from '@/state/multipleCareRecipientsRotas/multipleCareRecipientsRotasSelectors';
import type { RootState } from '@/state/rootState';

/**
 * Downloads the rota when the list opens, when the connection comes back, when it is pulled, and when the app comes back
 * after a while.
 */
export function useRota(careRecipientId: string | undefined, recipientIds = '') {
  const dispatch = useDispatch();
  const isOnline = useSelector(isNetworkAvailable);
  const refresh = useCallback(() => {
    dispatch(
      careRecipientId
        ? getCareRecipientRota(careRecipientId)
        : getMultipleCareRecipientRotas(recipientIds.split(',').filter(Boolean)),
    );
  }, [dispatch, careRecipientId, recipientIds]);
  // Before anything is drawn: it would say for a moment that nothing could be loaded.
  useLayoutEffect(() => {
    if (isOnline) refresh();
  }, [isOnline, refresh]);
  useOnReturn(refresh);
  const rota = useSelector((state: RootState) =>
    careRecipientId
      ? getCareRecipientRotaValues(state, careRecipientId)
      : getMultipleCareRecipientRotasValues(state),
  );
  return { rota, refresh };
}
