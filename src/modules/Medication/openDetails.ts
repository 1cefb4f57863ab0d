/*
 * Opens the details page of a dose or a pack. The full tasks serve to choose the screen, but the
 * route carries the ids alone, so no copy of a dose travels with it.
 */
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { NavigationService } from '@/navigation/navigationService';
import type { NamedDoses } from '@/navigation/routeParams';
import { getDetailsScreenForBlisterPack, getDetailsScreenForScheduledMedication } from './detailsScreens';

/** What a page is told of doses of one client. */
export const nameDoses = (doses: readonly MedicationTaskInstance[]): NamedDoses => ({
  careRecipientId: doses[0]?.care_recipient_id ?? '',
  doseIds: doses.map(({ id }) => id),
});

export const openMedication = (medication: MedicationTaskInstance, canViewBodyMaps: boolean) =>
  void NavigationService.navigate(
    getDetailsScreenForScheduledMedication(medication, canViewBodyMaps),
    nameDoses([medication]),
  );

/**
 * The client is read from the first medicine, so a pack must not mix clients.
 */
export const openBlisterPack = (medications: readonly MedicationTaskInstance[], count: number) =>
  void NavigationService.navigate(getDetailsScreenForBlisterPack(medications), {
    ...nameDoses(medications),
    count,
  });
