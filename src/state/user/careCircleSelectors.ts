import { createSelector } from 'reselect';
import { carersRights, type RecipientPermission, RecipientPermissionTemplate } from '@/domain/permissions';
import { traceSelector } from '@/services/vendors/tracing';
import { getAllRecipients } from '../careRecipients/careRecipientsSelectors';
import { createCheckPermission } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';
import { isUserLoggedIn } from './userSelectors';

/** Whether the permission is granted for at least one of the linked clients. */
export const hasPermissionOnAnyRecipient = traceSelector(
  'hasPermissionOnAnyRecipient',
  createSelector(
    [
      createCheckPermission,
      getAllRecipients,
      (_: RootState, options: { permissionTemplate: RecipientPermission }) => options.permissionTemplate,
    ],
    (check, recipients, template): boolean => recipients.some(({ id }) => check(template, id)),
  ),
);

/** Family or friend of a client rather than a carer: the app shows its reduced mode. */
export const isCareCircleMember = traceSelector(
  'isCareCircleMember',
  (state: RootState): boolean =>
    isUserLoggedIn(state) &&
    hasPermissionOnAnyRecipient(state, {
      permissionTemplate: RecipientPermissionTemplate.CARE_CIRCLE_APP_VIEW,
    }),
);

/** Looks after a client, whether or not they are family of one. */
export const isCarerOfAnyRecipient = (state: RootState): boolean =>
  carersRights.some((permissionTemplate) => hasPermissionOnAnyRecipient(state, { permissionTemplate }));
