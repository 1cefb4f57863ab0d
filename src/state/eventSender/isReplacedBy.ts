import { isRegularTaskEvent } from '@/domain/taskEvents';
import type { QueuedEvent } from './eventSenderTypes';

/** What may be recorded again and again, while only the last word counts: of a task, or of a visit's plan. */
function subjectOf(event: QueuedEvent): string | undefined {
  if ('unplanned_task_instance_id' in event) return event.unplanned_task_instance_id;
  if ('partner_visit_id' in event) return event.partner_visit_id;
  return isRegularTaskEvent(event) && 'task_instance_id' in event ? event.task_instance_id : undefined;
}

/** Whether the later event takes this one back, or says something else in its place. */
export function isReplacedBy(event: QueuedEvent, later: QueuedEvent): boolean {
  if (later.id === event.id) return false;
  if ('rejected_event_id' in later) return later.rejected_event_id === event.id;
  const subject = subjectOf(event);
  return !!subject && subject === subjectOf(later);
}
