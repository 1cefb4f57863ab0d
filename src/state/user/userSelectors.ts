import { createSelector } from 'reselect';
import type { Agency } from '@/domain/user';
import { knownZone } from '@/i18n/times/dates';
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';
import type { Scope } from './userTypes';

export const getUser = traceSelector('getUser', (state: RootState) => state.user.user);

/** The signed-in person with their permissions; nothing when signed out. */
export const getIdentity = traceSelector('getIdentity', (state: RootState) => getUser(state)?.identity);

export const getCurrentUser = traceSelector('getCurrentUser', (state: RootState) => getIdentity(state)?.user);

export const isUserLoggedIn = traceSelector(
  'isUserLoggedIn',
  (state: RootState) => !!getCurrentUser(state)?.id,
);

/** A sign-in or the opening of the app is in progress. */
export const isLoggingIn = traceSelector(
  'isLoggingIn',
  (state: RootState) => state.app.loginLoading || state.user.initLoading,
);

export const getCurrentUserAgencyId = traceSelector(
  'getCurrentUserAgencyId',
  (state: RootState) => getCurrentUser(state)?.agency_id,
);

export const getCurrentUserAgencyCountry = traceSelector(
  'getCurrentUserAgencyCountry',
  (state: RootState) => getCurrentUser(state)?.agency_country ?? null,
);

/** The zone in which the agency's days begin and end. */
export const getCurrentTimezone = traceSelector(
  'getCurrentTimezone',
  (state: RootState) => knownZone(getCurrentUser(state)?.agency_timezone) ?? 'Europe/London',
);

export const getAgencies = traceSelector('getAgencies', (state: RootState) => state.user.agencies);

export interface AgencyWithInfo extends Agency {
  isCurrent: boolean;
}

export const getAgenciesWithInfo = traceSelector(
  'getAgenciesWithInfo',
  createSelector([getAgencies, getCurrentUserAgencyId], (agencies, currentId): AgencyWithInfo[] =>
    (agencies ?? []).map((agency) => ({ ...agency, isCurrent: agency.id === currentId })),
  ),
);

export const getAgenciesWithInfoById = traceSelector(
  'getAgenciesWithInfoById',
  createSelector([getAgenciesWithInfo], (agencies): Partial<Record<string, AgencyWithInfo>> =>
    Object.fromEntries(agencies.map((agency) => [agency.id, agency])),
  ),
);

export const getAgency = traceSelector('getAgency', (state: RootState, agencyId: string | undefined) =>
  getAgencies(state)?.find(({ id }) => id === agencyId),
);

/** The signed-in person at the agency, for what is remembered of them. */
export const getMember = (state: RootState): string => {
  const user = getCurrentUser(state);
  return `${user?.agency_id}/${user?.id}`;
};

/** Family or friend of a client, at the moment or before. */
export const hasBeenCareCircleMember = (state: RootState): boolean =>
  state.user.familyAccess?.member === getMember(state);

export const hasLostFamilyAccess = (state: RootState): boolean =>
  hasBeenCareCircleMember(state) && !!state.user.familyAccess?.isLost;

/** Nothing of the app shows, but why. */
export const isLockedOut = (state: RootState): boolean =>
  state.user.isAccountInactive || hasLostFamilyAccess(state);

/** Whether the access token allows something at another service. */
export const hasScope = (scope: Scope) => (state: RootState) => getUser(state).scopes.includes(scope);
