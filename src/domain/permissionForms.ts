import {
  BitfieldPermissionChecker,
  ResourceType,
  type EncodedPermissionsByResourceType,
  type EvaluatedPermissionEntry,
} from './permissionChecker';
import { composePermission } from './permissions';

/* The two forms in which permissions travel, a list of strings and tables, turned into each other. */

export function expandPermission({ resourceType, permission, resource }: EvaluatedPermissionEntry): string {
  return resourceType === ResourceType.CareRecipient ? composePermission(permission, resource) : permission;
}

export function expandBitfieldPermissionsChecker(checker: BitfieldPermissionChecker): string[] {
  return [...checker.evaluatedEntries()].filter(({ value }) => value).map(expandPermission);
}

export function convertExpandedStringArrayToEncodedPermissionsByResourceType(
  strings: readonly string[],
): EncodedPermissionsByResourceType {
  const grants = strings.map(toGrant);
  const checker = BitfieldPermissionChecker.createUninitialized(
    grants.map(({ permission }) => permission),
    grants.flatMap(({ careRecipientId }) => careRecipientId ?? []),
  );
  grants.forEach(({ permission, careRecipientId }) => checker.set(permission, true, careRecipientId));
  return checker.encode();
}

function toGrant(expanded: string): { permission: string; careRecipientId?: string } {
  if (!expanded.startsWith('cr:')) return { permission: expanded };
  const [scope, careRecipientId, ...rest] = expanded.split(':');
  return { permission: [scope, '{{id}}', ...rest].join(':'), careRecipientId };
}
