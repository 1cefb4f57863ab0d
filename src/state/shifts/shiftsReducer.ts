import { extractServerSideShiftActuals } from '@/domain/shifts';
import { getToday } from '@/i18n/times/dates';
import { instant } from '@/i18n/times/deviceDates';
import { msPerDay } from '@/utils/timeUnits';
import { downloadDone, downloadFailed, downloadStarted, type Download } from '../download';
import { mappedReducer } from '../mappedReducer';
import * as actions from './shiftsActions';
import type { ShiftActual, ShiftDay, ShiftsState } from './shiftsTypes';
import { getOpenShifts } from './shiftTimes';

const { types } = actions;

export const initialState: ShiftsState = { shiftsPerDay: {}, stagedActuals: [], sentActuals: [] };

/** What is known of the day stays in sight until there is news. */
const changeDay = (state: ShiftsState, date: string, change: Download & Partial<ShiftDay>): ShiftsState => ({
  ...state,
  shiftsPerDay: {
    ...state.shiftsPerDay,
    [date]: { shifts: [], ...state.shiftsPerDay[date], ...change },
  },
});

type Downloaded = ReturnType<typeof actions.getShiftsSuccess>;

/** A week later the office has entered a refused time, or never will. */
const msOffered = 7 * msPerDay;

/**
 * Keeps the days around now, the one on the screen, and those from which the carer has not checked out. What was sent for
 * the others, the services tell with them.
 */
function withoutOldDays(state: ShiftsState, { date, currentAgencyTimezone }: Downloaded): ShiftsState {
  const today = getToday(currentAgencyTimezone);
  const open = new Set(getOpenShifts(state).map(({ id }) => id));
  const kept = [date, today.toISODate(), today.plus({ days: 1 }).toISODate(), state.selectedDate];
  const entries = Object.entries(state.shiftsPerDay).filter(
    ([day, entry]) => kept.includes(day) || entry?.shifts.some(({ id }) => open.has(id)),
  );
  const known = new Set(entries.flatMap(([, entry]) => entry?.shifts.map(({ id }) => id)));
  return {
    ...state,
    shiftsPerDay: Object.fromEntries(entries),
    sentActuals: state.sentActuals.filter(({ shiftId }) => known.has(shiftId)),
    stagedActuals: state.stagedActuals.filter(
      ({ isRefused, timestamp }) => !isRefused || instant(timestamp) + msOffered > Date.now(),
    ),
  };
}

function takeDownload(state: ShiftsState, download: Downloaded): ShiftsState {
  const { shifts, date, lastSyncAt, known } = download;
  const isInAnswer = ({ id, shiftId }: ShiftActual) =>
    known.includes(id) && shifts.some((shift) => shift.id === shiftId);
  const sentActuals = state.sentActuals.filter((actual) => !isInAnswer(actual));
  const times = extractServerSideShiftActuals(shifts);
  // The office has entered the time that was refused: its own counts.
  const isReplaced = ({ isRefused, shiftId, type }: ShiftActual) =>
    isRefused && times.some((time) => time.shiftId === shiftId && time.type === type);
  const stagedActuals = state.stagedActuals.filter((actual) => !isReplaced(actual));
  const next = changeDay(state, date, { shifts, ...downloadDone(lastSyncAt) });
  return withoutOldDays({ ...next, sentActuals, stagedActuals }, download);
}

const stage =
  (type: ShiftActual['type']) =>
  (
    state: ShiftsState,
    {
      actualId: id,
      shiftId,
      timestamp,
    }: ReturnType<typeof actions.shiftCheckIn | typeof actions.shiftCheckOut>,
  ): ShiftsState => ({
    ...state,
    stagedActuals: [...state.stagedActuals, { id, type, shiftId, timestamp }],
  });

export const shiftsReducer = mappedReducer(initialState, {
  [types.GET_SHIFTS]: (state, { payload }) => changeDay(state, payload.date, downloadStarted),
  [types.GET_SHIFTS_SUCCESS]: takeDownload,
  [types.GET_SHIFTS_FAILURE]: (state, { date }) => changeDay(state, date, downloadFailed),
  [types.SHIFTS_SELECT_DATE]: (state, { date }) => ({
    ...state,
    selectedDate: date,
  }),
  [types.SHIFT_CHECK_IN]: stage('in'),
  [types.SHIFT_CHECK_OUT]: stage('out'),
  [types.SEND_SHIFT_ACTUAL_SUCCESS]: (state, { actualId }) => {
    const accepted = state.stagedActuals.find(({ id }) => id === actualId);
    if (!accepted) return state;
    const { isRefused: _, ...actual } = accepted;
    return {
      ...state,
      stagedActuals: state.stagedActuals.filter(({ id }) => id !== actualId),
      sentActuals: [...state.sentActuals, actual],
    };
  },
  [types.SEND_SHIFT_ACTUAL_REFUSED]: (state, { actualId }) => ({
    ...state,
    stagedActuals: state.stagedActuals.map((actual) =>
      actual.id === actualId ? { ...actual, isRefused: true } : actual,
    ),
  }),
});
