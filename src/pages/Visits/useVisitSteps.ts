import { useSelector } from 'react-redux';
import { EventType } from '@/domain/eventTypes';
import { RecipientPermissionTemplate } from '@/domain/permissions';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';
import { isRecipientPaperCareLogOnly } from '@/state/careRecipientSettings/careRecipientSettingsSelectors';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import type { RootState } from '@/state/rootState';
import { getRecipientRegularTasksGroupedBySession } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';
import * as news2 from '@/state/visit/news2Selectors';
import * as sbard from '@/state/visit/sbardSelectors';
import {
  getMedicationObservations,
  getWellbeingObservations,
  isNews2Only,
} from '@/state/visit/visitSelectors';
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

const doneOr = (otherwise: StepStatus, isDone: boolean): StepStatus => (isDone ? 'done' : otherwise);

function tasksStatus(state: RootState, { careRecipientId, visitPlanId }: OngoingVisit): StepStatus {
  const tasks = getRecipientTasks(state, careRecipientId);
  if (isVisitPlanningEnabled(state, careRecipientId) && visitPlanId) {
    const plan = [state, careRecipientId, visitPlanId, tasks] as const;
    return doneOr(isPlanRecorded(...plan) ? 'idle' : 'open', !shouldCarerCheckActivities(...plan));
  }
  const sessions = getRecipientRegularTasksGroupedBySession(state, careRecipientId, tasks);
  const ofToday = Object.values(sessions).flat();
  const isRecorded = ofToday.every(({ outcome, completed_at }) => outcome || completed_at);
  const isDone = ofToday.length > 0 && ofToday.every(({ completed_at }) => completed_at);
  return doneOr(isRecorded ? 'idle' : 'open', isDone);
}

function medicationStatus(state: RootState, { careRecipientId }: OngoingVisit): StepStatus {
  const count = getMedicationTaskCount(state, careRecipientId, getRecipientTasks(state, careRecipientId));
  return doneOr(count ? 'open' : 'idle', getMedicationObservations(state).length > 0);
}

const careLogStatus = (state: RootState): StepStatus =>
  doneOr(
    'open',
    getWellbeingObservations(state).some(({ event_type }) => event_type !== EventType.concern_raised),
  );

/** From check-in to check-out, as they show, and how far the carer has come with each. */
export function useVisitSteps(
  visit: OngoingVisit | null,
  recipient: CareRecipientRecord | null | undefined,
  usesVisitCheckIn: boolean,
): VisitStep[] {
  const id = recipient?.id ?? '';
  const useStatus = (
    isShown: boolean | undefined,
    read: (state: RootState, visit: OngoingVisit) => StepStatus,
  ) => useSelector((state: RootState) => (isShown && visit ? read(state, visit) : 'idle'));
  const recordsScoreOnly = useSelector((state: RootState) => isNews2Only(state, id));
  const isOnPaper = useSelector((state: RootState) => isRecipientPaperCareLogOnly(state, id));
  const isPlanned = useSelector((state: RootState) => isVisitPlanningEnabled(state, id));
  const seesTasks = useHasPermission(RecipientPermissionTemplate.TASKS_VIEW, id);
  const seesMedication = useHasPermission(RecipientPermissionTemplate.MEDICATION_VIEW, id);
  const hasReport = !isOnPaper && !recordsScoreOnly;
  const hasTasks = hasReport && seesTasks;
  const hasMedication =
    hasReport && seesMedication && !recipient?.self_administer && !(isPlanned && visit?.visitPlanId);

  const steps: [isShown: boolean | undefined, StepName, StepStatus][] = [
    [usesVisitCheckIn, 'check in', doneOr('open', !!visit?.checkIn?.is_complete)],
    [hasTasks, 'tasks', useStatus(hasTasks, tasksStatus)],
    [hasMedication, 'medication', useStatus(hasMedication, medicationStatus)],
    [hasReport, 'care log', useStatus(hasReport, careLogStatus)],
    [recordsScoreOnly, 'news2', doneOr('open', useSelector(news2.isPartialOrCompleted))],
    [recordsScoreOnly, 'sbard', doneOr('idle', useSelector(sbard.isPartialOrCompleted))],
    [usesVisitCheckIn, 'check out', doneOr('open', !!visit?.checkOut?.is_complete)],
  ];
  return steps.flatMap(([isShown, name, how]) => (isShown ? [{ name, status: how }] : []));
}

/** The one thing to do now; after the check-out that is to submit the report. */
export const nextStepOf = (steps: readonly VisitStep[]): StepName | undefined =>
  steps.some(({ name, status }) => name === 'check out' && status === 'done')
    ? undefined
    : steps.find(({ status }) => status === 'open')?.name;
