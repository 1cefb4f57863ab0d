/**
 * Runs a request with a signal that breaks it off when its time is up, and rejects then whatever the request does: on an
 * iPhone neither a lost connection nor the signal ends the reading of an answer.
 */
export function withTimeLimit<Result>(
  limitInMs: number,
  run: (signal: AbortSignal) => Promise<Result>,
): Promise<Result> {
  const timeLimit = new AbortController();
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => {
      timeLimit.abort();
      reject(new Error('No answer in time'));
    }, limitInMs);
    run(timeLimit.signal)
      .finally(() => clearTimeout(timer))
      .then(resolve, reject);
  });
}
