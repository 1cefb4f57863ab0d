import { createContext } from 'react';

/** Developers outline components to see what is drawn again. */
export const XRayContext = createContext({ isXRayEnabled: false, toggleXRay: () => {} });
