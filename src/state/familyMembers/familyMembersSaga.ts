import { call, put, select } from 'typed-redux-saga';
import { fetchList } from '@/services/requests/fetchList';
import { buildPath } from '@/services/requests/http';
import { traceSaga } from '@/services/vendors/tracing';
import type { ActionOf } from '../actionOf';
import { getRecipientById } from '../careRecipients/careRecipientsSelectors';
import { reportError } from '../errorStore/errorStoreActions';
import { takeEveryWhileOnline } from '../watchers';
import { getFamilyMembersFailure, getFamilyMembersSuccess, types } from './familyMembersActions';
import type { FamilyMember } from './familyMembersTypes';

function* getFamilyMembers({ careRecipientId }: ActionOf<'GET_FAMILY_MEMBERS_SENT'>) {
  try {
    const path = buildPath`/resident/${careRecipientId}/family-members`;
    yield* put(getFamilyMembersSuccess(careRecipientId, yield* call(fetchList<FamilyMember>, path)));
  } catch {
    const recipient = yield* select(getRecipientById, careRecipientId);
    const whose = recipient?.firstname ? `${recipient.firstname}'s` : 'the';
    const error = new Error(`We were unable to get ${whose} family members.`);
    yield* put(reportError(error, { skipCapture: true }));
    yield* put(getFamilyMembersFailure(careRecipientId));
  }
}

export function* familyMembersSaga() {
  yield* takeEveryWhileOnline(
    types.GET_FAMILY_MEMBERS_SENT,
    traceSaga('getFamilyMembers', getFamilyMembers),
    ({ careRecipientId }) => getFamilyMembersFailure(careRecipientId),
  );
}
