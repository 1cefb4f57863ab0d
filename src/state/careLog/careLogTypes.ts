import type { DateTime } from 'luxon';
import type { CareLogItem } from '@/domain/careLog';

/** Days of the care log; they count only when both are given. */
export interface CareLogDays {
  beginFilterDate?: DateTime;
  endFilterDate?: DateTime;
}

/** Whose reports, and of which days. Without an id they are those of the whole agency. */
export interface CareLogFilters extends CareLogDays {
  recipientId?: string;
  caregiverId?: string;
}

export interface CareLogList {
  /** Latest report first. */
  identifiers: readonly string[];
  loading: boolean;
  /** The last download failed, or was not made for want of a connection. */
  error: boolean;
  /** The last page that has arrived; 0 before the first. */
  page: number;
  /** That page was full: there may be another one. */
  hasMore: boolean;
  lastSyncAt?: DateTime;
  /** Which days the list holds, when it is filtered by them. */
  range?: string;
}

export interface CareLogState {
  /** By id. */
  items: Partial<Record<string, CareLogItem>>;
  /** By `calculateKeyForList`. */
  lists: Partial<Record<string, CareLogList>>;
}
