import { createContext, useContext } from 'react';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import AnalyticsService from '@/services/vendors/analytics';
import { useMedicationTracking } from '../useMedicationTracking';

/** What is being recorded: one medicine, or all of a pack. */
export interface Dose {
  /** As the carer knows it from the lists. */
  name: string;
  medications: readonly MedicationTaskInstance[];
}

export const DoseContext = createContext<Dose>({ name: '', medications: [] });

/** For the screens of a record. */
export function useDose() {
  const { name, medications } = useContext(DoseContext);
  const about = useMedicationTracking(medications);
  const track = (event: string, fields?: Record<string, unknown>) =>
    void AnalyticsService.track(`${event} - Medication Management`, { ...about, ...fields });
  return { name, medications, about, track };
}
