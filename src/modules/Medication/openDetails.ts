import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { NavigationService } from '@/navigation/navigationService';
import { getDetailsScreenForBlisterPack, getDetailsScreenForScheduledMedication } from './detailsScreens';

export const openMedication = (medication: MedicationTaskInstance, canViewBodyMaps: boolean) =>
  void NavigationService.navigate(getDetailsScreenForScheduledMedication(medication, canViewBodyMaps), {
    medication,
  });

export const openBlisterPack = (medications: readonly MedicationTaskInstance[], count: number) =>
  void NavigationService.navigate(getDetailsScreenForBlisterPack(medications), { medications, count });
