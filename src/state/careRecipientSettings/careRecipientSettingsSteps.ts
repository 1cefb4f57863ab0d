/*
 * Downloads settings, for one client or for all linked ones, and puts them into the store as
 * actions. The single download reports its failure as an action, while the one for all hands its
 * caller a boolean.
 */
import { call, put, select } from 'typed-redux-saga';
import { fetchList } from '@/services/requests/fetchList';
import { fetchRecord } from '@/services/requests/fetchRecord';
import { buildPath } from '@/services/requests/http';
import type { ActionOf } from '../actionOf';
import { getCurrentUser } from '../user/userSelectors';
import {
  getAllCareRecipientSettingsSuccess,
  getResidentSettingsFailure,
  getResidentSettingsSuccess,
} from './careRecipientSettingsActions';
import type { CareRecipientSetting, CareRecipientSettingsState } from './careRecipientSettingsTypes';

export function* getResidentSettings({ recipientId }: ActionOf<'GET_RESIDENT_SETTINGS'>) {
  try {
    const path = buildPath`/resident/${recipientId}/settings`;
    yield* put(getResidentSettingsSuccess(recipientId, yield* call(fetchList<CareRecipientSetting>, path)));
  } catch {
    // The settings reducer has no case for this, so the client keeps the settings from the last
    // success.
    yield* put(getResidentSettingsFailure(recipientId));
  }
}

/** The settings of every linked client. Where they can't be had, those on the phone stay, and it answers false. */
export function* getAllCareRecipientSettings() {
  const user = yield* select(getCurrentUser);
  // With nobody signed in there is nothing to fetch, which does not count as a failure.
  if (!user) return true;
  try {
    const path = buildPath`/caregivers/${user.id}/care-recipient-settings`;
    const settings = yield* call(fetchRecord<CareRecipientSettingsState>, path);
    if (Object.values(settings).every(Array.isArray))
      yield* put(getAllCareRecipientSettingsSuccess(settings));
    return true;
  } catch {
    return false;
  }
}
