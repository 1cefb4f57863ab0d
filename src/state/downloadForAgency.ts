import type { Action } from 'redux';
import { call, put, select } from 'typed-redux-saga';
import { fetchRecord } from '@/services/requests/fetchRecord';
import { reportError } from './errorStore/errorStoreActions';
import { getCurrentUserAgencyId } from './user/userSelectors';

/** Downloads what the carer's agency has chosen. Never fails: without an answer the last one stays, and it answers false. */
export function* downloadForAgency<Answer extends object>(
  pathOf: (agencyId: string) => string,
  success: (answer: Answer) => Action,
) {
  const agencyId = yield* select(getCurrentUserAgencyId);
  if (!agencyId) return true;
  try {
    yield* put(success(yield* call(fetchRecord<Answer>, pathOf(agencyId))));
    return true;
  } catch (error) {
    yield* put(reportError(error, { skipDisplay: true }));
    return false;
  }
}
