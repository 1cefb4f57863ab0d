import { call, select } from 'typed-redux-saga';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { getOngoingVisit, getOngoingVisitId } from './visitSelectors';

export function* getVisitOrThrowError() {
  const visit = yield* select(getOngoingVisit);
  if (!visit) throw new ErrorWithContext('A visit must have been started before doing this action.');
  return visit;
}

/** For requests that name the visit in which they were made: a late tap must not reach the next client's visit. */
export const inItsVisit = <Action extends { type: string; visitId?: string }>(
  worker: (action: Action) => unknown,
) =>
  function* (action: Action) {
    const { visitId } = action;
    if (visitId && visitId !== (yield* select(getOngoingVisitId))) return;
    yield* call(worker, action);
  };
