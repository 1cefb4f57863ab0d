import { RecipientPermissionTemplate } from '@/domain/permissions';
import { isRecipientPaperCareLogOnly } from '../careRecipientSettings/careRecipientSettingsSelectors';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';
import { isVisitPlanningEnabled } from '../visits/visitsSelectors';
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
