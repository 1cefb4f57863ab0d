import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import { doseWasRecorded, MedicationScheduleType } from '@/domain/medication';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { isMedicationTaskInstance } from '@/domain/tasks';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { isNetworkAvailable } from '@/state/app/appSelectors';
import type { RootState } from '@/state/rootState';
import { getResidentTasks } from '@/state/tasks/tasksActions';
import { areRecipientTasksLoading, getRecipientTasks } from '@/state/tasks/tasksSelectors';

/** The page is drawn first. */
const drawnInMs = 100;

/** Two carers may be with the client: what the phone knows of a dose is made sure of before it is given. */
function useFreshTasks(recipientId = '') {
  const { dispatch, getState } = useStore<RootState>();
  useEffect(() => {
    const timer = setTimeout(() => {
      const state = getState();
      if (isNetworkAvailable(state) && !areRecipientTasksLoading(state, recipientId))
        dispatch(getResidentTasks(recipientId, true));
    }, drawnInMs);
    return () => clearTimeout(timer);
  }, [dispatch, getState, recipientId]);
}

interface DosesOnPage {
  doses: readonly MedicationTaskInstance[];
  /** They were on the list when the page opened, and are there no longer. */
  areStopped: boolean;
}

/**
 * The doses of a page as the phone knows them by now: while the carer reads, a download may change or stop a medicine.
 * `openRecord` is called once it tells that somebody else has given the dose, so that nobody gives it twice.
 */
export function useDosesOnPage(
  opened: readonly MedicationTaskInstance[],
  openRecord: (doses: readonly MedicationTaskInstance[]) => void,
): DosesOnPage {
  const recipientId = opened[0]?.care_recipient_id;
  useFreshTasks(recipientId);
  const tasks = useSelector((state: RootState) => getRecipientTasks(state, recipientId));
  const planned = useMemo(() => {
    const byId = new Map(tasks.filter(isMedicationTaskInstance).map((dose) => [dose.id, dose]));
    return opened.flatMap(({ id }) => byId.get(id) ?? []);
  }, [tasks, opened]);
  const [werePlanned] = useState(planned.length > 0);

  const isKnown = (eventId: string) => opened.some(({ events }) => events.some(({ id }) => id === eventId));
  const isRecorded = planned.some(
    ({ type, events }) =>
      type !== MedicationScheduleType.PRN &&
      events.some((event) => doseWasRecorded(event) && !isKnown(event.id)),
  );
  // The carer's own record leads back to the list by itself.
  const mustLeave = useIsFocused() && isRecorded;
  useEffect(() => {
    if (mustLeave) openRecord(planned);
  }, [mustLeave, openRecord, planned]);

  return { doses: planned.length ? planned : opened, areStopped: werePlanned && !planned.length };
}

const openRecordOfOne = ([medication]: readonly MedicationTaskInstance[]) => {
  if (medication) NavigationService.replace(MainStackScreen.TAKEN_MEDICATION_DETAILS, { medication });
};

/** The same for the page of a single dose. */
export function useDoseOnPage(opened: MedicationTaskInstance) {
  const { doses, areStopped } = useDosesOnPage(
    useMemo(() => [opened], [opened]),
    openRecordOfOne,
  );
  return { medication: doses[0] ?? opened, isStopped: areStopped };
}
