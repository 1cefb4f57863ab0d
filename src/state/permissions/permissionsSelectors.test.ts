/*
 * Checks what a signed-in person is granted and how often a failure is reported, by building a
 * bare state around some permissions and asking the resolver. The same questions run against a
 * list, the encoded tables and an older stored form, so the three must agree. Reports are counted
 * on a mocked captureException, which is cleared before each test.
 */
import { convertExpandedStringArrayToEncodedPermissionsByResourceType as encode } from '@/domain/permissionForms';
import { AgencyPermissions, RecipientPermissionTemplate, type Permission } from '@/domain/permissions';
import { captureException } from '@/services/vendors/errorReporting';
import type { RootState } from '../rootState';
import { createCheckPermission, permissionResolver } from './permissionsSelectors';

jest.mock('@/services/vendors/errorReporting');

const { VISITS_EXECUTE, VISITS_LIST } = AgencyPermissions;
const { VISIT_CHECK_IN } = RecipientPermissionTemplate;

const signedIn = (permissions: unknown) =>
  ({ user: { user: { identity: { user: { id: 'me' }, permissions } } } }) as RootState;
const list = ['agency:visits:execute', 'cr:r1:visit:check_in'];

beforeEach(() => jest.mocked(captureException).mockClear());

describe.each([
  ['a list', list],
  ['tables', encode(list)],
  [
    'what an old version of the app stored',
    { care_recipients: { r1: [list[1]] }, agency: { 'agency:visits:execute': true } },
  ],
])('from %s', (_form, permissions) => {
  // The number is that of the reports: a plain refusal makes none, while a recipient template
  // without an id, or a name in the wrong case, makes the check throw, which is caught, reported
  // once and answered with false.
  test.each<[boolean, number, Permission, string | undefined]>([
    [true, 0, VISITS_EXECUTE, undefined],
    [true, 0, VISITS_EXECUTE, 'r1'],
    [false, 0, VISITS_LIST, undefined],
    [true, 0, VISIT_CHECK_IN, 'r1'],
    [false, 0, VISIT_CHECK_IN, 'r2'],
    [false, 1, VISIT_CHECK_IN, undefined],
    [false, 1, VISIT_CHECK_IN, ''],
    [false, 1, 'Agency:visits:execute' as Permission, undefined],
  ])('the answer is %s with %i reports for %s %s', (answer, reports, permission, careRecipientId) => {
    expect(permissionResolver(permission, careRecipientId)(signedIn(permissions))).toBe(answer);
    expect(captureException).toHaveBeenCalledTimes(reports);
  });
});

// Null is refused without a report. A checker that cannot be made is reported once, and the
// memoised refusal then answers both questions.
test.each([
  [0, null],
  [1, 'agency:visits:execute'],
  [1, { care_recipients: { r1: [list[1]] } }],
  [1, { ...encode(list), care_provider: { permissions: 1, resources: null } }],
])('odd permissions grant nothing, with %i reports: %j', (reports, permissions) => {
  const state = signedIn(permissions);
  const answers = [
    permissionResolver(VISITS_EXECUTE)(state),
    permissionResolver(VISIT_CHECK_IN, 'r1')(state),
  ];
  expect(answers).toEqual([false, false]);
  expect(captureException).toHaveBeenCalledTimes(reports);
});

// The selector goes by the identity of the permissions: two states around one list share a
// checker, an equal copy of the list gets a new one.
test('a checker lasts as long as the permissions that it was made from', () => {
  const check = createCheckPermission(signedIn(list));
  expect(createCheckPermission(signedIn(list))).toBe(check);
  expect(createCheckPermission(signedIn([...list]))).not.toBe(check);
});

test('nobody signed in is an error of the caller', () => {
  const signedOut = { user: { user: {} } } as RootState;
  expect(() => permissionResolver(VISITS_EXECUTE)(signedOut)).toThrow("Could not get user's identity");
});
