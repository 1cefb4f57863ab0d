import { createContext } from 'react';

/** Tells a page whether a sheet lies over it. */
export const PageCoverContext = createContext<((isCovered: boolean) => void) | undefined>(undefined);
