import type { DateTime } from 'luxon';
import type { MedicationTaskInstance } from '@/domain/taskInstances';

export interface HistoryFilters {
  recipientId: string;
  beginFilterDate: DateTime;
  endFilterDate: DateTime;
}

/** The day's doses in the order in which the services told of them. */
export interface HistoryDay {
  /** The midnight at which the day began on the agency's clock, in UTC. */
  date: string;
  item: MedicationTaskInstance[];
}

export interface MedicationHistory {
  items: HistoryDay[];
  loading: boolean;
  /** Nothing until a download has succeeded. */
  lastSyncAt?: string;
  /** How many pages hold what is listed. */
  pages: number;
}

/** By client. */
export type MedicationTaskHistoryState = Partial<Record<string, MedicationHistory>>;
