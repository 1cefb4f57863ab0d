/*
 * Reads a client's care plan entry from the state, and picks the recently downloaded plans for the
 * reducer.
 */
import { traceSelector } from '@/services/vendors/tracing';
import { notDownloaded, recentDownloads } from '../download';
import type { RootState } from '../rootState';
import type { CarePlanEntry, CarePlanState } from './carePlanTypes';

/**
 * Stands in for an unknown or undefined client, and is the base the reducer builds new entries on.
 */
export const noCarePlan: CarePlanEntry = { ...notDownloaded, carePlan: null };

export const getCarePlanByCareRecipientId = (careRecipientId: string | undefined) =>
  traceSelector(
    'getCarePlanByCareRecipientId',
    ({ carePlan }: RootState): CarePlanEntry =>
      (careRecipientId === undefined ? undefined : carePlan[careRecipientId]) ?? noCarePlan,
  );

export const getRecentlySyncedCarePlans = traceSelector(
  'getRecentlySyncedCarePlans',
  (carePlans: CarePlanState): CarePlanState => recentDownloads(carePlans),
);
