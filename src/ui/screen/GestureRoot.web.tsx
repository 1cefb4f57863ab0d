import type { ReactNode } from 'react';

/** Browsers know gestures by themselves. */
export const GestureRoot = ({ children }: { children: ReactNode }) => children;
