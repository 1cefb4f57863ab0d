import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { useNewRecord } from '../useNewRecord';

/** Calls `openRecord` once somebody else has given the dose that is being read about, so that nobody gives it twice. */
export function useGivenMeanwhile(medications: readonly MedicationTaskInstance[], openRecord: () => void) {
  const isGiven = !!useNewRecord(medications);
  const mustLeave = useIsFocused() && isGiven;
  const leave = useEffectEvent(openRecord);
  useEffect(() => {
    if (mustLeave) leave();
  }, [mustLeave]);
}
