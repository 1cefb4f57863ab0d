/** Sets the clock, which then stands still; timers, requests and workers go on. `jest.useRealTimers()` ends it. */
export const setTime = (now: string | number) =>
  jest.useFakeTimers({
    now: new Date(now),
    doNotFake: [
      'setTimeout',
      'clearTimeout',
      'setInterval',
      'clearInterval',
      'setImmediate',
      'clearImmediate',
      'nextTick',
      'queueMicrotask',
      'performance',
      'hrtime',
    ],
  });
