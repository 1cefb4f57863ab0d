import { useSelector } from 'react-redux';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { getOngoingVisitId } from '@/state/visit/visitSelectors';

/**
 * What product analytics hears of a dose, or of the first one of a pack, with every event. Which medicines a client takes
 * is none of its business.
 */
export const useMedicationTracking = ([first]: readonly MedicationTaskInstance[]) => ({
  medication_schedule_id: first?.medication_schedule_id,
  care_recipient_id: first?.care_recipient_id,
  visit_id: useSelector(getOngoingVisitId),
});
