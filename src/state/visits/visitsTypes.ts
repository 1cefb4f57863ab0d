import type { ScheduledVisit } from '@/domain/scheduledVisits';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';

export interface DayOfVisits {
  /** As the service lists them. */
  visits: ScheduledVisit[];
  loading: boolean;
  /** When the day was last downloaded; absent until then. */
  lastSyncAt?: string;
}

export interface VisitsState {
  /** The day that the carer looks at, as an ISO date. */
  selectedDate?: string;
  selectedWeek?: { start: string; end: string };
  /** By ISO date, in the order in which the days were first asked for. */
  visitsPerDay: Record<string, DayOfVisits>;
  /** Starts and ends that the service accepted a moment ago. */
  acceptedTimes?: { event: QueuedEvent; acceptedAt: string }[];
}
