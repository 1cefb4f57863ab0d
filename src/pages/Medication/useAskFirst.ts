/*
 * Wraps a popup in a promise, so that a caller can await the carer's answer in the middle of its
 * own steps.
 */
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import type { PopupRecord } from '@/state/popup/popupTypes';
import { useAsk } from '@/modules/Questions/useAsk';

/** Puts a question before something is recorded, and resolves with the answer. */
export function useAskFirst() {
  const { t } = useTranslation();
  const ask = useAsk();
  return useCallback(
    (question: PopupRecord) =>
      new Promise<boolean>((resolve) => {
        ask({
          confirmText: t('medication.record_dose.confirm'),
          dismissText: t('global.cancel'),
          isHarmful: true,
          ...question,
          // Both handlers follow the spread, so a question can replace the texts above but not
          // what settles the promise.
          onConfirm: () => resolve(true),
          onDismiss: () => resolve(false),
        });
      }),
    [ask, t],
  );
}
