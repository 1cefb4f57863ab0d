import { createContext, useContext } from 'react';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import AnalyticsService from '@/services/vendors/analytics';
import { useMedicationTracking } from '../useMedicationTracking';

/** What is being recorded: one medicine, or all of a pack. */
export interface Dose {
  /** Or the pack's name, as the carer knows it from the lists. */
  medicine: string;
  /** With the time for which it is planned. */
  name: string;
  medications: readonly MedicationTaskInstance[];
}

export const DoseContext = createContext<Dose>({ medicine: '', name: '', medications: [] });

/** For the screens of a record. */
export function useDose() {
  const dose = useContext(DoseContext);
  const about = useMedicationTracking(dose.medications);
  const track = (event: string, fields?: Record<string, unknown>) =>
    void AnalyticsService.track(`${event} - Medication Management`, { ...about, ...fields });
  return { ...dose, about, track };
}
