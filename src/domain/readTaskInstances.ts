import type { MedicationEvent, TaskInstance } from './taskInstances';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** For answers of the services: nothing for what is no task or has no readable time. */
function readTaskInstance(entry: unknown): TaskInstance | undefined {
  if (!isRecord(entry) || typeof entry.id !== 'string' || typeof entry.care_recipient_id !== 'string')
    return undefined;
  if (typeof entry.timestamp !== 'string' || Number.isNaN(Date.parse(entry.timestamp))) return undefined;
  const instance = entry as unknown as TaskInstance;
  if (instance.task_type !== 'medication') return instance.task_type === 'regular' ? instance : undefined;
  const events: unknown[] = Array.isArray(instance.events) ? instance.events : [];
  return { ...instance, events: events.filter(isRecord) as unknown as MedicationEvent[] };
}

/** One odd entry must not take the others away. */
export const readTaskInstances = (list: readonly unknown[]): TaskInstance[] =>
  list.flatMap((entry) => readTaskInstance(entry) ?? []);
