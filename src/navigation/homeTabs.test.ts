/*
 * Pins down which tabs a set of rights yields, in what order, and how they are labelled and
 * headed. The rights are fed to buildNavigationConfig and the names or pages it returns are
 * compared; the title functions are called directly with a route name and two flags, so they are
 * tested apart from the tab list.
 */
import { i18n } from '@/i18n/i18n';
import { buildNavigationConfig, getHeaderTitle, getTabTitle, type HomeRights } from './homeTabs';
import { CareCircleMemberLogPage, LogPage } from './tabPages';

/**
 * Base for the cases below, which spread it and switch on single rights. With all flags false it
 * stands for a carer, not a family member.
 */
const nothing: HomeRights = {
  isCareCircleMember: false,
  hasAccessToAnyCarePlans: false,
  hasAccessToFutureVisits: false,
  hasVisitListPermission: false,
  canViewShifts: false,
  hasGeneralCommunicationsViewPermission: false,
};
const everything: HomeRights = {
  isCareCircleMember: false,
  hasAccessToAnyCarePlans: true,
  hasAccessToFutureVisits: true,
  hasVisitListPermission: true,
  canViewShifts: true,
  hasGeneralCommunicationsViewPermission: true,
};

test.each<[rights: HomeRights, names: string]>([
  [nothing, 'Clients Log'],
  [everything, 'Visits Shifts Clients Log Notifications'],
  [{ ...nothing, isCareCircleMember: true }, 'Log Help'],
  [{ ...everything, isCareCircleMember: true }, 'Clients Log Help Notifications'],
])('tabs %#', (rights, names) => {
  // Splitting on a space works because no tab name contains one; toEqual also checks the order.
  expect(buildNavigationConfig(rights).map(([name]) => name)).toEqual(names.split(' '));
});

test('a family member who may see the visits to come finds them in the log', () => {
  const logOf = (rights: HomeRights) => buildNavigationConfig(rights).find(([name]) => name === 'Log')?.[1];
  expect(logOf({ ...nothing, isCareCircleMember: true, hasAccessToFutureVisits: true })).toBe(
    CareCircleMemberLogPage,
  );
  expect(logOf({ ...nothing, isCareCircleMember: true })).toBe(LogPage);
  // The right to future visits alone does not change the page: here it is true, but the person is
  // no member.
  expect(logOf(everything)).toBe(LogPage);
});

// The second row is the one where label and header part: a member's Clients tab reads "Care
// Recipients" but is headed "Home".
test.each<[name: string, isMember: boolean, seesVisits: boolean, label: string, header: string]>([
  ['Clients', false, true, 'Clients', 'Clients'],
  ['Clients', true, true, 'Care Recipients', 'Home'],
  ['Log', false, true, 'Log', 'Log'],
  ['Log', true, true, 'Visits', 'Visits'],
  ['Log', true, false, 'Log', 'Log'],
  ['Help', true, false, 'Help', 'Help'],
])(
  '%s (member: %s, future visits: %s) is labelled and headed',
  (name, isMember, seesVisits, label, header) => {
    expect(getTabTitle(i18n.t, name, isMember, seesVisits)).toBe(label);
    expect(getHeaderTitle(i18n.t, name, isMember, seesVisits)).toBe(header);
  },
);
