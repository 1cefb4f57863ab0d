/*
 * Keeps, for each client, the contacts together with the state of their download. Request, success
 * and failure are merged into the client's entry, and the entries of other clients stay as they
 * are.
 */
import { downloadDone, downloadFailed, downloadStarted, type Download } from '../download';
import { mappedReducer } from '../mappedReducer';
import { types } from './familyMembersActions';
import type { FamilyMembersOfRecipient, FamilyMembersState } from './familyMembersTypes';

export const initialState: FamilyMembersState = {};

/** The contacts that the phone has stay until others arrive: a carer may need them where there is no signal. */
const changeRecipient = (
  state: FamilyMembersState,
  id: string,
  change: Download & Partial<FamilyMembersOfRecipient>,
): FamilyMembersState => ({ ...state, [id]: { familyMembers: [], ...state[id], ...change } });

export const familyMembersReducer = mappedReducer(initialState, {
  // A first request creates the entry with an empty list, so an empty list while loading does not
  // mean that the client has no contacts.
  [types.GET_FAMILY_MEMBERS_SENT]: (state, { careRecipientId }) =>
    changeRecipient(state, careRecipientId, downloadStarted),
  // Here alone the list is replaced, even by an empty one.
  [types.GET_FAMILY_MEMBERS_SUCCESS]: (state, { careRecipientId, familyMembers }) =>
    changeRecipient(state, careRecipientId, { familyMembers, ...downloadDone() }),
  [types.GET_FAMILY_MEMBERS_FAILURE]: (state, { careRecipientId }) =>
    changeRecipient(state, careRecipientId, downloadFailed),
});
