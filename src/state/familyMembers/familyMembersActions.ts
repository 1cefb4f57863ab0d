/*
 * Describes the download of a client's contacts as three actions: the request, its result and its
 * failure. The client's id travels with them, so that downloads for several clients can overlap
 * and still reach their own entries.
 */
import type { FamilyMember } from './familyMembersTypes';

export const types = {
  GET_FAMILY_MEMBERS_SENT: 'GET_FAMILY_MEMBERS_SENT',
  GET_FAMILY_MEMBERS_SUCCESS: 'GET_FAMILY_MEMBERS_SUCCESS',
  GET_FAMILY_MEMBERS_FAILURE: 'GET_FAMILY_MEMBERS_FAILURE',
} as const;

export const getFamilyMembers = (careRecipientId: string) =>
  ({ type: types.GET_FAMILY_MEMBERS_SENT, careRecipientId }) as const;
export const getFamilyMembersSuccess = (careRecipientId: string, familyMembers: FamilyMember[]) =>
  ({ type: types.GET_FAMILY_MEMBERS_SUCCESS, careRecipientId, familyMembers }) as const;
export const getFamilyMembersFailure = (careRecipientId: string) =>
  ({ type: types.GET_FAMILY_MEMBERS_FAILURE, careRecipientId }) as const;
