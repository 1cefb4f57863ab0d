/*
 * Downloads a client's past medication tasks for a span of time, groups them by day and puts the
 * result for the reducer, or a failure if anything throws. The filters travel with both outcomes,
 * so the reducer knows whose history to change.
 */
import { call, put } from 'typed-redux-saga';
import type { MedicationTaskInstance } from '@/domain/taskInstances';
import { readTime } from '@/i18n/times/agencyTimes';
import { fetchMedicationHistory } from '@/services/records/tasks';
import { traceSaga } from '@/services/vendors/tracing';
import type { ActionOf } from '../actionOf';
import { takeLatestWhileOnline } from '../watchers';
import {
  getResidentMedicationTaskHistoryFailure,
  getResidentMedicationTaskHistorySuccess,
  types,
} from './medicationTaskHistoryActions';
import type { HistoryDay, HistoryFilters } from './medicationTaskHistoryTypes';

/**
 * Days come out in the order in which their first task appears, since a Map keeps the order of
 * insertion; nothing is sorted here.
 */
export function groupTasksByDay(instances: readonly MedicationTaskInstance[]): HistoryDay[] {
  const days = new Map<string, MedicationTaskInstance[]>();
  for (const instance of instances) {
    // With a clock one hour ahead of UTC, 08:00 on 12 May belongs to the day
    // 2026-05-11T23:00:00.000Z.
    const date = readTime(instance.timestamp)!.startOf('day').toUTC().toISO();
    days.set(date, [...(days.get(date) ?? []), instance]);
  }
  return [...days].map(([date, item]) => ({ date, item }));
}

function* medicationHistoryWorker({
  meta: { page },
  filters,
}: ActionOf<'GET_RESIDENT_MEDICATION_TASK_HISTORY'>) {
  try {
    const window = { begin: filters.beginFilterDate, end: filters.endFilterDate };
    const instances = yield* call(fetchMedicationHistory, filters.recipientId, window);
    yield* put(getResidentMedicationTaskHistorySuccess(groupTasksByDay(instances), page, filters));
  } catch {
    // Also reached when a timestamp can't be read, so that loading ends in that case too.
    yield* put(getResidentMedicationTaskHistoryFailure(filters));
  }
}

export function* medicationHistorySaga() {
  yield* takeLatestWhileOnline(
    types.GET_RESIDENT_MEDICATION_TASK_HISTORY,
    traceSaga('medicationHistoryWorker', medicationHistoryWorker),
    ({ filters }: { filters: HistoryFilters }) => getResidentMedicationTaskHistoryFailure(filters),
    ({ filters }: { filters: HistoryFilters }) => filters.recipientId,
  );
}
