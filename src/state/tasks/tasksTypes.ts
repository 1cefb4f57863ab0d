import type { RecordedEvent } from '@/domain/recordedEvents';
import type { TaskInstance } from '@/domain/taskInstances';
import type { Download } from '../download';

/** A client's tasks as the phone holds them, in order of arrival. */
export interface RecipientTasks extends Partial<Download> {
  tasks: TaskInstance[];
  /** The end of the last day of which a download has told. Older versions kept none. */
  knownUntil?: string;
  /** What the services told of the doses before today: from which moment on, and when they were asked. */
  earlierDoses?: { beginDate: string; syncedAt: string };
}

/** Work that no plan asked for, as its event was queued. */
export type UnplannedTask = RecordedEvent<'unplanned_task_completed'>;

export interface TasksState {
  tasksByCareRecipient: Record<string, RecipientTasks>;
  unplannedTasksByCareRecipient: Record<string, { tasks: UnplannedTask[] }>;
  /** Who else gave a dose that the phone holds and the carer gave, as far as she knows: each by its `giverKey`. */
  knownGivers: string[];
}
