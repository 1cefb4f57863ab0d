import type { ReactNode } from 'react';
import type { Permission } from '@/domain/permissions';
import { useHasPermission } from './useHasPermission';

interface PermissionControlProps {
  has: Permission;
  forCareRecipientId?: string;
  /** Shows the children to those who lack the permission instead. */
  not?: boolean;
  /** A function is only called when its result is shown. */
  children: ReactNode | (() => ReactNode);
}

export function PermissionControl({
  has,
  forCareRecipientId,
  not = false,
  children,
}: PermissionControlProps) {
  const isGranted = useHasPermission(has, forCareRecipientId);
  if (isGranted === undefined || isGranted === not) return null;
  return typeof children === 'function' ? children() : children;
}
