import type * as native from './ownModule';

/** Since the page was opened. */
export const steadyTime: typeof native.steadyTime = () => performance.now();
export const forgetWebPages: typeof native.forgetWebPages = async () => undefined;
