import { createMigration } from '../persistence/createMigration';
import type { Slice } from '../persistence/entries';
import type { Migration } from '../persistence/makePersistedReducer';

interface StoredUser {
  user?: { identity?: { permissions?: unknown } };
}

/** Turns the plain list of permissions into permissions by agency and by client. */
function convertStringArrayToGroupedPermissions(stored: Slice): Slice {
  const { user } = stored as StoredUser;
  const permissions = user?.identity?.permissions;
  if (!Array.isArray(permissions)) return stored;
  const grouped = { care_recipients: {} as Record<string, string[]>, agency: {} as Record<string, true> };
  for (const permission of permissions as string[]) {
    if (permission.startsWith('cr:')) {
      const [, careRecipientId = ''] = permission.split(':');
      (grouped.care_recipients[careRecipientId] ??= []).push(permission);
    } else {
      grouped.agency[permission] = true;
    }
  }
  return { ...stored, user: { ...user, identity: { ...user?.identity, permissions: grouped } } };
}

/** The client list has a slice of its own since then. */
function V2toV3({ residents, residentsLastSyncAt, refreshingRecipients, ...rest }: Slice): Slice {
  return rest;
}

const bringUpToDate = createMigration({ 7: convertStringArrayToGroupedPermissions, 9: V2toV3 });

/** An opening that the app's end cut short is not going on any more. */
export const userStateMigration: Migration = async (stored, version) => ({
  ...(await bringUpToDate(stored, version)),
  initLoading: false,
});
