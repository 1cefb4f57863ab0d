import { createSelector } from 'reselect';
import { isRecordedInVisit } from '@/domain/asNeededDoses';
import { isRecorded } from '@/domain/decidingRecord';
import { isAsNeeded } from '@/domain/medication';
import {
  isCareTaskRecorded,
  isOrvaneVisit,
  isVisitCareTask,
  isVisitMedicationTask,
} from '@/domain/scheduledVisits';
import type { MedicationTaskInstance, TaskInstance } from '@/domain/taskInstances';
import { instant } from '@/i18n/times/agencyTimes';
import { reportOnce } from '@/services/vendors/reportOnce';
import { traceSelector } from '@/services/vendors/tracing';
import { msPerMinute } from '@/utils/timeUnits';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import type { RootState } from '../rootState';
import { getRecipientMedicationTasksGroupedBySession } from '../tasks/tasksOfDaySelectors';
import { getRecipientTasks, getRecipientZone } from '../tasks/tasksSelectors';
import { getMedicationObservations, getOngoingVisitId, getOngoingVisitOf } from '../visit/visitSelectors';
import { getAcceptableTimes, visitMatchesAdministrationTime } from './doseTimes';
import { orvaneVisitToVisitPlan } from './visitPlan';
import { getLinkedOrvaneVisit, getScheduledVisit, isVisitPlanningEnabled } from './visitsSelectors';

type PlanArguments = [
  state: RootState,
  careRecipientId: string,
  visitId: string | null | undefined,
  /** The client's, as they stand with what waits to be sent. */
  tasks: readonly TaskInstance[],
];

/** What is to be done in the visit: its own tasks, or those of the own visit to which it is linked. */
export const getVisitPlan = traceSelector(
  'getVisitPlan',
  createSelector(
    [
      (...[state, careRecipientId, visitId]: PlanArguments) => {
        const visit = getScheduledVisit(state, visitId);
        if (!visit || !isVisitPlanningEnabled(state, careRecipientId)) return undefined;
        return isOrvaneVisit(visit) ? visit : getLinkedOrvaneVisit(state, visitId);
      },
      (...[, , , tasks]: PlanArguments) => tasks,
    ],
    (visit, tasks) =>
      visit && orvaneVisitToVisitPlan(visit, new Map(tasks.map((instance) => [instance.id, instance]))),
  ),
);

/** That of the client's visit in progress. */
export const getPlanInProgress = (state: RootState, careRecipientId: string) =>
  getVisitPlan(
    state,
    careRecipientId,
    getOngoingVisitOf(state, careRecipientId)?.visitPlanId,
    getRecipientTasks(state, careRecipientId),
  );

/** Answers about the tasks of a plan; true where nothing is planned. */
const holdsForPlan = (
  name: string,
  isTrue: (plan: NonNullable<ReturnType<typeof getVisitPlan>>, state: RootState) => boolean,
) =>
  traceSelector(name, (...args: PlanArguments): boolean => {
    const plan = getVisitPlan(...args);
    return !plan || isTrue(plan, args[0]);
  });

export const areVisitMedicationsRecorded = holdsForPlan('areVisitMedicationsRecorded', ({ tasks }, state) =>
  tasks
    .filter(isVisitMedicationTask)
    .every(({ task_instance }) => isRecordedInVisit(task_instance, getOngoingVisitId(state))),
);

export const doEssentialTasksHaveOutcomes = holdsForPlan('doEssentialTasksHaveOutcomes', ({ tasks }) =>
  tasks
    .filter(isVisitCareTask)
    .every((task) => task.task_instance.importance !== 'essential' || isCareTaskRecorded(task)),
);

export const doAllTasksHaveOutcomes = holdsForPlan('doAllTasksHaveOutcomes', ({ tasks }) =>
  tasks.filter(isVisitCareTask).every(isCareTaskRecorded),
);

