import type { ScheduledVisit } from '@/domain/scheduledVisits';
import type { Download } from '../download';

export interface DayOfVisits extends Download {
  /** As the service lists them. */
  visits: ScheduledVisit[];
}

export interface VisitsState {
  /** The day that the carer looks at, as an ISO date. */
  selectedDate?: string;
  selectedWeek?: { start: string; end: string };
  /** By ISO date, in the order in which the days were first asked for. */
  visitsPerDay: Record<string, DayOfVisits>;
}
