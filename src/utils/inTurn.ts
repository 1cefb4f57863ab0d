/** Gives a queue: what it is handed runs one after the other, whether or not the one before failed. */
export function inTurn() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(run: () => Promise<Result>): Promise<Result> => {
    const result = last.then(run);
    last = result.catch(() => undefined);
    return result;
  };
}
