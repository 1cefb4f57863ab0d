import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { formatTimeForNotices } from '@/i18n/times/agencyTimes';
import { i18n } from '@/i18n/i18n';
import type { PopupRecord } from '@/state/popup/popupTypes';
import { useAsk } from './useAsk';

/** Puts a question before something is recorded, and resolves with the answer. */
export function useAskFirst() {
  const { t } = useTranslation();
  const ask = useAsk();
  return useCallback(
    (question: PopupRecord) =>
      new Promise<boolean>((resolve) => {
        ask({
          confirmText: t('tasks.ask_first.confirm'),
          dismissText: t('global.cancel'),
          isHarmful: true,
          ...question,
          onConfirm: () => resolve(true),
          onDismiss: () => resolve(false),
        });
      }),
    [ask, t],
  );
}

/** Whether what was planned for that day is meant. The name may tell the day already. */
export function questionOfDay(planned: string, name: string): PopupRecord {
  const day = formatTimeForNotices(planned, 'dd MMMM yyyy');
  return {
    title: i18n.t('tasks.ask_first.other_day'),
    subtitle: name.includes(day) ? name : `${name}\n${day}`,
  };
}
