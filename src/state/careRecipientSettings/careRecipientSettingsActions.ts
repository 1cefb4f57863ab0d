/*
 * Makes the actions that carry clients' settings to the store. A request for one client is
 * answered by a success or a failure with the same id, so that answers for several clients can
 * overlap.
 */
import type { CareRecipientSetting, CareRecipientSettingsState } from './careRecipientSettingsTypes';

export const types = {
  GET_RESIDENT_SETTINGS: 'GET_RESIDENT_SETTINGS',
  GET_RESIDENT_SETTINGS_SUCCESS: 'GET_RESIDENT_SETTINGS_SUCCESS',
  GET_RESIDENT_SETTINGS_FAILURE: 'GET_RESIDENT_SETTINGS_FAILURE',
  GET_ALL_CARE_RECIPIENT_SETTINGS_SUCCESS: 'GET_ALL_CARE_RECIPIENT_SETTINGS_SUCCESS',
} as const;

export const getResidentSettings = (recipientId: string) =>
  ({ type: types.GET_RESIDENT_SETTINGS, recipientId }) as const;
export const getResidentSettingsSuccess = (recipientId: string, payload: CareRecipientSetting[]) =>
  ({ type: types.GET_RESIDENT_SETTINGS_SUCCESS, recipientId, payload }) as const;
export const getResidentSettingsFailure = (recipientId: string) =>
  ({ type: types.GET_RESIDENT_SETTINGS_FAILURE, recipientId }) as const;
/**
 * Replaces the whole state: a client who is absent from `settings` has none afterwards.
 */
export const getAllCareRecipientSettingsSuccess = (settings: CareRecipientSettingsState) =>
  ({ type: types.GET_ALL_CARE_RECIPIENT_SETTINGS_SUCCESS, settings }) as const;
