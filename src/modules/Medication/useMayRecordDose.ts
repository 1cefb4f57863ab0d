import { useState } from 'react';
import { useStore } from 'react-redux';
import { useMayRecord } from '@/modules/ObservationRecords/useMayRecord';
import type { RootState } from '@/state/rootState';
import { dismissSnackbar } from '@/state/snackbar/snackbarActions';
import { getOngoingVisitOf } from '@/state/visit/visitSelectors';

/**
 * To be asked at the press that leads to the record of a dose: a page about one client's medicine leads nowhere once the
 * visit of another client is the active one.
 */
export function useMayRecordDose(careRecipientId?: string): () => boolean {
  const { dispatch, getState } = useStore<RootState>();
  const [visitId] = useState(() => getOngoingVisitOf(getState(), careRecipientId)?.visitId ?? null);
  const mayRecord = useMayRecord(visitId);
  return () => {
    // "Dose recorded.", said of the last one, would lie over the question about this one.
    dispatch(dismissSnackbar());
    return mayRecord();
  };
}
