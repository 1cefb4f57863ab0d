/** By how much the services' clock is ahead of the phone's, as their latest answer told. */
let msAhead = 0;

export function compareClocks({ headers }: Response): void {
  const told = Date.parse(headers.get('date') ?? '');
  if (!Number.isNaN(told)) msAhead = told - Date.now();
}

/** What time it may be: the phone's clock can be set wrong, and again since the latest answer. */
export const getPossibleTimes = (): number[] => [Date.now(), Date.now() + msAhead];
