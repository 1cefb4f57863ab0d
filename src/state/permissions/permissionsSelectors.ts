import { createSelector } from 'reselect';
import { createPermissionChecker } from '@/domain/permissionChecker';
import type { Permission } from '@/domain/permissions';
import { captureException } from '@/services/vendors/errorReporting';
import { traceSelector } from '@/services/vendors/tracing';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import type { RootState } from '../rootState';
import { getIdentity } from '../user/userSelectors';

/** A template for a care recipient needs their id. */
type CheckPermission = (permission: Permission, careRecipientId?: string) => boolean;

const squad = 'Ternwick';
const refuseAll: CheckPermission = () => false;

const getPermissions = traceSelector('getPermissions', (state: RootState) => {
  const identity = getIdentity(state);
  if (!identity) throw new ErrorWithContext("Could not get user's identity");
  return identity.permissions;
});

/** Throws while nobody is signed in; whatever else goes wrong is reported and counts as refused. */
export const createCheckPermission = traceSelector(
  'createCheckPermission',
  createSelector([getPermissions], (permissions): CheckPermission => {
    if (permissions == null) return refuseAll;
    try {
      const checker = createPermissionChecker(permissions);
      return (permission, careRecipientId) => {
        try {
          return checker.check(permission, careRecipientId);
        } catch (error) {
          const extra = { squad, permissionTemplate: permission, careRecipientId };
          captureException(new Error(String(error)), { extra });
          return false;
        }
      };
    } catch (error) {
      captureException(error, { extra: { squad, permissions } });
      return refuseAll;
    }
  }),
);

/** Whether the signed-in person may do something, in the agency or for one care recipient. */
export const permissionResolver = traceSelector(
  'permissionResolver',
  (permission: Permission, careRecipientId?: string) => (state: RootState) =>
    createCheckPermission(state)(permission, careRecipientId),
);

/** The same for readers that may outlive the sign-in: nobody signed in may do nothing. */
export const isGranted = (state: RootState, permission: Permission, careRecipientId?: string): boolean =>
  !!getIdentity(state) && permissionResolver(permission, careRecipientId)(state);

/** @public */
export const getPermissionTemplate = traceSelector(
  'getPermissionTemplate',
  <Template extends Permission>(_state: RootState, props: { permissionTemplate: Template }) =>
    props.permissionTemplate,
);
