import type { RotaVisit } from '@/domain/rotas';

/** Coming visits, as last downloaded. */
export interface CareRecipientRota {
  visits: RotaVisit[];
  loading: boolean;
  error: boolean;
  lastSyncAt?: string;
}

/** By client. */
export type CareRecipientRotaState = Partial<Record<string, CareRecipientRota>>;
