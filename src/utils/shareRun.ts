/** One run for all who ask, and its result for good. A run that failed is begun anew by the next who asks. */
export function shareRun<Result>(run: () => Promise<Result>): () => Promise<Result> {
  let shared: Promise<Result> | undefined;
  return () =>
    (shared ??= run().catch((error: unknown) => {
      shared = undefined;
      throw error;
    }));
}
