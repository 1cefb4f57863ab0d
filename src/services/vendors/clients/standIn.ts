/** Stands in for a client that knows phones only: the browser's console shows what a phone would send. */
export const standIn =
  <Result>(call: string, result: Result) =>
  async (...values: unknown[]): Promise<Result> => {
    // eslint-disable-next-line no-console -- for developers and the journeys
    console.debug(call, JSON.stringify(values));
    return result;
  };
