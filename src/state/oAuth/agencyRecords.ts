import type { Action } from 'redux';
import { AgencyPermissions } from '@/domain/permissions';
import { getToday } from '@/i18n/times/dates';
import type { RequestOptions } from '@/services/requests/apiClient';
import { fetchList } from '@/services/requests/fetchList';
import type { TokenResponse } from '@/services/requests/oauth';
import { getResidentsListSuccess } from '../careRecipients/careRecipientsActions';
import type { CareRecipientRecord } from '../careRecipients/careRecipientsTypes';
import { isGranted } from '../permissions/permissionsSelectors';
import type { RootState } from '../rootState';
import { getCurrentTimezone } from '../user/userSelectors';
import { getVisitsSuccess } from '../visits/visitsActions';
import { fetchVisits } from '../visits/visitsSteps';

/** Longer than this nobody waits for another agency. */
const timeoutInMs = 30_000;

async function fetchTodaysVisits({ user }: TokenResponse, state: RootState, options: RequestOptions) {
  const { id, agency_id } = user.identity.user;
  const there = { ...state, user: { ...state.user, user: { familyMember: {}, ...user, scopes: [] } } };
  if (!isGranted(there, AgencyPermissions.VISITS_LIST)) return [];
  const requestedAt = new Date().toISOString();
  const today = getToday(getCurrentTimezone(there));
  const visits = await fetchVisits(id, today, options);
  const own = visits.filter((visit) => visit.agency_id === agency_id);
  const others = visits.filter((visit) => visit.agency_id !== agency_id);
  return [getVisitsSuccess(own, others, today, [], requestedAt)];
}

/**
 * What a carer can't work without at another agency: today's visits, the clients, and how to get into their homes. Asked
 * for while the present agency's records are still there; the result puts it in their place.
 */
export async function fetchAgencyRecords(token: TokenResponse, state: RootState): Promise<Action[]> {
  const options = { accessToken: token.access_token, timeoutInMs };
  const [clients, visits] = await Promise.all([
    fetchList<CareRecipientRecord>('/resident?status=active', options),
    fetchTodaysVisits(token, state, options),
  ]);
  return [getResidentsListSuccess(clients), ...visits];
}
