import { EventType } from '@/domain/eventTypes';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { withCarer } from '@/domain/visitCarers';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';

/** Where nobody checks in, a visit begins and ends with its report. */
const recordedTimes: Partial<Record<string, ('actual_start_at' | 'actual_end_at')[]>> = {
  [EventType.check_in]: ['actual_start_at'],
  [EventType.visit_completed]: ['actual_start_at', 'actual_end_at'],
};

export const tellsTime = ({ event_type, visit_id }: QueuedEvent): boolean =>
  !!visit_id && event_type in recordedTimes;

function withTime(visit: ScheduledVisit, event: QueuedEvent): ScheduledVisit {
  const { visit_id, caregiver_id, timestamp } = event;
  const isMeant = visit.id === visit_id || visit.linked_orvane_visit_id === visit_id;
  if (!visit_id || !caregiver_id || !isMeant) return visit;
  const own = visit.caregivers?.find(({ user }) => user?.id === caregiver_id);
  const unknown = (recordedTimes[event.event_type] ?? []).filter((field) => !own?.[field]);
  if (!unknown.length) return visit;
  const times = Object.fromEntries(unknown.map((field) => [field, timestamp]));
  const caregivers = withCarer(visit.caregivers, caregiver_id, (carer) => ({ ...carer, ...times }));
  return { ...visit, caregivers };
}

/** The visit with the starts and ends that were recorded in it. The first that is known holds. */
export const withRecordedTimes = (visit: ScheduledVisit, events: readonly QueuedEvent[]): ScheduledVisit =>
  events.reduce(withTime, visit);
