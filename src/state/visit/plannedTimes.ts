import type { RootState } from '../rootState';
import { getScheduledVisit } from '../visits/visitsSelectors';
import type { OngoingVisit, PlannedTimes } from './visitTypes';

/** As the office has it now, or had it when the visit began. Nothing for a visit that was not planned. */
export const getPlannedTimes = (state: RootState, visit?: OngoingVisit | null): PlannedTimes | undefined =>
  visit ? (getScheduledVisit(state, visit.visitId) ?? visit.planned) : undefined;
