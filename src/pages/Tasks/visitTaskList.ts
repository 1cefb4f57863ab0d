/*
 * Gathers from the store what a visit's task list shows: the planned tasks, split into to do and
 * done with blister packs grouped by dose, and the unplanned work of the recipient. A page first
 * gets the plan through `getPlan` and hands it to `getPlannedTasks`, which copes with a plan that
 * is not there.
 */
import { MedicationScheduleType } from '@/domain/medication';
import { isVisitMedicationTask, type VisitPlan } from '@/domain/scheduledVisits';
import type { RootState } from '@/state/rootState';
import { groupBlisterPackByDose } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';
import type { UnplannedTask } from '@/state/tasks/tasksTypes';
import { getOngoingVisitId } from '@/state/visit/visitSelectors';
import { getVisitPlan } from '@/state/visits/visitPlanSelectors';
import { createSingleTaskListFromVisitTasksAndBlisterDoses } from './taskEnvelopes';

/**
 * These empty values are shared so that selectors return the same reference when there is nothing
 * to show. They must not be mutated, as every caller gets the same ones.
 */
const nothing = { todo: [], done: [] };
const noPacks = {};
const noTasks: UnplannedTask[] = [];

function getBlisterPacks(state: RootState, { care_recipient_id, tasks }: VisitPlan) {
  // Only medication tasks pass, which narrows the type before the schedule type is read.
  const instances = tasks.filter(isVisitMedicationTask).map(({ task_instance }) => task_instance);
  const blisters = instances.filter(({ type }) => type === MedicationScheduleType.BLISTER);
  // Without blisters the recipient's tasks are not looked up or grouped at all.
  if (!blisters.length) return noPacks;
  return groupBlisterPackByDose(
    state,
    care_recipient_id,
    blisters,
    getRecipientTasks(state, care_recipient_id),
  );
}

/** What the visit's plan holds, as it stands with everything recorded. */
export function getPlannedTasks(state: RootState, plan: VisitPlan | undefined) {
  if (!plan) return nothing;
  return createSingleTaskListFromVisitTasksAndBlisterDoses(
    plan.tasks,
    getBlisterPacks(state, plan),
    getOngoingVisitId(state),
  );
}

/**
 * Arrow selectors like this one add the recipient's tasks themselves, so callers need only the
 * ids.
 */
export const getPlan = (state: RootState, recipientId: string, visitPlanId: string) =>
  getVisitPlan(state, recipientId, visitPlanId, getRecipientTasks(state, recipientId));

/** Work beside the plan belongs to the visit in which it was done, also when that one was never handed in. */
export const getUnplannedTasks = (state: RootState, recipientId: string) =>
  state.tasks.unplannedTasksByCareRecipient[recipientId]?.tasks ?? noTasks;
