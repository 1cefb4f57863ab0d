/** By how much the services' clock is ahead of the phone's, as their latest answer told. */
let msAhead = 0;

export function compareClocks({ headers }: Response): void {
  // What comes out of a cache on the way has the time at which it was put there.
  const msInCache = Number(headers.get('age') ?? 0) * 1000;
  const told = Date.parse(headers.get('date') ?? '') + msInCache;
  if (!Number.isNaN(told)) msAhead = told - Date.now();
}

/** What time it may be: the phone's clock can be set wrong, and again since the latest answer. */
export const getPossibleTimes = (): number[] => [Date.now(), Date.now() + msAhead];
