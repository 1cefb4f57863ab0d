import type { Receipt } from '@/services/records/communications';

export interface ReceiptsState {
  /** Not yet taken by the service, the oldest first. Each names its carer and agency, so they outlive a logout. */
  waiting: Receipt[];
}
