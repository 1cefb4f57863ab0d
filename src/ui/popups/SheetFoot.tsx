import { createContext, useContext, useLayoutEffect, type ReactNode } from 'react';
import { theme } from '@/ui/theme';

export const SheetFootContext = createContext<((foot: ReactNode) => void) | undefined>(undefined);

export const sheetFootStyle = {
  paddingHorizontal: theme.space.med,
  paddingTop: theme.space.xs,
  paddingBottom: theme.space.med,
  backgroundColor: theme.colors.white,
} as const;

/** Stays in sight at the end of the sheet, while the rest of it scrolls. */
export function SheetFoot({ children }: { children: ReactNode }) {
  const show = useContext(SheetFootContext);
  useLayoutEffect(() => show?.(children), [show, children]);
  useLayoutEffect(() => () => show?.(null), [show]);
  return show ? null : children;
}
