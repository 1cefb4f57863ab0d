import { useCallback, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { formatTimeForNotices, isDateToday, instant } from '@/i18n/times/agencyTimes';
import { i18n } from '@/i18n/i18n';
import type { PopupRecord } from '@/state/popup/popupTypes';
import { msPerMinute } from '@/utils/timeUnits';
import { useAsk } from './useAsk';

/** Whoever works through the night records the evening after midnight. */
const msOfNightWork = 6 * 60 * msPerMinute;

const isOfOtherDay = (planned: string) =>
  !isDateToday(planned) && Math.abs(Date.now() - instant(planned)) > msOfNightWork;

/** Mostly there is nothing to ask, and nothing to wait for. */
export type Answer = true | Promise<boolean>;

/** Goes on after a yes; answers whether it came to that, and what the action says itself. */
export const after = (answer: Answer, act: () => boolean): boolean | Promise<boolean> =>
  answer === true ? act() : answer.then((isYes) => isYes && act());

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

const dayOf = (planned: string) => formatTimeForNotices(planned, 'dd MMMM yyyy');

/** Whether what was planned for that day is meant. The name may tell the day already. */
export function questionOfDay(planned: string, name: string): PopupRecord {
  const day = dayOf(planned);
  return {
    title: i18n.t('tasks.ask_first.other_day'),
    subtitle: name.includes(day) ? name : `${name}\n${day}`,
  };
}

/**
 * A page that was left open over night still shows what was planned for the day before: before that is recorded, the
 * carer is told the day. Asks once for each day.
 */
export function useAskForDay() {
  const askFirst = useAskFirst();
  const meant = useRef(new Set<string>());
  return useCallback(
    (planned: string, name: string): Answer => {
      if (!isOfOtherDay(planned)) return true;
      const day = dayOf(planned);
      if (meant.current.has(day)) return true;
      return askFirst(questionOfDay(planned, name)).then((isMeant) => {
        if (isMeant) meant.current.add(day);
        return isMeant;
      });
    },
    [askFirst],
  );
}
