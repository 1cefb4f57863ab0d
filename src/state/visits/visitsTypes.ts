import type { ScheduledVisit } from '@/domain/scheduledVisits';
import type { Download } from '../download';
import type { QueuedEvent } from '../eventSender/eventSenderTypes';
import type { Arrival } from '../visit/visitTypes';

export interface DayOfVisits extends Download {
  /** As the service lists them. */
  visits: ScheduledVisit[];
}

/** A visit that the carer has opened, and what she knows of its plan. */
export interface OpenedVisit {
  visitId: string;
  careGiverId: string;
  /** ISO 8601. */
  openedAt: string;
  /** Whom she knows to share it. */
  knownCarers: readonly string[];
  /** She knows that the office has taken it from her. */
  isLossKnown?: boolean;
}

export interface VisitsState {
  /** The day that the carer looks at, as an ISO date. */
  selectedDate?: string;
  selectedWeek?: { start: string; end: string };
  /** By ISO date, in the order in which the days were first asked for. */
  visitsPerDay: Record<string, DayOfVisits>;
  /** Starts and ends that the service accepted a moment ago. */
  acceptedTimes?: { event: QueuedEvent; acceptedAt: string }[];
  /** Of the last day: the service's answers may name them for a while. */
  arrivalsTakenBack?: Arrival[];
  /** Of the last days. */
  openedVisits?: OpenedVisit[];
}
