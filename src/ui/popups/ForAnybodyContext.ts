import { createContext } from 'react';

/** Whoever finds the phone may read what stands here, popups included: while the app is locked, no other one is drawn. */
export const ForAnybodyContext = createContext(false);
