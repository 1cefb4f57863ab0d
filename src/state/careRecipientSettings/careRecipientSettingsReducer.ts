import { reuseMembers } from '@/utils/reuseRecords';
import { mappedReducer } from '../mappedReducer';
import { types } from './careRecipientSettingsActions';
import type { CareRecipientSettingsState } from './careRecipientSettingsTypes';

export const initialState: CareRecipientSettingsState = {};

export const careRecipientSettingsReducer = mappedReducer(initialState, {
  [types.GET_RESIDENT_SETTINGS_SUCCESS]: (state, { recipientId, payload }) =>
    reuseMembers(state, { ...state, [recipientId]: payload }),
  // Clients whose settings stay as they were keep the same list: only changed ones are written.
  [types.GET_ALL_CARE_RECIPIENT_SETTINGS_SUCCESS]: (state, { settings }) =>
    reuseMembers(state, { ...settings }),
});
