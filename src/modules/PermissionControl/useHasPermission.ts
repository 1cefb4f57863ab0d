import { useSelector } from 'react-redux';
import type { Permission } from '@/domain/permissions';
import { permissionResolver } from '@/state/permissions/permissionsSelectors';
import type { RootState } from '@/state/rootState';
import { getIdentity } from '@/state/user/userSelectors';

/** Nothing while nobody is signed in: a screen may still be there when its user has just left. */
export function useHasPermission(permission: Permission, careRecipientId?: string): boolean | undefined {
  return useSelector((state: RootState) =>
    getIdentity(state) ? permissionResolver(permission, careRecipientId)(state) : undefined,
  );
}
