/*
 * Decides which tabs a person gets on the home screen and what each is called. The rights select
 * and order name-and-page pairs, and the same route names later serve as keys for title, header
 * and icon. The title functions take the membership and future-visits flags again, so callers must
 * pass the values that the tabs were built from, or the Log label will not match its page.
 */
import type { ComponentType } from 'react';
import type { Translate } from '@/i18n/i18n';
import { textOrElse } from '@/i18n/texts/textOrElse';
import type { IconName } from '@/ui/drawings/iconPaths';
import { HELP_TAB, MainStackScreen } from './routes';
import {
  CareRecipients,
  CareCircleMemberLogPage,
  LogPage,
  NotificationsScreen,
  ShiftsList,
  Support,
  Visits,
} from './tabPages';

export interface HomeRights {
  /** Family or friend of a client rather than a carer. */
  isCareCircleMember: boolean;
  /**
   * Counts for family members alone; a carer gets the Clients tab without it.
   */
  hasAccessToAnyCarePlans: boolean;
  /**
   * Adds no tab: for a member it swaps the page behind Log and its label.
   */
  hasAccessToFutureVisits: boolean;
  hasVisitListPermission: boolean;
  canViewShifts: boolean;
  /**
   * Applies to carers and members alike.
   */
  hasGeneralCommunicationsViewPermission: boolean;
}

// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each page names its own route parameters
type Tab = [name: string, screen: ComponentType<any>];

/** The tabs in their order. */
export function buildNavigationConfig(rights: HomeRights): Tab[] {
  const { isCareCircleMember: isMember } = rights;
  // Row order is tab order. Clients stands twice because it comes first for a member and after the
  // shifts for a carer; the two conditions exclude each other, so the name never appears twice.
  const tabs: [isShown: boolean, ...Tab][] = [
    [isMember && rights.hasAccessToAnyCarePlans, MainStackScreen.CARE_RECIPIENTS, CareRecipients],
    [!isMember && rights.hasVisitListPermission, MainStackScreen.VISITS, Visits],
    [!isMember && rights.canViewShifts, MainStackScreen.SHIFTS_LIST, ShiftsList],
    [!isMember, MainStackScreen.CARE_RECIPIENTS, CareRecipients],
    [
      true,
      MainStackScreen.LOG_PAGE,
      isMember && rights.hasAccessToFutureVisits ? CareCircleMemberLogPage : LogPage,
    ],
    [isMember, HELP_TAB, Support],
    [rights.hasGeneralCommunicationsViewPermission, MainStackScreen.NOTIFICATIONS, NotificationsScreen],
  ];
  // Drops the leading flag of each row kept, and the whole row where the flag is false.
  return tabs.flatMap(([isShown, ...tab]) => (isShown ? [tab] : []));
}

const showsVisitsInLog = (name: string, isMember: boolean, hasAccessToFutureVisits: boolean) =>
  name === MainStackScreen.LOG_PAGE && isMember && hasAccessToFutureVisits;

export function getTabTitle(t: Translate, name: string, isMember: boolean, hasAccessToFutureVisits: boolean) {
  // Must come before the lookup by name, which would label this tab as Log.
  if (showsVisitsInLog(name, isMember, hasAccessToFutureVisits)) return t('navigation.tabs.visits');
  if (name === MainStackScreen.CARE_RECIPIENTS && isMember) return t('navigation.tabs.care_recipients');
  // The key is built from the route name: "Shifts" looks up navigation.tabs.shifts, with the name
  // itself handed over as the alternative.
  return textOrElse(`navigation.tabs.${name.toLowerCase()}`, name);
}

/** Of every tab but the carer's visits, which are headed by their week. */
export function getHeaderTitle(
  t: Translate,
  name: string,
  isMember: boolean,
  hasAccessToFutureVisits: boolean,
) {
  if (name === MainStackScreen.CARE_RECIPIENTS && isMember) return t('navigation.tabs.home');
  return getTabTitle(t, name, isMember, hasAccessToFutureVisits);
}

/**
 * Keyed by route name; a name without an entry gives undefined, which the Partial type makes
 * callers handle.
 */
export const tabIcons: Partial<Record<string, IconName>> = {
  [MainStackScreen.VISITS]: 'Visits',
  [MainStackScreen.SHIFTS_LIST]: 'Shift',
  [MainStackScreen.CARE_RECIPIENTS]: 'Users',
  [MainStackScreen.LOG_PAGE]: 'Log',
  [MainStackScreen.NOTIFICATIONS]: 'Notification',
  [HELP_TAB]: 'Help',
};
