const shortest = 10_000;
const longest = 1_024_000;

/** How long a delivery waits after so many failures in a row: doubled each time, but never for ever. */
export const pauseAfterFailures = (failures: number, longestInMs = longest) =>
  Math.min(longestInMs, Math.max(shortest, 2 ** failures * 1000));
