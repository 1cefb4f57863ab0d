import { instant } from '@/i18n/deviceDates';
import { traceSelector } from '@/services/tracing';
import { msPerDay } from '@/utils/timeUnits';
import { notDownloaded } from '../download';
import type { RootState } from '../rootState';
import type { CarePlanEntry, CarePlanState } from './carePlanTypes';

export const noCarePlan: CarePlanEntry = { ...notDownloaded, carePlan: null };

export const getCarePlanByCareRecipientId = (careRecipientId: string | undefined) =>
  traceSelector(
    'getCarePlanByCareRecipientId',
    ({ carePlan }: RootState): CarePlanEntry =>
      (careRecipientId === undefined ? undefined : carePlan[careRecipientId]) ?? noCarePlan,
  );

const msKept = 7 * msPerDay;

/** Those of the last week, and those on their way. */
export const getRecentlySyncedCarePlans = traceSelector(
  'getRecentlySyncedCarePlans',
  (carePlans: CarePlanState): CarePlanState => {
    const oldest = Date.now() - msKept;
    return Object.fromEntries(
      Object.entries(carePlans).filter(
        ([, entry]) => entry?.loading || (entry?.lastSyncAt && instant(entry.lastSyncAt) >= oldest),
      ),
    );
  },
);
