import type { RotaVisit } from '@/domain/rotas';
import type { Download } from '../download';

/** Coming visits, as last downloaded. */
export interface CareRecipientRota extends Download {
  visits: RotaVisit[];
}

/** By client. */
export type CareRecipientRotaState = Partial<Record<string, CareRecipientRota>>;
