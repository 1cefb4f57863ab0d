/*
 * Picks the page that a dose or a blister pack opens on, depending on whether anything in it is
 * still to be recorded.
 */
import { isAsNeeded } from '@/domain/medication';
import { getOpenDoses } from '@/domain/blisterPacks';
import { isRecorded } from '@/domain/decidingRecord';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { MainStackScreen } from '@/navigation/routes';

/** An as-needed medicine can always be given once more. */
export function getDetailsScreenForScheduledMedication(
  instance: MedicationTaskInstance,
  canViewBodyMaps: boolean,
) {
  if (!isAsNeeded(instance) && isRecorded(instance)) return MainStackScreen.TAKEN_MEDICATION_DETAILS;
  // A missing and an empty list of body sites both lead to the plain page.
  return canViewBodyMaps && instance.body_sites?.length
    ? MainStackScreen.BODY_MAP_MEDICATION_DETAILS
    : MainStackScreen.MEDICATION_DETAILS;
}

/**
 * An empty pack has no open doses either, so without the test of its length it would count as
 * taken.
 */
export const getDetailsScreenForBlisterPack = (medications: readonly MedicationTaskInstance[]) =>
  medications.length && !getOpenDoses(medications).length
    ? MainStackScreen.TAKEN_BLISTER_PACK_DETAILS
    : MainStackScreen.BLISTER_PACK_DETAILS;
