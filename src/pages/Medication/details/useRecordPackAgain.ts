import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { nameDoses } from '@/modules/Medication/openDetails';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { useRecordAgain } from './useRecordAgain';

type Doses = readonly MedicationTaskInstance[];

/** A slip mostly concerns one medicine of a pack: the others keep their record. */
export function useRecordPackAgain(pack: Doses, count: number) {
  const recordAgain = useRecordAgain(pack);
  return (doses: Doses) =>
    void recordAgain(
      doses,
      () =>
        void NavigationService.navigate(MainStackScreen.RECORD_BLISTER_PACK_DOSE, {
          ...nameDoses(doses),
          count,
        }),
    );
}
