/*
 * Reads the staff directory from the state, as the stored list and as a lookup by id.
 */
import { createSelector } from 'reselect';
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';
import type { CaregiverSummary } from './caregiversTypes';

export const getCaregivers = traceSelector(
  'getCaregivers',
  (state: RootState) => state.caregivers.caregivers,
);

/**
 * Built again only when the stored list is another object; an unknown id gives undefined.
 */
export const getCaregiversById = traceSelector(
  'getCaregiversById',
  createSelector([getCaregivers], (caregivers): Partial<Record<string, CaregiverSummary>> =>
    Object.fromEntries(caregivers.map((caregiver) => [caregiver.id, caregiver])),
  ),
);
