/*
 * Compares the records of planned doses at each render with those of the first one, and returns
 * the newest unfamiliar record of another carer, or undefined if there is none.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { isAsNeeded } from '@/domain/medication';
import { getRecords, type RecordedDose } from '@/domain/recentDoses';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { compareEventsByTimestampDesc } from '@/i18n/times/agencyTimes';
import type { RootState } from '@/state/rootState';
import { getOngoingVisit } from '@/state/visit/visitSelectors';

/** The latest that somebody else has recorded about planned doses since their page was opened. */
export function useNewRecord(medications: readonly MedicationTaskInstance[]): RecordedDose | undefined {
  const me = useSelector((state: RootState) => getOngoingVisit(state)?.careGiverId);
  const records = medications.filter((dose) => !isAsNeeded(dose)).flatMap(getRecords);
  // The initialiser runs once. Opened with record a and later given a and b, the set still holds
  // only a, so b is new.
  const [asOpened] = useState(() => new Set(records.map(({ id }) => id)));
  return records
    .filter(({ id, caregiver_id }) => caregiver_id !== me && !asOpened.has(id))
    .sort(compareEventsByTimestampDesc)[0];
}
