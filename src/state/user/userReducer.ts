import type { CareCircleMember } from '@/domain/user';
import { reuseMembers } from '@/utils/reuseRecords';
import { types as recipients } from '../careRecipients/careRecipientsActions';
import { mappedReducer } from '../mappedReducer';
import { types as persistence } from '../persistence/persistenceActions';
import { types as pictures } from '../profile/profileActions';
import { types } from './userActions';
import { LogoutReason, type UserState } from './userTypes';

export const initialState: UserState = {
  initLoading: false,
  user: { familyMember: {}, scopes: [] },
  agencies: [],
  currentOffset: 0,
  pageSize: 30,
  isAccountInactive: false,
  hasPhoneNumberChanged: false,
  hasBeenUnlinkedFromAllRecipients: false,
};

const changeFamilyMember = (state: UserState, change: CareCircleMember): UserState => ({
  ...state,
  user: { ...state.user, familyMember: { ...state.user.familyMember, ...change } },
});

export const userReducer = mappedReducer(initialState, {
  [types.START_LOADING]: (state) => ({ ...state, initLoading: true }),
  [types.STOP_LOADING]: (state) => ({ ...state, initLoading: false }),
  // Every refresh of the clients comes by here: the rights for 200 of them are read and written anew only if they changed.
  [types.LOGIN_SUCCESS]: (state, { user, scopes }) => ({
    ...state,
    user: reuseMembers(state.user, { familyMember: {}, ...user, scopes }),
  }),
  // Whoever switches the agency has the same ones afterwards: without them there is no way back. And in the middle of it
  // the sign-in form must not flash up.
  [types.LOGOUT]: ({ initLoading, agencies, familyAccess }, { reason }) =>
    reason === LogoutReason.SWITCHING_AGENCY
      ? { ...initialState, familyAccess, initLoading, agencies }
      : { ...initialState, familyAccess },
  [types.SET_FAMILY_ACCESS]: (state, { access }) => ({ ...state, familyAccess: access }),
  [types.SET_AGENCIES]: (state, { agencies }) => ({ ...state, agencies }),
  [types.PHONE_NUMBER_CHANGED]: (state) => ({ ...state, hasPhoneNumberChanged: true }),
  [types.UNLINKED_FROM_ALL_CARE_RECIPIENTS]: (state) => ({
    ...state,
    hasBeenUnlinkedFromAllRecipients: true,
  }),
  // To a new carer the office may link the first clients hours after the first sign-in.
  [recipients.GET_RESIDENTS_LIST_SUCCESS]: (state, { payload }) =>
    payload.length > 0 && state.hasBeenUnlinkedFromAllRecipients && !state.hasPhoneNumberChanged
      ? { ...state, hasBeenUnlinkedFromAllRecipients: false, isAccountInactive: false }
      : state,
  [types.DEACTIVATE_ACCOUNT]: (state) => ({ ...state, isAccountInactive: true }),
  [pictures.UPLOAD_PROFILE_PICTURE]: (state) => changeFamilyMember(state, { profilePictureIsLoading: true }),
  [pictures.CHANGE_PROFILE_PICTURE_SUCCESS]: (state, { payload }) =>
    changeFamilyMember(state, { image_url: payload.imageUrl, profilePictureIsLoading: false }),
  [pictures.CHANGE_PROFILE_PICTURE_SUCCESS_RECIPIENT]: (state) =>
    changeFamilyMember(state, { profilePictureIsLoading: false }),
  [pictures.CHANGE_PROFILE_PICTURE_FAILURE]: (state) =>
    changeFamilyMember(state, { profilePictureIsLoading: false }),
  // An upload that a killed app had under way is not under way any more.
  [persistence.RESTORE_SLICES]: (state, { slices }) => {
    const user = slices.user?.payload?.user as UserState['user'] | undefined;
    return user ? changeFamilyMember({ ...state, user }, { profilePictureIsLoading: false }) : state;
  },
});
