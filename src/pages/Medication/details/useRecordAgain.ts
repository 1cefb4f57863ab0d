/*
 * Guards the way to one more record. The hook is set up with all doses of a page and returns a
 * function that takes the doses to record now and a callback that opens the record page. That
 * function checks permission, lets doses without a record through at once, and otherwise asks a
 * question that lists the latest records. The callback runs only if the carer confirms.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { getRecords, type RecordedDose } from '@/domain/recentDoses';
import { compareEventsByTimestampDesc } from '@/i18n/times/agencyTimes';
import { useMayRecordDose } from '@/modules/Medication/useMayRecordDose';
import { useAskFirst } from '../useAskFirst';
import AnalyticsService from '@/services/vendors/analytics';
import type { RootState } from '@/state/rootState';
import { getMedicationScheduleHistory } from '@/state/tasks/tasksOfDaySelectors';
import { getRecipientTasks } from '@/state/tasks/tasksSelectors';
import { withoutRepeats } from '@/utils/withoutRepeats';
import { plannedTimeOf } from '@/i18n/texts/plannedTimes';
import { describeRecord } from '../describeRecord';
import { useMedicationTracking } from '../useMedicationTracking';

type Doses = readonly MedicationTaskInstance[];

/**
 * One recorded dose among several is enough, and an empty list gives false. The header button uses
 * this too, so its text agrees with whether a question follows.
 */
export const haveRecord = (doses: Doses): boolean => doses.flatMap(getRecords).length > 0;

/**
 * The limit holds for the question as a whole, not per medicine: three medicines with three
 * records each show the latest five of nine.
 */
const mostRecords = 5;

/** All that was recorded about the doses, and lately about their medicines, the latest first. */
function getLatestRecords(state: RootState, doses: Doses): RecordedDose[] {
  const tasks = getRecipientTasks(state, doses[0]?.care_recipient_id);
  // The history can hold the same records as the dose itself, hence the removal of repeats below.
  const records = doses.flatMap((dose) => [
    ...getRecords(dose),
    ...getMedicationScheduleHistory(dose, tasks),
  ]);
  // The cut comes last: before the sorting it could drop the latest record, and before the removal
  // of repeats it could waste places on doubles.
  return withoutRepeats(records).sort(compareEventsByTimestampDesc).slice(0, mostRecords);
}

/**
 * Leads to one more record of doses that have one, be it that they are given again or that a slip is corrected. The
 * question before says whose dose it is, and what is known of it by now.
 */
export function useRecordAgain(page: Doses) {
  const { t } = useTranslation();
  const { getState } = useStore<RootState>();
  const recipientId = page[0]?.care_recipient_id ?? '';
  const mayRecord = useMayRecordDose(recipientId);
  const askFirst = useAskFirst();
  const about = useMedicationTracking(page);
  // A ref changes at once, without waiting for a redraw, so a quick second press already finds it
  // set.
  const isAsking = useRef(false);

  const describe = (record: RecordedDose) => {
    // Goes by the page, not by the doses asked about: on a page of two medicines, records carry a
    // name even when only one is to be recorded.
    const name = page.length > 1 ? record.prescribed.product.full_name : '';
    return [name, describeRecord(record)].filter(Boolean).join(', ');
  };
  // Reads the store when the question is put, so records that arrived since the page was drawn are
  // included.
  const ask = (doses: Doses) => {
    // A single dose is named in the first line; for several, that line gives only the planned
    // time, taken from the first dose.
    const names = doses.length > 1 ? [] : doses.map(({ product }) => product.full_name);
    const whose = [...names, plannedTimeOf(doses[0])].filter(Boolean).join(', ');
    return askFirst({
      title: t('medication.record_again.title'),
      subtitle: [whose, ...getLatestRecords(getState(), doses).map(describe)].join('\n'),
      confirmText: t('medication.record_again.action'),
    });
  };
  return async (doses: Doses, openRecord: () => void) => {
    if (isAsking.current || !mayRecord()) return;
    if (!haveRecord(doses)) return openRecord();
    isAsking.current = true;
    void AnalyticsService.track('Click Re-administer Medication - Medication Management', about);
    const isMeant = await ask(doses);
    // Released before the answer is looked at, so that a no leaves the button usable.
    isAsking.current = false;
    if (!isMeant) return;
    void AnalyticsService.track('Re-administer Medication Confirmation - Medication Management', about);
    openRecord();
  };
}
