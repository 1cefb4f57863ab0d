/*
 * Keeps the status bar setting in state and offers it below in two contexts, one with value and
 * setter, one with the setter alone.
 */
import { useMemo, useState, type ReactNode } from 'react';
import { OrvaneStatusBarContext, SetStatusBarContext } from './OrvaneStatusBarContext';
import type { StatusBarConfig } from './theme';

export function OrvaneStatusBarProvider({ children }: { children: ReactNode }) {
  const [value, setValue] = useState<StatusBarConfig>();
  // Without the memo, each render of the provider would make a new object and re-render every
  // consumer.
  const state = useMemo(() => ({ value, setValue }), [value]);
  return (
    <OrvaneStatusBarContext value={state}>
      <SetStatusBarContext value={setValue}>{children}</SetStatusBarContext>
    </OrvaneStatusBarContext>
  );
}
