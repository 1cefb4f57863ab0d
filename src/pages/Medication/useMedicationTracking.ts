import { useSelector } from 'react-redux';
import { MedicationScheduleType } from '@/domain/medication';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { getOngoingVisitId } from '@/state/visit/visitSelectors';

/** A pack goes by its kind, as its medicines have no common name. */
const getMedicationTrackingData = ([first]: readonly MedicationTaskInstance[]) => ({
  medication_name:
    first?.type === MedicationScheduleType.BLISTER
      ? MedicationScheduleType.BLISTER
      : first?.product.full_name,
  care_recipient_id: first?.care_recipient_id,
});

/** What product analytics hears of a dose or a pack with every event. */
export const useMedicationTracking = (medications: readonly MedicationTaskInstance[]) => ({
  ...getMedicationTrackingData(medications),
  visit_id: useSelector(getOngoingVisitId),
});
