import type { RecordedEvent } from '@/domain/recordedEvents';
import type { TaskEvent } from '@/domain/taskEvents';
import type { TaskInstance } from '@/domain/taskInstances';

/** A client's tasks as the phone holds them, in order of arrival. */
export interface RecipientTasks {
  tasks: TaskInstance[];
  /** A download for this client is running, or the last one failed. */
  loading?: boolean;
  error?: boolean;
  lastSyncAt?: string;
}

/** Work that no plan asked for, as its event was queued. */
export type UnplannedTask = RecordedEvent<'unplanned_task_completed'>;

/** A record that the services took in a while ago. */
export interface AcceptedEvent {
  /** That of the event. */
  id: string;
  acceptedAt: string;
  event: TaskEvent;
}

export interface TasksState {
  tasksByCareRecipient: Record<string, RecipientTasks>;
  unplannedTasksByCareRecipient: Record<string, { tasks: UnplannedTask[] }>;
  /** The latest: a download that was under way meanwhile does not know them. */
  acceptedEvents: AcceptedEvent[];
}
