import { AgencyPermissions, RecipientPermissionTemplate } from '@/domain/permissions';
import { whatBecameOf } from '@/domain/visitCarers';
import { isRecipientPaperCareLogOnly } from '../careRecipientSettings/careRecipientSettingsSelectors';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';
import { getRecipientTasks } from '../tasks/tasksSelectors';
import {
  areVisitMedicationsRecorded,
  doAllTasksHaveOutcomes,
  doEssentialTasksHaveOutcomes,
} from '../visits/visitPlanSelectors';
import { getScheduledVisit, isVisitPlanningEnabled } from '../visits/visitsSelectors';
import { isNews2Only } from './visitSelectors';
import type { OngoingVisit } from './visitTypes';

const { MEDICATION_VIEW, TASKS_VIEW } = RecipientPermissionTemplate;

/** Some clients' care log is on paper; of others only the early-warning score is recorded. */
export const hasReport = (state: RootState, { careRecipientId }: OngoingVisit) =>
  !isRecipientPaperCareLogOnly(state, careRecipientId) && !isNews2Only(state, careRecipientId);

export const hasTasks = (state: RootState, visit: OngoingVisit) =>
  hasReport(state, visit) && isGranted(state, TASKS_VIEW, visit.careRecipientId);

/** Whether the medication has a page of its own: in a planned visit it stands among the tasks, for those who see them. */
export const hasMedication = (state: RootState, visit: OngoingVisit) => {
  const { careRecipientId, visitPlanId } = visit;
  const isAmongTasks =
    !!visitPlanId && isVisitPlanningEnabled(state, careRecipientId) && hasTasks(state, visit);
  return (
    hasReport(state, visit) &&
    isGranted(state, MEDICATION_VIEW, careRecipientId) &&
    !getRecipientById(state, careRecipientId)?.self_administer &&
    !isAmongTasks
  );
};

/** What keeps the carer from leaving: it belongs to the visit, and the phone knows of no record. */
export function getMissingRecords(
  state: RootState,
  visit: OngoingVisit,
): 'tasks' | 'medication' | 'activities' | undefined {
  const { visitId, visitPlanId, careRecipientId, careGiverId } = visit;
  if (!visitPlanId || visit.hasDisplayedMedicationWarning) return undefined;
  // Nobody has to answer for what is no longer hers.
  const scheduledVisit = getScheduledVisit(state, visitId);
  if (!scheduledVisit || whatBecameOf(scheduledVisit, careGiverId) !== 'planned') return undefined;
  // What the visit doesn't offer is not asked for either.
  const offersTasks = hasTasks(state, visit);
  if (!offersTasks && !hasMedication(state, visit)) return undefined;

  const plan = [state, careRecipientId, visitPlanId, getRecipientTasks(state, careRecipientId)] as const;
  const areTasksRecorded = () => {
    if (isGranted(state, AgencyPermissions.RECORD_OUTCOMES_ON_ALL_TASKS))
      return doAllTasksHaveOutcomes(...plan);
    return (
      !isGranted(state, AgencyPermissions.ESSENTIAL_TASKS_MANAGE) || doEssentialTasksHaveOutcomes(...plan)
    );
  };
  const lacksTasks = offersTasks && !areTasksRecorded();
  if (areVisitMedicationsRecorded(...plan)) return lacksTasks ? 'tasks' : undefined;
  return lacksTasks ? 'activities' : 'medication';
}
