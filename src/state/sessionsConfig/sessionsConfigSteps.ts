import { call, put, select } from 'typed-redux-saga';
import { apiClient } from '@/services/apiClient';
import { buildPath } from '@/services/http';
import { reportError } from '../errorStore/errorStoreActions';
import { getCurrentUserAgencyId } from '../user/userSelectors';
import { getSessionsConfigSuccess } from './sessionsConfigActions';

/** Downloads the agency's care sessions. Never fails: those of the last time stay. */
export function* getSessionsConfig() {
  const agencyId = yield* select(getCurrentUserAgencyId);
  if (!agencyId) return;
  try {
    const sessionsConfig = yield* call(apiClient.get, buildPath`/agencies/${agencyId}/sessions`);
    yield* put(getSessionsConfigSuccess({ sessionsConfig }));
  } catch (error) {
    yield* put(reportError(error, { skipDisplay: true }));
  }
}
