/*
 * Shares one status bar setting and its setter through React context. Outside a provider there is
 * no value, and calling the setter does nothing.
 */
import { createContext, type SetStateAction } from 'react';
import type { StatusBarConfig } from './theme';

interface OrvaneStatusBarState {
  /** The current screen's setting. */
  value?: StatusBarConfig;
  setValue(config?: SetStateAction<StatusBarConfig | undefined>): void;
}

export const OrvaneStatusBarContext = createContext<OrvaneStatusBarState>({ setValue: () => undefined });
