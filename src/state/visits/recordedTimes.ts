import { EventType } from '@/domain/eventTypes';
import type { ScheduledVisit, VisitCaregiver } from '@/domain/scheduledVisits';
import { instant } from '@/i18n/times/agencyTimes';
import { checkedInToWrongVisit, type QueuedEvent, visitOf } from '../eventSender/eventSenderTypes';

/** Where nobody checks in, a visit begins and ends with its report. */
const recordedTimes: Partial<Record<string, ('actual_start_at' | 'actual_end_at')[]>> = {
  [EventType.check_in]: ['actual_start_at'],
  [EventType.visit_completed]: ['actual_start_at', 'actual_end_at'],
};

const takesArrivalBack = (event: QueuedEvent): boolean =>
  event.event_type === EventType.event_rejected && event.reason === checkedInToWrongVisit;

export const tellsTime = (event: QueuedEvent): boolean =>
  event.event_type in recordedTimes || takesArrivalBack(event);

/** The first time that is known holds. */
function withTime(carer: VisitCaregiver, event: QueuedEvent): VisitCaregiver {
  const { actual_start_at, actual_end_at } = carer;
  if (takesArrivalBack(event))
    return !actual_end_at && instant(actual_start_at) <= instant(event.timestamp)
      ? { ...carer, actual_start_at: null }
      : carer;
  const unknown = (recordedTimes[event.event_type] ?? []).filter((field) => !carer[field]);
  const times = Object.fromEntries(unknown.map((field) => [field, event.timestamp]));
  return unknown.length ? { ...carer, ...times } : carer;
}

/** The visit with the starts and ends that were recorded in it. Whom the office has taken off it since was there all the same. */
export const withRecordedTimes = (visit: ScheduledVisit, events: readonly QueuedEvent[]): ScheduledVisit =>
  events.reduce((known, event) => {
    const [visitId, carerId] = [visitOf(event), event.caregiver_id];
    const isMeant = visit.id === visitId || visit.linked_orvane_visit_id === visitId;
    if (!visitId || !carerId || !isMeant) return known;
    const { caregivers = [] } = known;
    const own = caregivers.find(({ user }) => user?.id === carerId);
    const before = own ?? { user: { id: carerId } };
    const told = withTime(before, event);
    if (told === before) return known;
    return {
      ...known,
      caregivers: own ? caregivers.map((carer) => (carer === own ? told : carer)) : [...caregivers, told],
    };
  }, visit);
