import { createContext, type SetStateAction } from 'react';
import type { StatusBarConfig } from '@/ui/theme';

interface OrvaneStatusBarState {
  /** The current screen's setting. */
  value?: StatusBarConfig;
  setValue(config?: SetStateAction<StatusBarConfig | undefined>): void;
}

export const OrvaneStatusBarContext = createContext<OrvaneStatusBarState>({ setValue: () => undefined });

/** Of the same, the setter alone: who only sets is not drawn again when another screen sets its own. */
export const SetStatusBarContext = createContext<OrvaneStatusBarState['setValue']>(() => undefined);
