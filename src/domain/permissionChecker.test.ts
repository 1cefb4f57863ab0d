import { BitfieldPermissionChecker } from './permissionChecker';
import {
  convertExpandedStringArrayToEncodedPermissionsByResourceType as encode,
  expandBitfieldPermissionsChecker,
} from './permissionForms';
import { RecipientPermissionTemplate, composePermission } from './permissions';
import { TestPermissionChecker } from './TestPermissionChecker';

const { VISIT_START, VISIT_CHECK_IN } = RecipientPermissionTemplate;

test('a list of permissions survives the way into tables, through storage and back', () => {
  const list = [
    'cr:r1:visit:start',
    'agency:create',
    'cr:r2:visit_duration:discrepancy:justify',
    'care_provider:manage',
  ];
  const stored = JSON.parse(JSON.stringify(encode([...list, 'agency:create'])));
  const restored = BitfieldPermissionChecker.decode(stored);
  expect(expandBitfieldPermissionsChecker(restored)).toEqual([list[3], list[1], list[0], list[2]]);
  expect(restored.check(VISIT_START, 'r2')).toBe(false);
  expect(() => encode(['cr::visit:start'])).toThrow('Care recipient ID is required');
  expect(() => encode(['visits:list'])).toThrow("Unknown resource type for permission 'visits:list'");
});

test('grants of the checker for tests add up, and the last word counts', () => {
  const checker = TestPermissionChecker.create()
    .grantMany('agency:visits:execute', [VISIT_START, 'r1'], [VISIT_CHECK_IN, 'r2'])
    .set(VISIT_START, false, 'r1')
    .grant(VISIT_START, 'r2');
  const granted = expandBitfieldPermissionsChecker(BitfieldPermissionChecker.decode(checker.encode()));
  expect(granted.sort()).toEqual(['agency:visits:execute', 'cr:r2:visit:check_in', 'cr:r2:visit:start']);
});

test('an id is put in as it is, once', () => {
  expect(composePermission('cr:{{id}}:{{id}}', '$&')).toBe('cr:$&:{{id}}');
});
