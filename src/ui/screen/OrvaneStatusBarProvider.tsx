/*
 * Holds the status bar setting in one state and hands it down twice, with its setter for readers
 * and as the bare setter for screens.
 */
import { useMemo, useState, type ReactNode } from 'react';
import type { StatusBarConfig } from '@/ui/theme';
import { OrvaneStatusBarContext, SetStatusBarContext } from './OrvaneStatusBarContext';

export function OrvaneStatusBarProvider({ children }: { children: ReactNode }) {
  const [value, setValue] = useState<StatusBarConfig>();
  // A fresh object at each render would draw all readers again, even with the setting unchanged.
  const state = useMemo(() => ({ value, setValue }), [value]);
  return (
    <OrvaneStatusBarContext value={state}>
      <SetStatusBarContext value={setValue}>{children}</SetStatusBarContext>
    </OrvaneStatusBarContext>
  );
}
