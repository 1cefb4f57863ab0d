import {
  PermissionBitfield,
  type BitfieldEntry,
  type EncodedBitfield,
  type EntriesOptions,
} from './permissionBitfield';
import { composePermission } from './permissions';
import type { ValueOf } from '@/utils/ValueOf';

export const ResourceType = {
  CareRecipient: 'care_recipient',
  Agency: 'agency',
  CareProvider: 'care_provider',
} as const;
export type ResourceType = ValueOf<typeof ResourceType>;

export type EncodedPermissionsByResourceType = Record<ResourceType, EncodedBitfield>;

export interface PermissionChecker {
  check(permission: string, careRecipientId?: string): boolean;
  set(permission: string, value: boolean, careRecipientId?: string): PermissionChecker;
}

export class UnknownPermissionResourceTypeException extends Error {
  constructor(readonly permission: string) {
    super(`Unknown resource type for permission '${permission}'`);
  }
}

class CareRecipientIdRequiredException extends Error {
  constructor(readonly permission: string) {
    super('Care recipient ID is required to evaluate this permission');
  }
}

export function getResourceType(permission: string): ResourceType {
  if (permission.startsWith('cr:')) return ResourceType.CareRecipient;
  if (permission.startsWith('agency:')) return ResourceType.Agency;
  if (permission.startsWith('care_provider:')) return ResourceType.CareProvider;
  throw new UnknownPermissionResourceTypeException(permission);
}

/** Answers from a list of permissions in which the care recipients' ids are filled in. */
class StringsPermissionChecker implements PermissionChecker {
  constructor(private readonly permissions: Set<string>) {}

  check(permission: string, careRecipientId?: string): boolean {
    return this.permissions.has(expand(permission, careRecipientId));
  }

  set(permission: string, value: boolean, careRecipientId?: string): this {
    const expanded = expand(permission, careRecipientId);
    if (value) this.permissions.add(expanded);
    else this.permissions.delete(expanded);
    return this;
  }

  toJSON(): string[] {
    return [...this.permissions];
  }
}

function expand(permission: string, careRecipientId?: string): string {
  if (getResourceType(permission) !== ResourceType.CareRecipient) return permission;
  if (!careRecipientId) throw new CareRecipientIdRequiredException(permission);
  return composePermission(permission, careRecipientId);
}

type Bitfields = Record<ResourceType, PermissionBitfield>;

interface PermissionEntry extends BitfieldEntry {
  resourceType: ResourceType;
}

export interface EvaluatedPermissionEntry extends PermissionEntry {
  value: boolean;
}

/** Answers from one table for the agency, one for the care provider and one for the care recipients. */
export class BitfieldPermissionChecker implements PermissionChecker {
  constructor(private readonly bitfields: Bitfields) {}

  static createUninitialized(permissions: Iterable<string>, careRecipientIds: Iterable<string>) {
    const all = [...permissions].map((permission) => ({ permission, type: getResourceType(permission) }));
    const of = (type: ResourceType, resources: Iterable<string>) =>
      PermissionBitfield.createUninitialized(
        resources,
        all.filter((one) => one.type === type).map((one) => one.permission),
      );
    return new BitfieldPermissionChecker({
      care_provider: of('care_provider', ['care_provider']),
      agency: of('agency', ['agency']),
      care_recipient: of('care_recipient', careRecipientIds),
    });
  }

  static decode(encoded: EncodedPermissionsByResourceType): BitfieldPermissionChecker {
    return new BitfieldPermissionChecker({
      care_provider: PermissionBitfield.decode(encoded.care_provider),
      agency: PermissionBitfield.decode(encoded.agency),
      care_recipient: PermissionBitfield.decode(encoded.care_recipient),
    });
  }

  encode(): EncodedPermissionsByResourceType {
    const { care_recipient, agency, care_provider } = this.bitfields;
    return {
      care_recipient: care_recipient.encode(),
      agency: agency.encode(),
      care_provider: care_provider.encode(),
    };
  }

  toJSON(): EncodedPermissionsByResourceType {
    return this.encode();
  }

  check(permission: string, careRecipientId?: string): boolean {
    const type = getResourceType(permission);
    return this.bitfields[type].check(resourceOf(type, permission, careRecipientId), permission);
  }

  set(permission: string, value: boolean, careRecipientId?: string): this {
    const type = getResourceType(permission);
    this.bitfields[type].set(resourceOf(type, permission, careRecipientId), permission, value);
    return this;
  }

  *entries(options?: EntriesOptions): Generator<PermissionEntry> {
    for (const resourceType of ['care_provider', 'agency', 'care_recipient'] as const) {
      for (const entry of this.bitfields[resourceType].entries(options)) yield { ...entry, resourceType };
    }
  }

  *evaluatedEntries(options?: EntriesOptions): Generator<EvaluatedPermissionEntry> {
    for (const { value, ...entry } of this.entries(options)) {
      if (value !== undefined) yield { ...entry, value };
    }
  }

  get size(): number {
    return Object.values(this.bitfields).reduce((sum, { size }) => sum + size, 0);
  }
}

function resourceOf(type: ResourceType, permission: string, careRecipientId?: string): string {
  if (type !== ResourceType.CareRecipient) return type;
  if (!careRecipientId) throw new CareRecipientIdRequiredException(permission);
  return careRecipientId;
}

/** As old versions of the app stored them. They count until the services are next reached. */
interface GroupedPermissions {
  care_recipients?: Record<string, string[]>;
  agency: Record<string, true>;
}

/**
 * For the permissions of a signed-in user, which the services send as tables or as a list of strings.
 * Throws when they are neither.
 */
export function createPermissionChecker(permissions: unknown): PermissionChecker {
  if (Array.isArray(permissions)) return new StringsPermissionChecker(new Set(permissions));
  const { care_recipients: ofClients, agency } = permissions as GroupedPermissions;
  if (ofClients) {
    return new StringsPermissionChecker(
      new Set([...Object.keys(agency), ...Object.values(ofClients).flat()]),
    );
  }
  return BitfieldPermissionChecker.decode(permissions as EncodedPermissionsByResourceType);
}
