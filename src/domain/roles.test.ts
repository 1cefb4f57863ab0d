/*
 * Converts each deprecated role to its successor and back, and checks that a value missing from
 * either table throws.
 */
import { Role, deprecatedRecipientRelatedRoleFor, newRecipientRelatedRoleFor } from './roles';

test('the old and the new roles stand for each other', () => {
  const thereAndBack = Object.values(Role).map((role) =>
    deprecatedRecipientRelatedRoleFor(newRecipientRelatedRoleFor(role)),
  );
  // Two old roles may share one successor, so ROLE_ADMIN comes back as ROLE_EAGLE and
  // ROLE_STARLING as ROLE_ROBIN.
  expect(thereAndBack).toEqual(['ROLE_EAGLE', 'ROLE_EAGLE', 'ROLE_OWL', 'ROLE_ROBIN', 'ROLE_ROBIN']);
  expect(() => newRecipientRelatedRoleFor('role_owl' as Role)).toThrow(
    'Invalid deprecated role provided: role_owl',
  );
  expect(() => deprecatedRecipientRelatedRoleFor('ROLE_OWL' as never)).toThrow(
    'Invalid role provided: ROLE_OWL',
  );
});
