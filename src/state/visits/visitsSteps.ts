import { call, put } from 'typed-redux-saga';
import { readScheduledVisit } from '@/domain/scheduledVisits';
import { apiClient } from '@/services/requests/apiClient';
import { buildPath } from '@/services/requests/http';
import { ErrorWithContext } from '@/utils/ErrorWithContext';
import { reportError } from '../errorStore/errorStoreActions';
import { refreshVisitSuccess } from './visitsActions';

/** What is to be done in one visit, as the office plans it by now. */
export function* downloadVisit(careRecipientId: string, visitId: string) {
  try {
    const requestedAt = new Date().toISOString();
    const answer = yield* call(apiClient.get, buildPath`/resident/${careRecipientId}/visits/${visitId}`);
    const visit = readScheduledVisit(answer);
    if (!visit) throw new ErrorWithContext('The answer holds no visit', { visitId });
    yield* put(refreshVisitSuccess(visit, requestedAt));
  } catch (error) {
    yield* put(reportError(error));
  }
}
