import { createContext, useContext } from 'react';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { plannedTimeOf } from '@/i18n/texts/plannedTimes';
import AnalyticsService from '@/services/vendors/analytics';
import { useMedicationTracking } from '../useMedicationTracking';

/** What is being recorded: one medicine, or all of a pack. */
export interface Dose {
  /** Or the pack's name, as the carer knows it from the lists. */
  medicine: string;
  medications: readonly MedicationTaskInstance[];
}

export const DoseContext = createContext<Dose>({ medicine: '', medications: [] });

/** For the screens of a record. */
export function useDose() {
  const { medicine, medications } = useContext(DoseContext);
  /** With the time for which it is planned. */
  const name = [medicine, plannedTimeOf(medications[0])].filter(Boolean).join(', ');
  const about = useMedicationTracking(medications);
  const track = (event: string, fields?: Record<string, unknown>) =>
    void AnalyticsService.track(`${event} - Medication Management`, { ...about, ...fields });
  return { medicine, name, medications, about, track };
}
