/*
 * Holds the shifts by day and the carer's own times on their way to the service. A time starts in
 * stagedActuals, moves to sentActuals when it is accepted, and disappears when a downloaded list
 * tells it; if a list lacks it, it goes back once to be sent again. Refused times stay staged
 * until they are told or given up, and outlive a logout in actualsOfOthers. Each download also
 * drops the days that nothing needs any longer.
 */
import { extractServerSideShiftActuals } from '@/domain/shifts';
import { instant } from '@/i18n/times/agencyTimes';
import { getToday } from '@/i18n/times/dates';
import { msPerMinute } from '@/utils/timeUnits';
import { downloadDone, downloadFailed, downloadStarted, type Download } from '../download';
import { mappedReducer } from '../mappedReducer';
import { isGivenUp, refusedAgain, refusedNow } from '../refusals';
import * as actions from './shiftsActions';
import type { KnownShift, ShiftActual, ShiftDay, ShiftsState } from './shiftsTypes';
import { getOpenShifts, getUnknownDaysBefore, getUnprovenDays } from './shiftTimes';

const { types } = actions;

export const initialState: ShiftsState = {
  shiftsPerDay: {},
  stagedActuals: [],
  sentActuals: [],
  actualsOfOthers: [],
};

/** What is known of the day stays in sight until there is news. */
const changeDay = (state: ShiftsState, date: string, change: Download & Partial<ShiftDay>): ShiftsState => ({
  ...state,
  shiftsPerDay: {
    ...state.shiftsPerDay,
    [date]: { shifts: [], ...state.shiftsPerDay[date], ...change },
  },
});

type Downloaded = ReturnType<typeof actions.getShiftsSuccess>;

/**
 * Keeps the days around now, the one on the screen, and those from which the carer has not checked out or whose times are
 * not proven. What was sent for the others, the services tell with them.
 */
function withoutOldDays(state: ShiftsState, { date, currentAgencyTimezone }: Downloaded): ShiftsState {
  const today = getToday(currentAgencyTimezone);
  const open = new Set(getOpenShifts(state).map(({ id }) => id));
  const kept = [date, today.toISODate(), today.plus({ days: 1 }).toISODate(), state.selectedDate];
  const unproven = getUnprovenDays(state);
  // The day just taken has its lastSyncAt by now, so these are the days among the last two that
  // were asked for and have not arrived.
  const awaited = getUnknownDaysBefore(state, today.toISODate());
  const entries = Object.entries(state.shiftsPerDay).filter(
    ([day, entry]) =>
      kept.includes(day) ||
      unproven.includes(day) ||
      awaited.includes(day) ||
      entry?.shifts.some(({ id }) => open.has(id)),
  );
  // Sent times whose shift is in none of the kept days go too, as no list could prove them any
  // more.
  const known = new Set(entries.flatMap(([, entry]) => entry?.shifts.map(({ id }) => id)));
  return {
    ...state,
    shiftsPerDay: Object.fromEntries(entries),
    sentActuals: state.sentActuals.filter(({ shiftId }) => known.has(shiftId)),
  };
}

/**
 * Whoever has checked in works, whatever the office has planned since: without the shift nobody could check out, nor see a
 * time that was refused.
 */
function getLostShifts(state: ShiftsState, { date, shifts }: Downloaded): KnownShift[] {
  // Staged times count beside open shifts, because a refused check-out closes its shift but must
  // still be seen on it.
  const worked = new Set([
    ...getOpenShifts(state).map(({ id }) => id),
    ...state.stagedActuals.map(({ shiftId }) => shiftId),
  ]);
  return (state.shiftsPerDay[date]?.shifts ?? [])
    .filter(({ id }) => worked.has(id) && !shifts.some((shift) => shift.id === id))
    .map((shift) => ({ ...shift, isTakenAway: true }));
}

