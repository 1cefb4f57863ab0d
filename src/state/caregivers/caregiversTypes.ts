import type { Named } from '@/domain/personNames';
import type { Download } from '../download';

/** A carer or manager of the agency, as far as the phone keeps them. */
export interface CaregiverSummary extends Named {
  id: string;
  image_url?: string | null;
  role?: string;
}

export interface CaregiversState extends Download {
  caregivers: CaregiverSummary[];
}
