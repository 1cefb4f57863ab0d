/*
 * Turns the fields of a task into a text key and a time for display. The checks run in order: a
 * recorded "not completed" wins even if `completed_at` is set.
 */
import type { RegularTaskInstance } from '@/domain/taskInstances';
import { RegularTaskOutcome } from '@/domain/tasks';
import type { TranslationKey } from '@/i18n/i18n';

export interface RecordedOutcome {
  text: TranslationKey;
  isNotDone?: boolean;
  time?: string | null;
}

/** What became of a task, and when that was recorded; nothing while nobody has said. */
export function recordedOutcomeOf(
  { outcome, outcome_recorded_at, completed_at }: RegularTaskInstance,
  isEssentialTasksEnabled: boolean,
): RecordedOutcome | undefined {
  if (outcome === RegularTaskOutcome.NOT_COMPLETED)
    return { text: 'tasks.essential.not_done', isNotDone: true, time: outcome_recorded_at };
  // An outcome brings its own time; `completed_at` serves only when there is no outcome.
  if (isEssentialTasksEnabled && (outcome || completed_at))
    return { text: 'tasks.essential.done', time: outcome ? outcome_recorded_at : completed_at };
  return completed_at ? { text: 'tasks.care_task_card.completed', time: completed_at } : undefined;
}
