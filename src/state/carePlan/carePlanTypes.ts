import type { CarePlanRecord } from '@/domain/carePlan';
import type { Download } from '../download';

export interface CarePlanEntry extends Download {
  /** The last one that was downloaded. */
  carePlan: CarePlanRecord | null;
}

/** By client. */
export type CarePlanState = Partial<Record<string, CarePlanEntry>>;
