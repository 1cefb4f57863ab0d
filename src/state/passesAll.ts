import { call } from 'typed-redux-saga';

/** Answers whether what the carer wants may go on; otherwise the check has led them somewhere else, or asked them. */
export type Check<Args extends unknown[]> = (...args: Args) => Generator<unknown, boolean>;

/** Runs checks in order, up to the first that fails. */
export function* passesAll<Args extends unknown[]>(checks: readonly Check<Args>[], ...args: Args) {
  for (const check of checks) if (!(yield* call(check, ...args))) return false;
  return true;
}
