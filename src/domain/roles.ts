/*
 * Defines role names as constant objects, each with a union type of the same name, and translates
 * between the deprecated `Role` values and the recipient-related ones. Two tables drive the
 * translation, one for each direction, and each function checks that its table has the key before
 * reading it. Five old roles share three new ones, so a round trip can't restore every old role.
 */
import type { ValueOf } from '@/utils/ValueOf';

export const AgencyRole = {
  ROLE_ACCOUNT_MANAGER: 'ROLE_ACCOUNT_MANAGER',
  ROLE_CARE_MANAGER: 'ROLE_CARE_MANAGER',
  ROLE_CAREGIVER: 'ROLE_CAREGIVER',
  ROLE_INACTIVE_USER: 'ROLE_INACTIVE_USER',
  ROLE_ROSTERING_INTEGRATION: 'ROLE_ROSTERING_INTEGRATION',
  ROLE_FINANCE_MANAGER: 'ROLE_FINANCE_MANAGER',
  ROLE_FINANCE_ONBOARDER: 'ROLE_FINANCE_ONBOARDER',
  ROLE_GP_CONNECT_VIEWER: 'ROLE_GP_CONNECT_VIEWER',
} as const;
export type AgencyRole = ValueOf<typeof AgencyRole>;

export const GpConnectAccessRoles = {
  GP_CONNECT_VIEWER: 'GP_CONNECT_VIEWER',
} as const;
export type GpConnectAccessRoles = ValueOf<typeof GpConnectAccessRoles>;

/**
 * Keys and values differ here: ROLE_CAREGIVER stands for 'RECIPIENT_ROLE_CAREGIVER', while the
 * same key in `AgencyRole` stands for itself.
 */
export const RecipientRelatedRole = {
  ROLE_CAREGIVER: 'RECIPIENT_ROLE_CAREGIVER',
  ROLE_CARE_CIRCLE_MEMBER: 'RECIPIENT_ROLE_CARE_CIRCLE_MEMBER',
  ROLE_LEAD_CARE_CIRCLE_MEMBER: 'RECIPIENT_ROLE_LEAD_CARE_CIRCLE_MEMBER',
} as const;
export type RecipientRelatedRole = ValueOf<typeof RecipientRelatedRole>;

export const Role = {
  ROLE_ADMIN: 'ROLE_ADMIN',
  ROLE_EAGLE: 'ROLE_EAGLE',
  ROLE_OWL: 'ROLE_OWL',
  ROLE_ROBIN: 'ROLE_ROBIN',
  ROLE_STARLING: 'ROLE_STARLING',
} as const;
export type Role = ValueOf<typeof Role>;

/**
 * The Record type makes a new `Role` without a successor a compile error.
 */
const successors: Readonly<Record<Role, RecipientRelatedRole>> = {
  ROLE_ADMIN: RecipientRelatedRole.ROLE_CAREGIVER,
  ROLE_EAGLE: RecipientRelatedRole.ROLE_CAREGIVER,
  ROLE_OWL: RecipientRelatedRole.ROLE_LEAD_CARE_CIRCLE_MEMBER,
  ROLE_ROBIN: RecipientRelatedRole.ROLE_CARE_CIRCLE_MEMBER,
  ROLE_STARLING: RecipientRelatedRole.ROLE_CARE_CIRCLE_MEMBER,
};

/**
 * Keyed by the values of `RecipientRelatedRole`, not by its keys. Each has one predecessor, so
 * ROLE_ADMIN and ROLE_STARLING are never results.
 */
const predecessors: Readonly<Record<RecipientRelatedRole, Role>> = {
  RECIPIENT_ROLE_CAREGIVER: Role.ROLE_EAGLE,
  RECIPIENT_ROLE_LEAD_CARE_CIRCLE_MEMBER: Role.ROLE_OWL,
  RECIPIENT_ROLE_CARE_CIRCLE_MEMBER: Role.ROLE_ROBIN,
};

export function newRecipientRelatedRoleFor(role: Role): RecipientRelatedRole {
  // Looks at own keys only, so an inherited name such as 'toString' throws too.
  if (!Object.hasOwn(successors, role)) throw new Error(`Invalid deprecated role provided: ${role}`);
  return successors[role];
}

export function deprecatedRecipientRelatedRoleFor(role: RecipientRelatedRole): Role {
  if (!Object.hasOwn(predecessors, role)) throw new Error(`Invalid role provided: ${role}`);
  return predecessors[role];
}
