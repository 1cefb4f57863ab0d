import { type RecipientPermission, RecipientPermissionTemplate } from '@/domain/permissions';
import { maySeeRota } from '@/state/careRecipientRota/careRecipientRotaSelectors';
import { isGranted } from '@/state/permissions/permissionsSelectors';
import type { RootState } from '@/state/rootState';
import type { RouteParams } from './routeParams';
import { MainStackScreen, type RouteName } from './routes';

interface ClientParams {
  careRecipientId?: string;
  recipientId?: string;
}
export const clientOf = ({ params }: { params?: ClientParams }) =>
  params?.careRecipientId ?? params?.recipientId;

type Right = (state: RootState, careRecipientId: string) => boolean;

const may =
  (permission: RecipientPermission): Right =>
  (state, careRecipientId) =>
    isGranted(state, permission, careRecipientId);

const everybodyLinked: Right = () => true;
const maySeePlan = may(RecipientPermissionTemplate.CARE_PLAN_VIEW);
const maySeeTasks = may(RecipientPermissionTemplate.TASKS_VIEW);
const maySeeAssessments = may(RecipientPermissionTemplate.ASSESSMENTS_VIEW);

/** Whoever sees the tasks of a visit sees its doses among them. */
const maySeeDoses: Right = (state, careRecipientId) =>
  maySeeTasks(state, careRecipientId) ||
  may(RecipientPermissionTemplate.MEDICATION_VIEW)(state, careRecipientId);

const assessments = Object.entries(MainStackScreen).flatMap(([key, name]) =>
  key.endsWith('_ASSESSMENT') ? name : [],
);

/** Pages for those who are linked to their client, and who of them may read each. */
export const rightsOfPages: Partial<Record<RouteName, Right>> = {
  [MainStackScreen.CARE_RECIPIENT_DETAILS]: everybodyLinked,
  [MainStackScreen.ABOUT_ME]: everybodyLinked,
  [MainStackScreen.HIGHLIGHTS]: everybodyLinked,
  [MainStackScreen.UPCOMING_VISITS]: maySeeRota,
  [MainStackScreen.BETA_CARE_PLAN]: maySeePlan,
  [MainStackScreen.CARE_PLAN_CATEGORY]: maySeePlan,
  [MainStackScreen.CARE_PLAN_DOCUMENTS]: maySeePlan,
  [MainStackScreen.CARE_PLAN_DOCUMENT]: maySeePlan,
  [MainStackScreen.ASSESSMENTS_LIST]: maySeeAssessments,
  ...Object.fromEntries(assessments.map((name) => [name, maySeeAssessments])),
  [MainStackScreen.MULTIPLE_VARIANT_DETAIL]: maySeeAssessments,
  [MainStackScreen.VISIT_SINGLE_TASKS_LIST]: maySeeTasks,
  [MainStackScreen.TASK_SESSION_SELECT]: maySeeTasks,
  [MainStackScreen.TASK_SESSION]: maySeeTasks,
  [MainStackScreen.TODAYS_MEDICATION]: maySeeDoses,
  [MainStackScreen.MEDICATION_HISTORY]: maySeeDoses,
  [MainStackScreen.MEDICATION_DETAILS]: maySeeDoses,
  [MainStackScreen.BODY_MAP_MEDICATION_DETAILS]: maySeeDoses,
  [MainStackScreen.BLISTER_PACK_DETAILS]: maySeeDoses,
  [MainStackScreen.TAKEN_MEDICATION_DETAILS]: maySeeDoses,
  [MainStackScreen.TAKEN_BLISTER_PACK_DETAILS]: maySeeDoses,
};

/** The log tells of other carers' clients, too: its pages close only when the client was the carer's own. */
export const pagesOfTheLog = new Set<string>([MainStackScreen.REPORT_DETAILS, MainStackScreen.GALLERY]);

const addressesOf = ({ params }: { params?: Partial<RouteParams['Gallery']> }) =>
  JSON.stringify(params?.images);

/**
 * Each client has a page of their own: one client's parameters must never reach another's page, and the way back must
 * never lead to another client.
 */
const onePerClient = new Set<string>([
  MainStackScreen.CARE_RECIPIENT,
  MainStackScreen.REPORT_DETAILS,
  ...Object.keys(rightsOfPages),
]);

/** What tells the pages of one route apart; the photos of a gallery belong to one client too. */
export const idOfPage = (name: RouteName) =>
  name === MainStackScreen.GALLERY ? addressesOf : onePerClient.has(name) ? clientOf : undefined;
