import { weakMapMemoize } from 'reselect';
import { isRecordedInVisit } from '@/domain/asNeededDoses';
import { getOpenDoses, isOfSamePack } from '@/domain/blisterPacks';
import { MedicationScheduleType } from '@/domain/medication';
import {
  isCareTaskRecorded,
  isVisitMedicationTask,
  type PlannedCareTask,
  type PlannedVisitTask,
} from '@/domain/scheduledVisits';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { getTime } from '@/i18n/times/agencyTimes';
import type { UnplannedTask } from '@/state/tasks/tasksTypes';

export interface BlisterPackDose {
  medications: readonly MedicationTaskInstance[];
  /** The number that the pack has on its day. */
  blisterPackNumber: number;
}

type Status = 'todo' | 'done';

/** What the list of a visit draws as one card. */
export type TaskEnvelope =
  | { type: 'medication_task'; status: Status; task: MedicationTaskInstance }
  | { type: 'blister_task'; status: Status; task: BlisterPackDose }
  | { type: 'care_task'; status: Status; task: PlannedCareTask; isRepeated: boolean }
  | { type: 'unplanned_task'; status: 'done'; task: UnplannedTask };

const statusOf = (isDone: boolean): Status => (isDone ? 'done' : 'todo');

type Packs = Readonly<Partial<Record<number, readonly MedicationTaskInstance[]>>>;

/** The medicines that are taken together with this one. A long visit has packs of two days with the same number. */
function getDoseOfPack(instance: MedicationTaskInstance, packs: Packs): BlisterPackDose | undefined {
  const pack = Object.entries(packs).find(([, medications]) =>
    medications?.some(({ id }) => id === instance.id),
  );
  if (!pack?.[1]) return undefined;
  const [number, medications] = pack;
  return {
    medications: medications.filter((other) => isOfSamePack(instance, other)),
    blisterPackNumber: Number(number),
  };
}

/** Whether the name and the part of the day leave open which of several tasks this is: "Change position", at night. */
const isRepeatedIn = (tasks: readonly PlannedVisitTask[], { task_instance: task }: PlannedCareTask) =>
  tasks.some(
    (other) =>
      !isVisitMedicationTask(other) &&
      other.task_instance.description === task.description &&
      other.task_instance.time_slot === task.time_slot &&
      other.task_instance.timestamp !== task.timestamp &&
      getTime(other.task_instance.timestamp) !== getTime(task.timestamp),
  );

/** What is left to do in a visit, and what was recorded, each in the order of the plan. */
export const createSingleTaskListFromVisitTasksAndBlisterDoses = weakMapMemoize(
  (visitTasks: readonly PlannedVisitTask[], packs: Packs, visitId: string | null) => {
    const listed = new Set<string>();
    const envelopes = visitTasks.flatMap((task): TaskEnvelope[] => {
      if (!isVisitMedicationTask(task)) {
        const isRepeated = isRepeatedIn(visitTasks, task);
        return [{ type: 'care_task', status: statusOf(isCareTaskRecorded(task)), task, isRepeated }];
      }
      const { task_instance: instance } = task;
      const status = statusOf(isRecordedInVisit(instance, visitId));
      if (instance.type !== MedicationScheduleType.BLISTER)
        return [{ type: 'medication_task', status, task: instance }];
      const dose = listed.has(instance.id) ? undefined : getDoseOfPack(instance, packs);
      dose?.medications.forEach(({ id }) => listed.add(id));
      if (!dose) return [];
      return [{ type: 'blister_task', status: statusOf(!getOpenDoses(dose.medications).length), task: dose }];
    });
    return {
      todo: envelopes.filter(({ status }) => status === 'todo'),
      done: envelopes.filter(({ status }) => status === 'done'),
    };
  },
);

export function getKeyOfEnvelope({ type, task }: TaskEnvelope): string {
  if (type === 'unplanned_task') return task.unplanned_task_instance_id;
  return type === 'blister_task' ? `pack ${task.medications[0]?.id}` : task.id;
}
