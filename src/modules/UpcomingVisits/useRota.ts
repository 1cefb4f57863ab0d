import { useCallback, useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { AppState } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { instant } from '@/i18n/times/deviceDates';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getCareRecipientRota } from '@/state/careRecipientRota/careRecipientRotaActions';
import { getCareRecipientRotaValues } from '@/state/careRecipientRota/careRecipientRotaSelectors';
import { getMultipleCareRecipientRotas } from '@/state/multipleCareRecipientsRotas/multipleCareRecipientsRotasActions';
import { getMultipleCareRecipientRotasValues } from '@/state/multipleCareRecipientsRotas/multipleCareRecipientsRotasSelectors';
import type { RootState } from '@/state/rootState';
import { msPerMinute } from '@/utils/timeUnits';

/** By then a visit that was to come may be over. */
const freshForMs = 15 * msPerMinute;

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
  const rota = useSelector((state: RootState) =>
    careRecipientId
      ? getCareRecipientRotaValues(state, careRecipientId)
      : getMultipleCareRecipientRotasValues(state),
  );
  const comeBack = useEffectEvent((appState: string) => {
    const isOld = !rota.lastSyncAt || Date.now() - instant(rota.lastSyncAt) > freshForMs;
    if (appState === 'active' && isOnline && isOld) refresh();
  });
  useEffect(() => {
    const subscription = AppState.addEventListener('change', (appState) => comeBack(appState));
    return () => subscription.remove();
  }, []);
  return { rota, refresh };
}
