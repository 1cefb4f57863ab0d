import type { ScheduledShift, ShiftTime } from '@/domain/shifts';
import { fromISO, getToday, readISO } from '@/i18n/times/dates';
import { traceSelector } from '@/services/vendors/tracing';
import { msPerDay } from '@/utils/timeUnits';
import { notDownloaded } from '../download';
import type { RootState } from '../rootState';
import { getCurrentTimezone, getCurrentUser } from '../user/userSelectors';
import type { KnownShift, ShiftDay } from './shiftsTypes';
import { getAllShifts, getLatestTime, getOpenShifts, isTimeMissing } from './shiftTimes';

const neverAskedFor: ShiftDay = { shifts: [], ...notDownloaded };

export const getShiftsPerDay = traceSelector(
  'getShiftsPerDay',
  (state: RootState, date: string): ShiftDay => state.shifts.shiftsPerDay[date] ?? neverAskedFor,
);

/** Neither downloaded since the day began nor on its way. */
export function isDayMissing(state: RootState, date: string): boolean {
  const { loading, lastSyncAt } = getShiftsPerDay(state, date);
  const downloadedAt = readISO(lastSyncAt);
  return !loading && !(downloadedAt && downloadedAt >= fromISO(date, getCurrentTimezone(state)));
}

export const getSelectedDate = traceSelector(
  'getSelectedDate',
  (state: RootState): string => state.shifts.selectedDate ?? getToday(getCurrentTimezone(state)).toISODate(),
);

/** Nothing once its day is no longer kept. */
export const getShift = (state: RootState, shiftId: string): KnownShift | undefined =>
  getAllShifts(state.shifts).find(({ id }) => id === shiftId);

/** The office has cancelled it, or given it to somebody else: its day was downloaded without it. */
export function isShiftTakenAway(state: RootState, { id, start }: ScheduledShift): boolean {
  const day = fromISO(start, getCurrentTimezone(state)).toISODate();
  return !getShift(state, id) && !!day && !!getShiftsPerDay(state, day).lastSyncAt;
}

export const getNoteForShift = traceSelector(
  'getNotesForShift',
  (state: RootState, shiftId: string) => getShift(state, shiftId)?.note,
);

export const getStagedActuals = traceSelector(
  'getStagedActuals',
  (state: RootState) => state.shifts.stagedActuals,
);

/** Times that only this phone has, and that the service may still take. */
export const hasUnsentActuals = traceSelector('hasUnsentActuals', (state: RootState) =>
  getStagedActuals(state).some(({ refusal }) => !refusal),
);

/** Whether a time waits for its next chance: each day also one that was refused. */
export const isActualDue = (state: RootState) =>
  getStagedActuals(state).some(
    ({ refusal }) => !refusal || Math.abs(Date.now() - Date.parse(refusal.refusedAt)) >= msPerDay,
  );

export const getCheckInTimestamp = traceSelector('getCheckInTimestamp', (state: RootState, shiftId: string) =>
  getLatestTime(state.shifts, shiftId, 'in'),
);

export const getCheckOutTimestamp = traceSelector(
  'getCheckOutTimestamp',
  (state: RootState, shiftId: string) => getLatestTime(state.shifts, shiftId, 'out'),
);

/** Whether the office has to enter a time that the service refused. */
export const mustOfficeEnterTime = traceSelector(
  'mustOfficeEnterTime',
  (state: RootState, shiftId: string, type: ShiftTime['type']) => isTimeMissing(state.shifts, shiftId, type),
);

export const getInProgressShift = traceSelector(
  'getInProgressShifts',
  (state: RootState): ScheduledShift | undefined => {
    const me = getCurrentUser(state)?.id;
    return getOpenShifts(state.shifts).find(({ caregiver_id }) => caregiver_id === me);
  },
);
