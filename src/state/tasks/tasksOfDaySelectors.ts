import { weakMapMemoize } from 'reselect';
import { getDecidingRecord } from '@/domain/decidingRecord';
import { EventType } from '@/domain/eventTypes';
import { isAsNeeded, wasGiven } from '@/domain/medication';
import {
  getBlisterPackCount,
  getMedicationTimeSlotWithSplitNight,
  groupBySlotAndHour,
  type MedicationsBySlot,
  toMedicationsWithSplitNightSlot,
} from '@/domain/medicationTimeSlots';
import {
  findTooEarly,
  getAdministeredScheduleHistory,
  getLookBack,
  getRecords,
  isSameProduct,
  isSameSubstance,
  type RecordedDose,
} from '@/domain/recentDoses';
import type { MedicationTaskInstance, RegularTaskInstance, TaskInstance } from '@/domain/taskInstances';
import { isMedicationTaskInstance, type TimeSlot } from '@/domain/tasks';
import { fromISOSetZone, getToday } from '@/i18n/times/dates';
import { compareEventsByTimestampDesc, instant } from '@/i18n/times/agencyTimes';
import { reportOnce } from '@/services/vendors/reportOnce';
import { traceSelector } from '@/services/vendors/tracing';
import { withoutRepeats } from '@/utils/withoutRepeats';
import { getAllRecipients, getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { createDeepEqualSelector } from '../createDeepEqualSelector';
import type { RootState } from '../rootState';
import { getRecipientZone } from './tasksSelectors';

/** The tasks of one of a client's days, of the present one unless another is named. */
function getTasksOfDay(
  state: RootState,
  recipientId: string,
  taskInstances: readonly TaskInstance[],
  day = getToday(getRecipientZone(state, recipientId)),
) {
  if (!getRecipientById(state, recipientId)) {
    const knownRecipients = getAllRecipients(state).length;
    reportOnce('Could not select care recipient for tasks', { recipientId, knownRecipients });
    return noTasks;
  }
  return tasksBetween(taskInstances, day.toMillis(), day.plus({ days: 1 }).toMillis());
}

const noTasks: readonly TaskInstance[] = [];

// The day is an argument: when the phone lies idle over midnight, nothing in the store changes.
const tasksBetween = weakMapMemoize((tasks: readonly TaskInstance[], begin: number, end: number) =>
  tasks.filter(({ timestamp }) => begin <= instant(timestamp) && instant(timestamp) < end),
);

const groupRegularTasks = weakMapMemoize((tasks: readonly TaskInstance[]) => {
  const grouping: Partial<Record<TimeSlot, RegularTaskInstance[]>> = {};
  for (const task of tasks) if (task.task_type === 'regular') (grouping[task.time_slot] ??= []).push(task);
  return grouping;
});

export const getRecipientRegularTasksGroupedBySession = traceSelector(
  'getRecipientRegularTasksGroupedBySession',
  (...args: Parameters<typeof getTasksOfDay>) => groupRegularTasks(getTasksOfDay(...args)),
);

/**
 * A medicine that is taken as needed has one instance at midnight, which stands for it all day, and one for each dose
 * given. The first is kept and tells of every dose.
 */
export function mergeSameMedicationSchedulePrnTasks(
  instances: readonly MedicationTaskInstance[],
  { timezone = 'local' }: { timezone?: string },
): MedicationTaskInstance[] {
  const asNeeded = instances.filter(isAsNeeded);
  const isOfMidnight = ({ timestamp }: MedicationTaskInstance) => {
    const time = fromISOSetZone(timestamp, timezone);
    return time.toMillis() === time.startOf('day').toMillis();
  };
  const scheduleOf = (instance: MedicationTaskInstance) => instance.medication_schedule_id;
  const atMidnight = asNeeded.filter(isOfMidnight);
  const known = new Set(atMidnight.map(scheduleOf));
  // Of a client who has moved to another time zone the day was planned by the old one's clock.
  const elsewhere = asNeeded.filter(
    (instance) => !instance.events.length && !known.has(scheduleOf(instance)),
  );
  const ofDay = [...atMidnight, ...new Map(elsewhere.map((one) => [scheduleOf(one), one])).values()];
  return [
    ...instances.filter((instance) => !isAsNeeded(instance)),
    ...ofDay.map((instance) => {
      const { medication_schedule_id: schedule } = instance;
      const doses = asNeeded.filter(({ medication_schedule_id }) => medication_schedule_id === schedule);
      return { ...instance, events: withoutRepeats(doses.flatMap(({ events }) => events)) };
    }),
  ];
}

export type MedicationsByType = Partial<Record<'PRN' | 'SCHEDULED', MedicationsBySlot>>;

const groupMedication = weakMapMemoize((tasks: readonly TaskInstance[], timezone?: string) => {
  const merged = mergeSameMedicationSchedulePrnTasks(tasks.filter(isMedicationTaskInstance), { timezone });
  const group = (type: keyof MedicationsByType, instances: MedicationTaskInstance[]): MedicationsByType =>
    instances.length ? { [type]: groupBySlotAndHour(instances, ({ time_slot }) => time_slot) } : {};
  return {
    ...group('PRN', merged.filter(isAsNeeded)),
    ...group(
      'SCHEDULED',
      merged.filter((instance) => !isAsNeeded(instance)),
    ),
  };
});

export const getRecipientMedicationTasksGroupedBySession = traceSelector(
  'getRecipientMedicationTasksGroupedBySession',
  (...args: Parameters<typeof getTasksOfDay>): MedicationsByType =>
    groupMedication(getTasksOfDay(...args), getRecipientZone(args[0], args[1])),
);

const splitNight = weakMapMemoize(toMedicationsWithSplitNightSlot);
const dayOf = weakMapMemoize(({ timestamp }: MedicationTaskInstance, timezone = 'local') =>
  fromISOSetZone(timestamp, timezone).startOf('day'),
);

const groupByNumber = createDeepEqualSelector(
  [
    (numbers: readonly number[]) => numbers,
    (_: readonly number[], blisterInstances: readonly MedicationTaskInstance[]) => blisterInstances,
  ],
  (numbers, blisterInstances) => {
    const packs: Partial<Record<number, MedicationTaskInstance[]>> = {};
    blisterInstances.forEach((instance, index) => (packs[numbers[index] ?? 0] ??= []).push(instance));
    return packs;
  },
);

/** Blister doses by the number that their pack has on its own day, also after midnight. */
export const groupBlisterPackByDose = traceSelector(
  'groupBlisterPackByDose',
  (
    state: RootState,
    recipientId: string,
    blisterInstances: readonly MedicationTaskInstance[],
    taskInstances: readonly TaskInstance[],
  ) => {
    const zone = getRecipientZone(state, recipientId);
    const numberOf = (instance: MedicationTaskInstance) => {
      const day = dayOf(instance, zone);
      const grouping = getRecipientMedicationTasksGroupedBySession(state, recipientId, taskInstances, day);
      return getBlisterPackCount(
        splitNight(grouping.SCHEDULED ?? noMedication),
        getMedicationTimeSlotWithSplitNight(instance),
      );
    };
    return groupByNumber(blisterInstances.map(numberOf), blisterInstances);
  },
);
const noMedication: MedicationsBySlot = {};

/**
 * What was recorded lately about a medicine, by whichever prescription, the latest first: of what is given as needed all,
 * else the last time that it was given, and what was recorded since.
 */
export const getMedicationScheduleHistory = traceSelector(
  'getMedicationScheduleHistory',
  (medicine: MedicationTaskInstance, taskInstances: readonly TaskInstance[]): RecordedDose[] => {
    const since = Date.now() - getLookBack(medicine);
    const records = taskInstances
      .filter(isMedicationTaskInstance)
      .filter((dose) => isSameSubstance(dose, medicine))
      .flatMap(getRecords)
      .filter(({ timestamp }) => instant(timestamp) > since);
    const latestFirst = withoutRepeats(records).sort(compareEventsByTimestampDesc);
    const last = isAsNeeded(medicine) ? -1 : latestFirst.findIndex(wasGiven);
    return last < 0 ? latestFirst : latestFirst.slice(0, last + 1);
  },
);

/** Whoever tapped the wrong medicine has corrected it: nobody waits for pain relief after a dose that was never given. */
const wasSlip = ({ prescribed, caregiver_id }: RecordedDose) =>
  !isAsNeeded(prescribed) &&
  getDecidingRecord(prescribed.events.filter((event) => event.caregiver_id === caregiver_id))?.event_type ===
    EventType.regular_medication_not_taken;

/** Whether a medicine that is given as needed has to wait, after the same product by whichever prescription. */
export function findWhetherTooEarly(
  medicine: MedicationTaskInstance,
  taskInstances: readonly TaskInstance[],
) {
  if (!isAsNeeded(medicine)) return undefined;
  const history = getMedicationScheduleHistory(medicine, taskInstances);
  const given = getAdministeredScheduleHistory(history).filter(
    (record) => isSameProduct(record.prescribed, medicine) && !wasSlip(record),
  );
  return findTooEarly(medicine, given);
}
