import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { doseWasRecorded, isAsNeeded } from '@/domain/medication';
import type { MedicationTaskInstance } from '@/domain/taskInstances';

/**
 * Calls `openRecord` once a download tells that somebody else has given the dose that is being read about, so that nobody
 * gives it twice.
 */
export function useGivenMeanwhile(medications: readonly MedicationTaskInstance[], openRecord: () => void) {
  const records = medications
    .filter((dose) => !isAsNeeded(dose))
    .flatMap(({ events }) => events.filter(doseWasRecorded));
  const [known] = useState(() => new Set(records.map(({ id }) => id)));
  // The carer's own record leads back to the list by itself.
  const mustLeave = useIsFocused() && records.some(({ id }) => !known.has(id));
  const leave = useEffectEvent(openRecord);
  useEffect(() => {
    if (mustLeave) leave();
  }, [mustLeave]);
}
