/** Runs a request with a signal that breaks it off when its time is up. */
export async function withTimeLimit<Result>(
  limitInMs: number,
  run: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const timeLimit = new AbortController();
  const timer = setTimeout(() => timeLimit.abort(), limitInMs);
  try {
    return await run(timeLimit.signal);
  } finally {
    clearTimeout(timer);
  }
}
