import { createContext } from 'react';
import { AgencyPermissions } from '@/domain/permissions';
import { isGranted } from '@/state/permissions/permissionsSelectors';
import type { RootState } from '@/state/rootState';

/** What the agency has chosen for its concerns. */
export const getConcernRights = (state: RootState) => ({
  asksForCategory: isGranted(state, AgencyPermissions.RAISE_CONCERN),
  hasAccidentIncidentOptimisations: isGranted(state, AgencyPermissions.ACCIDENT_INCIDENT_OPTIMISATION),
  hasBodyMapsForConcerns: isGranted(state, AgencyPermissions.BODY_MAPS_FOR_CONCERNS),
});

/** As they were when the form was opened: other steps in the middle of it would leave questions out, the note among them. */
export const ConcernRightsContext = createContext<ReturnType<typeof getConcernRights>>({
  asksForCategory: false,
  hasAccidentIncidentOptimisations: false,
  hasBodyMapsForConcerns: false,
});