function takeDownload(state: ShiftsState, download: Downloaded): ShiftsState {
  const { shifts, date, lastSyncAt, askedAt } = download;
  const times = extractServerSideShiftActuals(shifts);
  // Also another one than that made here: the office's own counts.
  const isTold = ({ shiftId, type }: ShiftActual) =>
    times.some((time) => time.shiftId === shiftId && time.type === type);
  // A list may be a little older than the answers of the service.
  const isMissed = ({ shiftId, timestamp, acceptedAt = timestamp }: ShiftActual) =>
    instant(acceptedAt) + msPerMinute <= askedAt && shifts.some((shift) => shift.id === shiftId);
  // `acceptedAt` is renewed at each delivery, so the minute starts afresh. Accepted at 06:50:00, a
  // time is missed by a list asked for at 06:51:00, but not by one asked for at 06:50:59.
  const untold = state.sentActuals
    .filter((actual) => !isTold(actual))
    .map((actual) => (isMissed(actual) ? { ...actual, timesMissed: (actual.timesMissed ?? 0) + 1 } : actual));
  // The first miss sends the time again. `timesMissed` stays with it, so the next miss makes 2,
  // and it remains in sentActuals as lost.
  const isToBeSentAgain = (actual: ShiftActual) => isMissed(actual) && actual.timesMissed === 1;
  const sentActuals = untold.filter((actual) => !isToBeSentAgain(actual));
  const stagedActuals = [
    ...untold.filter(isToBeSentAgain),
    ...state.stagedActuals.filter((actual) => !(actual.refusal && isTold(actual))),
  ];
  // Taken from the old state, since the new list replaces the day in the next step.
  const lost = getLostShifts(state, download);
  const byStart = (one: KnownShift, other: KnownShift) => instant(one.start) - instant(other.start);
  // The service's order is left alone unless shifts had to be put back.
  const all = lost.length ? [...shifts, ...lost].sort(byStart) : shifts;
  const next = changeDay(state, date, { shifts: all, ...downloadDone(lastSyncAt) });
  // The new times go in before the old days are dropped, because they decide which shifts are open
  // and which days unproven.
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
    // The time may be gone already, for example after a logout; then there is nothing to move.
    if (!accepted) return state;
    const { refusal: _, ...actual } = accepted;
    return {
      ...state,
      stagedActuals: state.stagedActuals.filter(({ id }) => id !== actualId),
      sentActuals: [...state.sentActuals, { ...actual, acceptedAt: new Date().toISOString() }],
    };
  },
  [types.SEND_SHIFT_ACTUAL_REFUSED]: (state, { actualId, caregiverId, agencyId }) => ({
    ...state,
    stagedActuals: state.stagedActuals
      .map((actual) => {
        if (actual.id !== actualId) return actual;
        // The first refusal is kept and counted on, so that isGivenUp can judge how long the time
        // has been refused.
        const refusal = actual.refusal ?? refusedNow();
        return { ...actual, refusal: { ...refusedAgain(refusal), caregiverId, agencyId } };
      })
      .filter(({ refusal }) => !refusal || !isGivenUp(refusal)),
  }),
  // Staged times without a refusal end here; the refused ones wait for their carer.
  LOGOUT: ({ stagedActuals, actualsOfOthers }) => ({
    ...initialState,
    actualsOfOthers: [...actualsOfOthers, ...stagedActuals.filter(({ refusal }) => refusal?.caregiverId)],
  }),
  // Carer and agency must both match. The carer's old times go in front of the staged ones, as
  // they are sent in that order.
  LOGIN_SUCCESS: (state, { user }) => {
    const { id, agency_id } = user.identity.user;
    const isOwn = ({ refusal }: ShiftActual) => refusal?.caregiverId === id && refusal.agencyId === agency_id;
    const own = state.actualsOfOthers.filter(isOwn);
    if (!own.length) return state;
    return {
      ...state,
      stagedActuals: [...own, ...state.stagedActuals],
      actualsOfOthers: state.actualsOfOthers.filter((actual) => !isOwn(actual)),
    };
  },
});
