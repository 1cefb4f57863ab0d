import { RecipientPermissionTemplate } from '@/domain/permissions';
import { maySeeRota } from '@/state/careRecipientRota/careRecipientRotaSelectors';
import { isGranted } from '@/state/permissions/permissionsSelectors';
import type { RootState } from '@/state/rootState';
import type { RouteParams } from './routeParams';
import { MainStackScreen, type RouteName } from './routes';

interface ClientParams {
  careRecipientId?: string;
  careRecipient?: { id: string };
  /** A report. */
  item?: { care_recipient: { id: string } };
}
export const clientOf = ({ params }: { params?: ClientParams }) =>
  params?.careRecipientId ?? params?.careRecipient?.id ?? params?.item?.care_recipient.id;

type Right = (state: RootState, careRecipientId: string) => boolean;

const may =
  (permission: RecipientPermissionTemplate): Right =>
  (state, careRecipientId) =>
    isGranted(state, permission, careRecipientId);

const everybodyLinked: Right = () => true;
const maySeePlan = may(RecipientPermissionTemplate.CARE_PLAN_VIEW);
const maySeeAssessments = may(RecipientPermissionTemplate.ASSESSMENTS_VIEW);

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
};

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
