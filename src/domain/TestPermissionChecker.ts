/*
 * Lets a test add permissions step by step, although the underlying checker is given its
 * permissions and clients when it is created. Each grant ends in `set`, which builds a larger
 * checker, copies the earlier values and puts it in place of the old one. The other methods ask
 * whichever checker is current.
 */
import {
  BitfieldPermissionChecker,
  type EncodedPermissionsByResourceType,
  type PermissionChecker,
} from './permissionChecker';
import type { EntriesOptions } from './permissionBitfield';
import type { Permission, RecipientPermission } from './permissions';

type Grant = Exclude<Permission, RecipientPermission> | [RecipientPermission, careRecipientId: string];

/** Permissions for a test, granted one after the other; `encode()` gives what a signed-in user holds. */
export class TestPermissionChecker implements PermissionChecker {
  /**
   * This set and the next only grow: each new checker needs room for all earlier grants as well as
   * the new one.
   */
  private readonly permissions = new Set<string>();
  private readonly careRecipientIds = new Set<string>();
  private checker = BitfieldPermissionChecker.createUninitialized([], []);

  static create(): TestPermissionChecker {
    return new TestPermissionChecker();
  }

  check(permission: Permission, careRecipientId?: string): boolean {
    return this.checker.check(permission, careRecipientId);
  }

  set(permission: Permission, value: boolean, careRecipientId?: string): this {
    this.permissions.add(permission);
    if (careRecipientId) this.careRecipientIds.add(careRecipientId);
    const grown = BitfieldPermissionChecker.createUninitialized(this.permissions, this.careRecipientIds);
    // The new checker starts without values, so without this copy each `set` would forget the ones
    // before it.
    for (const entry of this.checker.evaluatedEntries())
      grown.set(entry.permission, entry.value, entry.resource);
    // Set after the copying, so the latest value wins: a grant followed by `set(permission,
    // false)` ends as false.
    this.checker = grown.set(permission, value, careRecipientId);
    return this;
  }

  grant(permission: Permission, careRecipientId?: string): this {
    return this.set(permission, true, careRecipientId);
  }

  grantMany(...grants: Grant[]): this {
    for (const grant of grants) {
      // A permission by itself is a string; one for a client is a pair, spread into the two
      // arguments of `grant`.
      if (typeof grant === 'string') this.grant(grant);
      else this.grant(...grant);
    }
    return this;
  }

  entries(options?: EntriesOptions) {
    return this.checker.entries(options);
  }

  evaluatedEntries(options?: EntriesOptions) {
    return this.checker.evaluatedEntries(options);
  }

  get size(): number {
    return this.checker.size;
  }

  /**
   * `JSON.stringify` calls this, so a checker inside a larger object is written in its encoded
   * form.
   */
  toJSON(): EncodedPermissionsByResourceType {
    return this.checker.encode();
  }

  encode(): EncodedPermissionsByResourceType {
    return this.checker.encode();
  }
}
