import { DateTime } from 'luxon';
import { extractServerSideShiftActuals, type ScheduledShift, type ShiftTime } from '@/domain/shifts';
import { instant } from '@/i18n/times/agencyTimes';
import { getToday } from '@/i18n/times/dates';
import { msPerDay } from '@/utils/timeUnits';
import type { KnownShift, ShiftActual, ShiftsState } from './shiftsTypes';

export const getAllShifts = ({ shiftsPerDay }: ShiftsState): KnownShift[] =>
  Object.values(shiftsPerDay).flatMap((day) => day?.shifts ?? []);

/** All that the phone knows: made here, accepted since the last download, or downloaded. */
const getAllTimes = (state: ShiftsState): ShiftTime[] => [
  ...state.stagedActuals,
  ...state.sentActuals,
  ...extractServerSideShiftActuals(getAllShifts(state)),
];

/** The latest check-in or check-out of a shift. */
export const getLatestTime = (
  state: ShiftsState,
  shiftId: string,
  type: ShiftTime['type'],
): string | undefined =>
  getAllTimes(state)
    .filter(
      (time) => time.shiftId === shiftId && time.type === type && !Number.isNaN(instant(time.timestamp)),
    )
    .sort((one, other) => instant(one.timestamp) - instant(other.timestamp))
    .at(-1)?.timestamp;

/** The service has refused the time made here, or lost it twice. */
const isLost = ({ refusal, timesMissed = 0 }: ShiftActual) => !!refusal || timesMissed > 1;

/** The time made here is lost, and the service has none from the office yet. */
export function isTimeMissing(state: ShiftsState, shiftId: string, type: ShiftTime['type']): boolean {
  const isMeant = (time: ShiftTime) => time.shiftId === shiftId && time.type === type;
  return (
    [...state.stagedActuals, ...state.sentActuals].some((actual) => isLost(actual) && isMeant(actual)) &&
    !extractServerSideShiftActuals(getAllShifts(state)).some(isMeant)
  );
}

/** A check-out that is still missing a day after the planned end was forgotten. */
const isLongOver = ({ end }: ScheduledShift) => instant(end) + msPerDay < Date.now();

/** Whether it ended on an earlier day: it can't be begun any more, and keeps nobody from the next one. */
export const isShiftOver = ({ end }: ScheduledShift, zone: string) =>
  instant(end) < getToday(zone).toMillis();

/**
 * The known shifts with a check-in and no check-out, in the order of their check-ins. Whoever has begun another one after
 * the planned end has forgotten the check-out: the office sees to it.
 */
export function getOpenShifts(state: ShiftsState): KnownShift[] {
  const shifts = getAllShifts(state);
  const times = getAllTimes(state);
  const finished = new Set(times.flatMap(({ type, shiftId }) => (type === 'out' ? shiftId : [])));
  const isForgotten = ({ id, end }: ScheduledShift, begunAt: string) =>
    times.some(
      ({ type, shiftId, timestamp }) =>
        type === 'in' && shiftId !== id && instant(timestamp) >= Math.max(instant(end), instant(begunAt)),
    );
  return times.flatMap(({ type, shiftId, timestamp }) => {
    const shift = type === 'in' && !finished.has(shiftId) && shifts.find(({ id }) => id === shiftId);
    return shift && !isLongOver(shift) && !isForgotten(shift, timestamp) ? shift : [];
  });
}

/** A shift of these days may still be open. Asked for while nothing is known at all, and again if that fails. */
export function getUnknownDaysBefore({ shiftsPerDay }: ShiftsState, today: string): string[] {
  const isNothingKnown = Object.values(shiftsPerDay).every((day) => !day?.lastSyncAt);
  return [1, 2]
    .map((days) => DateTime.fromISO(today, { zone: 'utc' }).minus({ days }).toISODate()!)
    .filter((date) => isNothingKnown || (shiftsPerDay[date] && !shiftsPerDay[date].lastSyncAt));
}

/** The days of times that no download has told yet. */
export const getUnprovenDays = ({ shiftsPerDay, sentActuals }: ShiftsState): string[] => {
  const unproven = new Set(sentActuals.flatMap((actual) => (isLost(actual) ? [] : actual.shiftId)));
  return Object.keys(shiftsPerDay).filter((day) =>
    shiftsPerDay[day]?.shifts.some(({ id }) => unproven.has(id)),
  );
};
