import { useStore } from 'react-redux';
import { useNewestFromServices } from '@/modules/Questions/useNewestFromServices';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import type { RootState } from '@/state/rootState';
import { getLastSyncAt, getRecipientTasks } from '@/state/tasks/tasksSelectors';
import { msPerMinute } from '@/utils/timeUnits';
import { useTranslation } from 'react-i18next';
import type { RegularTaskInstance } from '@/domain/taskInstances';
import { RegularTaskOutcome } from '@/domain/tasks';
import { readableDateStringWithTime } from '@/i18n/times/agencyTimes';
import { type Answer, useAskFirst, useAskForDay } from '@/modules/Questions/useAskFirst';

/** When it was last said what became of the task. */
export const recordedAt = ({ outcome_recorded_at, completed_at }: RegularTaskInstance) =>
  outcome_recorded_at ?? completed_at;

export interface TaskInHand {
  /** As it stands by now. */
  task: RegularTaskInstance;
  /** What the carer saw of it: `recordedAt` of that moment. */
  seenAt: string | null | undefined;
}

export type AskAboutTasks = (inHand: readonly TaskInHand[]) => Answer;

/** Whoever comes back from a while in the pocket may be quicker than the news. */
const freshForMs = 10 * msPerMinute;

/** To be asked before tasks are recorded: a colleague may have done one meanwhile, or their day may have ended. */
export function useAskAboutTasks(recipientId: string): AskAboutTasks {
  const { t } = useTranslation();
  const { getState } = useStore<RootState>();
  const askServices = useNewestFromServices(recipientId);
  const askFirst = useAskFirst();
  const askForDay = useAskForDay();
  const tell = (task: RegularTaskInstance) => {
    const isDone = task.outcome !== RegularTaskOutcome.NOT_COMPLETED;
    const outcome = t(isDone ? 'tasks.essential.done' : 'tasks.essential.not_done');
    return `${task.description}\n${outcome}, ${readableDateStringWithTime(recordedAt(task) ?? '')}`;
  };
  const askAbout = (inHand: readonly TaskInHand[]): Answer => {
    const news = inHand.filter(({ task, seenAt }) => recordedAt(task) && recordedAt(task) !== seenAt);
    const [first] = inHand;
    const askDay = () => (first ? askForDay(first.task.timestamp, first.task.description) : true);
    if (!news.length) return askDay();
    const subtitle = news.map(({ task }) => tell(task)).join('\n\n');
    return askFirst({ title: t('tasks.ask_first.somebody_else'), subtitle }).then(
      (isYes) => isYes && askDay(),
    );
  };
  return (inHand) => {
    const state = getState();
    const lastSyncAt = getLastSyncAt(state, recipientId);
    const isOld = lastSyncAt && Math.abs(Date.now() - lastSyncAt.toMillis()) >= freshForMs;
    if (!inHand.length || !isOld || !isNetworkAvailable(state)) return askAbout(inHand);
    return askServices(freshForMs).then(() => {
      const tasks = getRecipientTasks(getState(), recipientId);
      const asOfNow = (task: RegularTaskInstance) =>
        tasks.find((one): one is RegularTaskInstance => one.id === task.id) ?? task;
      return askAbout(inHand.map(({ task, seenAt }) => ({ task: asOfNow(task), seenAt })));
    });
  };
}
