/*
 * Wraps a component in two calls, first with the permission and then with the component, so that
 * it renders with the result of the check.
 */
import type { ComponentType } from 'react';
import type { Permission } from '@/domain/permissions';
import { useHasPermission } from '@/modules/PermissionControl/useHasPermission';

/** Hands a component the answer as `hasPermission`. */
export const withHasPermission =
  (permission: Permission, careRecipientId?: string) =>
  <Props extends object>(Component: ComponentType<Props & { hasPermission: boolean }>) =>
    function WithHasPermission(props: Props) {
      const hasPermission = useHasPermission(permission, careRecipientId) ?? false;
      // Comes after the spread, so a prop of the same name cannot replace the result.
      return <Component {...props} hasPermission={hasPermission} />;
    };
