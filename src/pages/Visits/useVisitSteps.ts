/*
 * Works out from the store which steps a visit has and how far each has come. Every step has a
 * test for being offered and a reader for its status; those that aren't offered are left out of
 * the list. The order of the list matters, because the next step is the first open one in it.
 * Check-in and check-out come from the visit itself and frame the others.
 */
import { useSelector } from 'react-redux';
import { EventType } from '@/domain/eventTypes';
import type { RootState } from '@/state/rootState';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';
import { getTasksOfVisitDays } from '@/state/visit/daysOfVisit';
import * as news2 from '@/state/visit/news2Selectors';
import * as sbard from '@/state/visit/sbardSelectors';
import {
  getMedicationObservations,
  getWellbeingObservations,
  isNews2Only,
} from '@/state/visit/visitSelectors';
import { hasMedication, hasReport, hasTasks } from '@/state/visit/visitStepsSelectors';
import type { OngoingVisit } from '@/state/visit/visitTypes';
import {
  getMedicationTaskCount,
  isPlanRecorded,
  shouldCarerCheckActivities,
} from '@/state/visits/visitPlanSelectors';
import { isVisitPlanningEnabled } from '@/state/visits/visitsSelectors';

type StepName = 'check in' | 'tasks' | 'medication' | 'care log' | 'news2' | 'sbard' | 'check out';

/** Idle: there is nothing that must be done. */
type StepStatus = 'open' | 'done' | 'idle';

export interface VisitStep {
  name: StepName;
  status: StepStatus;
}

/**
 * Being done outweighs the rest; `otherwise` counts only while it is not.
 */
const doneOr = (otherwise: StepStatus, isDone: boolean): StepStatus => (isDone ? 'done' : otherwise);

function tasksStatus(state: RootState, { careRecipientId, visitPlanId }: OngoingVisit): StepStatus {
  const tasks = getRecipientTasks(state, careRecipientId);
  // With visit planning and a plan, the plan's own selectors decide; otherwise the tasks of the
  // visit's days do.
  if (isVisitPlanningEnabled(state, careRecipientId) && visitPlanId) {
    const plan = [state, careRecipientId, visitPlanId, tasks] as const;
    return doneOr(isPlanRecorded(...plan) ? 'idle' : 'open', !shouldCarerCheckActivities(...plan));
  }
  const ofVisit = getTasksOfVisitDays(state, careRecipientId);
  // An outcome is enough to be recorded, but only `completed_at` makes a task done. One task
  // completed and one with just an outcome give idle; one with neither gives open.
  const isRecorded = ofVisit.every(({ outcome, completed_at }) => outcome || completed_at);
  // `every` is true for an empty list, so the length is asked too: no tasks means idle, not done.
  const isDone = ofVisit.length > 0 && ofVisit.every(({ completed_at }) => completed_at);
  return doneOr(isRecorded ? 'idle' : 'open', isDone);
}

/**
 * One observation makes the step done, however many tasks are counted; without any, it is open
 * only if there are tasks.
 */
function medicationStatus(state: RootState, { careRecipientId }: OngoingVisit): StepStatus {
  const count = getMedicationTaskCount(state, careRecipientId, getRecipientTasks(state, careRecipientId));
  return doneOr(count ? 'open' : 'idle', getMedicationObservations(state).length > 0);
}

/**
 * A raised concern alone leaves the care log open; any other wellbeing observation closes it.
 */
const careLogStatus = (state: RootState): StepStatus =>
  doneOr(
    'open',
    getWellbeingObservations(state).some(({ event_type }) => event_type !== EventType.concern_raised),
  );

/**
 * Idle until the score asks for help, so it doesn't hold up the way to the check-out before that.
 */
const sbardStatus = (state: RootState) =>
  doneOr(news2.doesScoreAskForHelp(state) ? 'open' : 'idle', sbard.isPartialOrCompleted(state));

const recordsScoreOnly = (state: RootState, { careRecipientId }: OngoingVisit) =>
  isNews2Only(state, careRecipientId);

/** From check-in to check-out, as they show, and how far the carer has come with each. */
export function useVisitSteps(visit: OngoingVisit | null, usesVisitCheckIn: boolean): VisitStep[] {
  // A hook in a helper: the calls below must stay unconditional and in the same order on each
  // render, also without a visit.
  const useStep = (
    name: StepName,
    isOffered: (state: RootState, visit: OngoingVisit) => boolean,
    read: (state: RootState, visit: OngoingVisit) => StepStatus,
  ) => {
    // Selects a plain string, so that the page is drawn again only when the status changes; a new
    // object here would differ after every action.
    const status = useSelector((state: RootState) =>
      visit && isOffered(state, visit) ? read(state, visit) : undefined,
    );
    return status ? [{ name, status }] : [];
  };
  // Doesn't ask for a visit: with check-in in use, both steps show as open even while `visit` is
  // null.
  const presence = (name: StepName, record: OngoingVisit['checkIn']): VisitStep[] =>
    usesVisitCheckIn ? [{ name, status: doneOr('open', !!record?.is_complete) }] : [];
  return [
    ...presence('check in', visit?.checkIn),
    ...useStep('tasks', hasTasks, tasksStatus),
    ...useStep('medication', hasMedication, medicationStatus),
    ...useStep('care log', hasReport, careLogStatus),
    ...useStep('news2', recordsScoreOnly, (state) => doneOr('open', news2.isPartialOrCompleted(state))),
    ...useStep('sbard', recordsScoreOnly, sbardStatus),
    ...presence('check out', visit?.checkOut),
  ];
}

/** The one thing to do now; after the check-out that is to submit the report. */
export const nextStepOf = (steps: readonly VisitStep[]): StepName | undefined =>
  steps.some(({ name, status }) => name === 'check out' && status === 'done')
    ? undefined
    : steps.find(({ status }) => status === 'open')?.name;