/** Whether a dose of the plan is due outside the time of the visit. */
export const visitHasDoseTimeDiscrepancy = traceSelector(
  'visitHasDoseTimeDiscrepancy',
  createSelector(
    [
      getVisitPlan,
      (...[state, , visitId]: PlanArguments) => getScheduledVisit(state, visitId),
      (...[state, careRecipientId]: PlanArguments) => getRecipientById(state, careRecipientId)?.timezone,
    ],
    (plan, visit, timezone) => {
      if (!plan || !visit || !timezone) return false;
      return plan.tasks.filter(isVisitMedicationTask).some(({ task_instance: dose }) => {
        try {
          return !visitMatchesAdministrationTime(timezone, dose, visit);
        } catch (error) {
          // An odd record must not keep the carer from starting the visit.
          const extras = { task_instance_id: dose.id, reason: String(error) };
          reportOnce('The time of a dose can not be read', extras);
          return false;
        }
      });
    },
  ),
);

const msPerHour = 60 * msPerMinute;

/** Whoever comes a little before or after that time is not asked. */
const isAbout = (start: number, end: number) =>
  start - msPerHour <= Date.now() && Date.now() <= end + 2 * msPerHour;

/**
 * Whether the carer is to be asked if it is this dose that is given now: that of tomorrow morning looks like the one of this
 * evening. Nobody is asked about the tablets of the night that the office has planned for the visit at half past six.
 */
export function isDoseOfOtherTime(state: RootState, dose: MedicationTaskInstance): boolean {
  const { care_recipient_id: recipientId, timing_type } = dose;
  // Whoever records it once more has been told of its record.
  if (isAsNeeded(dose) || isRecorded(dose)) return false;
  const times = getAcceptableTimes(dose, getRecipientZone(state, recipientId));
  if (!times) return false;
  // An exact time has its hours before already.
  if (isAbout(times.start + (timing_type === 'EXACT_TIME' ? msPerHour : 0), times.end)) return false;
  const plan = getPlanInProgress(state, recipientId);
  const visit = getScheduledVisit(state, plan?.id);
  if (!visit || !plan?.tasks.some(({ task_instance }) => task_instance.id === dose.id)) return true;
  // A visit of a whole day has the doses of all its parts.
  const [end, lastHours] = [instant(visit.end_at), instant(visit.end_at) - 4 * msPerHour];
  const isLong = instant(visit.start_at) < lastHours;
  return (isLong && times.end < end) || !isAbout(isLong ? lastHours : instant(visit.start_at), end);
}

/** Whether anything of the visit still waits to be done. */
export const shouldCarerCheckActivities = traceSelector(
  'shouldCarerCheckActivities',
  (...args: PlanArguments): boolean => {
    const [state] = args;
    const plan = getVisitPlan(...args);
    if (!plan) return true;
    const isCareDone = plan.tasks.filter(isVisitCareTask).every(({ completed_at }) => !!completed_at);
    const isMedicationDone = plan.tasks.some(isVisitMedicationTask)
      ? areVisitMedicationsRecorded(...args)
      : getMedicationObservations(state).length > 0;
    return !isCareDone || !isMedicationDone;
  },
);

/** Whether everything has an outcome, "not done" included. Of tasks that are not on the phone nobody knows. */
export const isPlanRecorded = traceSelector(
  'isPlanRecorded',
  (...args: PlanArguments): boolean =>
    getVisitPlan(...args)?.missingTasks.length === 0 &&
    doAllTasksHaveOutcomes(...args) &&
    areVisitMedicationsRecorded(...args),
);

/** How many doses are planned for the client today; those taken as needed don't count. */
export const getMedicationTaskCount = traceSelector(
  'getMedicationTaskCount',
  (state: RootState, careRecipientId: string, tasks: readonly TaskInstance[]): number => {
    const { SCHEDULED = {} } = getRecipientMedicationTasksGroupedBySession(state, careRecipientId, tasks);
    return Object.values(SCHEDULED).flatMap((hours) => Object.values(hours).flat()).length;
  },
);
