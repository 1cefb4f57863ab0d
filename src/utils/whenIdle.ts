const longestWaitInMs = 500;

/** Resolves once the screen has been drawn and nothing else is to be done, or after half a second. */
export const whenIdle = (): Promise<void> =>
  new Promise((resolve) => {
    // Tests and some browsers don't tell.
    if (typeof requestIdleCallback === 'undefined') setTimeout(resolve);
    else requestIdleCallback(() => resolve(), { timeout: longestWaitInMs });
  });
