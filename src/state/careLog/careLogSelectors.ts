import { createSelector } from 'reselect';
import { traceSelector } from '@/services/vendors/tracing';
import type { RootState } from '../rootState';
import { emptyList, findList } from './careLogLists';
import type { CareLogDays } from './careLogTypes';

/** The reports of the agency, of some days, or about or by one person, with how their download stands. */
export const getCareLogCollectionItems = traceSelector(
  'getCareLogCollectionItems',
  createSelector(
    [
      ({ careLog }: RootState, person?: { id: string } | null, days?: CareLogDays) =>
        findList(careLog, { recipientId: person?.id, ...days }) ?? emptyList,
      ({ careLog }: RootState) => careLog.items,
    ],
    (list, itemsById) => ({
      ...list,
      items: list.identifiers.flatMap((id) => itemsById[id] ?? []),
    }),
  ),
);
