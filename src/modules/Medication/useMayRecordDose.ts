import { useState } from 'react';
import { useStore } from 'react-redux';
import { useMayRecord } from '@/modules/ObservationRecords/useMayRecord';
import type { RootState } from '@/state/rootState';
import { getOngoingVisitOf } from '@/state/visit/visitSelectors';

/**
 * To be asked at the press that leads to the record of a dose: a page about one client's medicine leads nowhere once the
 * visit of another client is the active one.
 */
export function useMayRecordDose(careRecipientId?: string): () => boolean {
  const { getState } = useStore<RootState>();
  const [visitId] = useState(() => getOngoingVisitOf(getState(), careRecipientId)?.visitId ?? null);
  return useMayRecord(visitId);
}
