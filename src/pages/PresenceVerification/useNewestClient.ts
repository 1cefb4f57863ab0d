import { useRef } from 'react';
import { useStore } from 'react-redux';
import { apiClient } from '@/services/requests/apiClient';
import { fetchList } from '@/services/requests/fetchList';
import { buildPath } from '@/services/requests/http';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import { getResidentSuccess } from '@/state/careRecipients/careRecipientsActions';
import type { CareRecipientRecord } from '@/state/careRecipients/careRecipientsTypes';
import { getResidentSettingsSuccess } from '@/state/careRecipientSettings/careRecipientSettingsActions';
import type { CareRecipientSetting } from '@/state/careRecipientSettings/careRecipientSettingsTypes';
import type { RootState } from '@/state/rootState';

/** On a weak signal nobody waits longer: the carer stands at the door. */
const timeoutInMs = 5000;

/**
 * Fetches the client once while the page is open. The office may have put up another code or corrected the address since
 * the phone heard of them: that must not look as if the carer were elsewhere. Resolves without an answer, too.
 */
export function useNewestClient(careRecipientId: string): () => Promise<void> {
  const { dispatch, getState } = useStore<RootState>();
  const fetched = useRef<Promise<void>>(undefined);
  const fetchClient = async () => {
    const options = { timeoutInMs };
    const path = buildPath`/resident/${careRecipientId}`;
    const [client, settings] = await Promise.allSettled([
      apiClient.request<CareRecipientRecord>(path, 'get', undefined, options),
      fetchList<CareRecipientSetting>(`${path}/settings`, options),
    ]);
    if (client.status === 'fulfilled' && client.value?.id === careRecipientId)
      dispatch(getResidentSuccess(client.value));
    if (settings.status === 'fulfilled')
      dispatch(getResidentSettingsSuccess(careRecipientId, settings.value));
  };
  return () => (isNetworkAvailable(getState()) ? (fetched.current ??= fetchClient()) : Promise.resolve());
}
