/*
 * Picks the card that fits an envelope's type and wires up its press. Medications and blister
 * packs open through the functions of openDetails, care tasks and unplanned tasks through the ref
 * of a sheet that is handed in. TaskList spreads the envelope into props, so memo compares its
 * fields one by one: a new envelope with the same contents draws nothing.
 */
import { memo, type RefObject } from 'react';
import type { PlannedCareTask } from '@/domain/scheduledVisits';
import { BlisterPackCardWithAmendmentDetails } from '@/modules/Medication/BlisterPackCardWithAmendmentDetails';
import { MedicationCardWithAmendmentDetails } from '@/modules/Medication/MedicationCardWithAmendmentDetails';
import { openBlisterPack, openMedication } from '@/modules/Medication/openDetails';
import type { UnplannedTask } from '@/state/tasks/tasksTypes';
import type { ItemSheetHandle } from '@/ui/popups/ItemSheet';
import { CareTaskCard } from './CareTaskCard';
import type { TaskEnvelope } from './taskEnvelopes';
import { UnplannedTaskCard } from './UnplannedTaskCard';

interface Settings {
  canViewBodyMaps: boolean;
  isEssentialTasksEnabled: boolean;
  /**
   * A ref stays the same object when the sheet behind it mounts, so handing it down doesn't upset
   * the comparison of memo.
   */
  bottomSheetRef: RefObject<ItemSheetHandle<PlannedCareTask> | null>;
  unplannedTaskModalRef: RefObject<ItemSheetHandle<UnplannedTask> | null>;
}

/** One entry of the list. Drawn anew only when its own task has changed: the list may be long. */
export const TaskEnvelopeListItem = memo(function TaskEnvelopeListItem({
  canViewBodyMaps,
  isEssentialTasksEnabled,
  bottomSheetRef,
  unplannedTaskModalRef,
  ...envelope
}: TaskEnvelope & Settings) {
  // The envelope is gathered again from the remaining props, so type and task stay one union and
  // each case knows what kind of task it holds.
  switch (envelope.type) {
    case 'medication_task':
      return (
        <MedicationCardWithAmendmentDetails
          isAmongTasks
          medication={envelope.task}
          onMedicationSelected={(medication) => openMedication(medication, canViewBodyMaps)}
        />
      );
    case 'blister_task':
      return (
        <BlisterPackCardWithAmendmentDetails
          isAmongTasks
          blisterPackMedications={envelope.task.medications}
          count={envelope.task.blisterPackNumber}
          onBlisterPackSelected={openBlisterPack}
        />
      );
    // The ref is read at the press, not while drawing; with no sheet mounted the press does
    // nothing.
    case 'care_task':
      return (
        <CareTaskCard
          careTask={envelope.task}
          isRepeated={envelope.isRepeated}
          isEssentialTasksEnabled={isEssentialTasksEnabled}
          onPress={() => bottomSheetRef.current?.openWith(envelope.task)}
        />
      );
    case 'unplanned_task':
      return (
        <UnplannedTaskCard
          task={envelope.task}
          onPress={() => unplannedTaskModalRef.current?.openWith(envelope.task)}
        />
      );
  }
});
