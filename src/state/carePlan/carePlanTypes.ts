import type { CarePlanRecord } from '@/domain/carePlan';

export interface CarePlanEntry {
  loading: boolean;
  /** The last download failed, or was not made for want of a connection. */
  error: boolean;
  /** The last one that was downloaded. */
  carePlan: CarePlanRecord | null;
  lastSyncAt: string | null;
}

/** By client. */
export type CarePlanState = Partial<Record<string, CarePlanEntry>>;
