import { useMemo, useState, type ReactNode } from 'react';
import { OrvaneStatusBarContext } from './OrvaneStatusBarContext';
import type { StatusBarConfig } from './theme';

export function OrvaneStatusBarProvider({ children }: { children: ReactNode }) {
  const [value, setValue] = useState<StatusBarConfig>();
  const state = useMemo(() => ({ value, setValue }), [value]);
  return <OrvaneStatusBarContext value={state}>{children}</OrvaneStatusBarContext>;
}
