/*
 * Downloads a client's contacts on request and stores them or marks the download as failed. A
 * download that failed while the app was put away is asked for again, and other failures may be
 * reported to the carer. Requests made offline fail at once without reaching the download.
 */
import { call, put, select } from 'typed-redux-saga';
import { type HttpError, isRefusal } from '@/services/HttpError';
import { fetchList } from '@/services/requests/fetchList';
import { buildPath } from '@/services/requests/http';
import { traceSaga } from '@/services/vendors/tracing';
import type { ActionOf } from '../actionOf';
import { getTimesPutAway } from '../app/appSelectors';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { reportError } from '../errorStore/errorStoreActions';
import { takeEveryWhileOnline } from '../watchers';
import {
  getFamilyMembers,
  getFamilyMembersFailure,
  getFamilyMembersSuccess,
  types,
} from './familyMembersActions';
import type { FamilyMember } from './familyMembersTypes';

function* downloadFamilyMembers({ careRecipientId }: ActionOf<'GET_FAMILY_MEMBERS_SENT'>) {
  // Read before the request, so that a different count afterwards shows that the app was put away
  // in between.
  const timesPutAway = yield* select(getTimesPutAway);
  try {
    const path = buildPath`/resident/${careRecipientId}/family-members`;
    yield* put(getFamilyMembersSuccess(careRecipientId, yield* call(fetchList<FamilyMember>, path)));
  } catch (error) {
    // Comes before the retry as well: it ends the loading state, and the new request then starts
    // it again through the watcher, which fails it at once if the phone is offline.
    yield* put(getFamilyMembersFailure(careRecipientId));
    if (timesPutAway !== (yield* select(getTimesPutAway))) {
      yield* put(getFamilyMembers(careRecipientId));
      return;
    }
    // Without a first name there is nobody to name in the message, so nothing is reported.
    const recipient = yield* select(getRecipientById, careRecipientId);
    // Whoever has lost the client is told so.
    if (!recipient?.firstname || isRefusal((error as HttpError).status)) return;
    const message = `We were unable to get ${recipient.firstname}'s family members.`;
    yield* put(reportError(new Error(message), { skipCapture: true }));
  }
}

export function* familyMembersSaga() {
  yield* takeEveryWhileOnline(
    types.GET_FAMILY_MEMBERS_SENT,
    traceSaga('getFamilyMembers', downloadFamilyMembers),
    ({ careRecipientId }) => getFamilyMembersFailure(careRecipientId),
  );
}
