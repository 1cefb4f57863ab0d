import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import { useAsk } from '@/modules/Questions/useAsk';
import type { PopupRecord } from '@/state/popup/popupTypes';
import type { RootState } from '@/state/rootState';
import { getMissingRecords } from '@/state/visit/visitStepsSelectors';
import type { OngoingVisit } from '@/state/visit/visitTypes';
import { once } from '@/utils/once';
import { fetchNewestTasks } from './fetchNewestTasks';

/**
 * Asks whether the carer wants to finish the visit, and the services meanwhile what colleagues have recorded. Their answer
 * is waited for only where the carer would be held up without it, and as long as she stays: with the next client it would
 * come too late.
 */
export function useAskToFinish(visit: OngoingVisit) {
  const { t } = useTranslation();
  const store = useStore<RootState>();
  const ask = useAsk();
  const [isWaiting, setIsWaiting] = useState(false);
  const stopWaiting = useRef<() => void>(undefined);
  useFocusEffect(useCallback(() => () => stopWaiting.current?.(), []));

  const askToFinish = (question: PopupRecord, finish: () => void) => {
    const answer = fetchNewestTasks(store, visit.careRecipientId);
    const finishOnceKnown = async () => {
      if (getMissingRecords(store.getState(), visit)) {
        setIsWaiting(true);
        await Promise.race([answer, new Promise<void>((resolve) => (stopWaiting.current = resolve))]);
        setIsWaiting(false);
      }
      finish();
    };
    ask({
      dismissText: t('global.cancel'),
      dismissOnTouchOutside: true,
      ...question,
      onConfirm: once(() => void finishOnceKnown()),
    });
  };
  return { isWaiting, askToFinish };
}
