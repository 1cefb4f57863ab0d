/*
 * Drives the shifts saga on a TestPhone against a sandboxed service, with the clock set by hand to
 * London times. Each test starts on the same morning with the day's list downloaded, then
 * dispatches actions, moves the clock or switches the connection, and waits until the state has
 * settled. What reached the service is read from the sandbox's log of requests. Where a test needs
 * a list of its own, it dispatches getShiftsSuccess directly instead of downloading.
 */
import { DateTime } from 'luxon';
import type { ScheduledShift } from '@/domain/shifts';
import { captureException } from '@/services/vendors/errorReporting';
import { setTime } from '../../../test/basics/setTime';
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import { TestPhone } from '../../../test/TestPhone';
import { appStateUpdate } from '../app/appActions';
import { getLogoutObstacle } from '../logoutObstacle';
import { loginSuccess, logout } from '../user/userActions';
import { getCurrentUser } from '../user/userSelectors';
import { LogoutReason } from '../user/userTypes';
import { getVisitsFailure } from '../visits/visitsActions';
import * as actions from './shiftsActions';
import { shiftsSaga } from './shiftsSaga';
import {
  getCheckInTimestamp,
  getCheckOutTimestamp,
  getInProgressShift,
  isShiftTakenAway,
  getSelectedDate,
  getShift,
  getShiftsPerDay,
  getStagedActuals,
  mustOfficeEnterTime,
} from './shiftsSelectors';
import { isShiftOver } from './shiftTimes';

jest.mock('@/services/vendors/errorReporting');

const sandbox = sandboxForTests();
let phone: TestPhone;

const zone = 'Europe/London';
const today = '2026-05-12';
const tomorrow = '2026-05-13';
const at = (time: string) => DateTime.fromISO(time, { zone });
/**
 * The text carries London's offset, +01:00 in May, so it can be compared as it is with what the
 * service received.
 */
const now = () => DateTime.local({ zone }).toISO();
const { getShifts, selectDate, shiftCheckIn, shiftCheckOut, types } = actions;

const day = (date: string) => getShiftsPerDay(phone.state, date);
const shiftOf = (date: string, name: string) => day(date).shifts.find((shift) => shift.name === name)!;
const settled = (date: string) => phone.until(() => !day(date).loading);
const allSent = () => phone.until((state) => !getStagedActuals(state).length);
/**
 * The posts come with their status, so a test can tell a time that was sent twice from one that
 * was answered differently.
 */
const posts = async () =>
  (await sandbox.requests('/check-(in|out)$')).map(({ path, status, body }) => ({
    kind: path.split('/').at(-1),
    status,
    ...(body as { timestamp: string }),
  }));

/**
 * The clock is set before the phone starts, because the phone takes its "today" from it.
 */
async function goTo(time: string) {
  setTime(at(time).toMillis());
  await sandbox.reset('day', at(`${today}T06:50`).toISO()!);
  // The services' clock does not follow the phone's.
  await sandbox.change({ tokens: { accessSeconds: 90 * 86_400 } });
  phone = await openSignedIn(sandbox, shiftsSaga);
  phone.connect(true);
  // Without this wait a test could look for its shifts in a day that is still empty.
  await phone.until(() => !!day(today).lastSyncAt);
}

beforeEach(() => goTo(`${today}T06:50`));
// The phone is stopped before the real clock returns and before held requests are let go, so that
// neither sets it going again.
afterEach(async () => {
  expect(phone.failures).toEqual([]);
  phone.kill();
  jest.useRealTimers();
  await sandbox.release();
});

test('a check-in made offline outlives the list that was read before it arrived', async () => {
  const { id } = shiftOf(today, 'Early shift');
  phone.connect(false);
  const timestamp = now();
  phone.dispatch(shiftCheckIn(id, timestamp));
  expect(getLogoutObstacle(phone.state)).toEqual({ kind: 'shift_times' });

  // Restarted, the phone asks for the day before the connection has been told of, and hears last what was true first.
  await phone.persistor.flush();
  phone.kill();
  phone = await TestPhone.start(shiftsSaga);
  // The list as it was before the delivery, without the check-in; it is played back below as a
  // late answer.
  const old = day(today).shifts;
  phone.connect(true);
  await allSent();
  await settled(today);
  expect(getCheckInTimestamp(phone.state, id)).toBe(timestamp);
  phone.dispatch(shiftCheckOut(id, now()));
  await allSent();
  // This list was asked for less than a minute after the times were accepted, so their absence
  // from it does not count as a miss. They stay in sentActuals, and the check-out still ends the
  // shift.
  phone.dispatch(actions.getShiftsSuccess(old, today, now(), zone, Date.now()));
  expect(getInProgressShift(phone.state)).toBeUndefined();
  expect(getCheckOutTimestamp(phone.state, id)).toBeDefined();

  phone.dispatch(getShifts(today));
  await settled(today);
  // Once a list tells both times, the phone's own copies are no longer needed.
  expect(phone.state.shifts.sentActuals).toEqual([]);
  expect(getCheckInTimestamp(phone.state, id)).toBe(timestamp);
  expect((await posts()).map(({ kind }) => kind)).toEqual(['check-in', 'check-out']);
});

// Planned from 22:00 to 06:00, the shift is listed under the day it starts. That day has to
// survive the downloads of the next one, or nobody could check out.
test('a night shift stays in progress over midnight, until a day after its end', async () => {
  const night = {
    ...(shiftOf(today, 'Evening shift') as ScheduledShift & { agency_id: string }),
    id: 'night',
    start: `${today}T22:00:00+01:00`,
    end: `${tomorrow}T06:00:00+01:00`,
    agency_id: getCurrentUser(phone.state)!.agency_id!,
  };
  await sandbox.change({ shifts: { night } });
  phone.dispatch(getShifts(today));
  await settled(today);
  setTime(at(`${today}T22:01`).toMillis());
  phone.dispatch(shiftCheckIn('night', now()));
  await allSent();

  const download = async (date: string) => {
    phone.dispatch(getShifts(date));
    await settled(date);
  };
  setTime(at(`${tomorrow}T00:10`).toMillis());
  // Whether the service lists the shift on the second day or not.
  phone.dispatch(actions.getShiftsSuccess([], tomorrow, now(), zone, Date.now()));
  expect(getInProgressShift(phone.state)?.id).toBe('night');
  await download(tomorrow);
  expect(getInProgressShift(phone.state)?.id).toBe('night');

  // The planned end was 06:00 on the 13th. At 06:01 on the 14th a day and a minute have passed, so
  // the shift no longer counts as open, and its day goes with the next download.
  setTime(at('2026-05-14T06:01').toMillis());
  await download('2026-05-14');
  expect(getInProgressShift(phone.state)).toBeUndefined();
  expect(Object.keys(phone.state.shifts.shiftsPerDay)).toEqual(['2026-05-14']);
});

// The logout empties the days, so the phone has to learn of the check-in from the service again.
test('a shift that began yesterday is still open after a switch to another agency and back', async () => {
  const { id, ...evening } = shiftOf(today, 'Evening shift');
  phone.dispatch(shiftCheckIn(id, evening.start));
  await allSent();
  setTime(at(`${tomorrow}T06:00`).toMillis());
  const { user } = phone.state.user;
  phone.dispatch(logout(false, LogoutReason.SWITCHING_AGENCY));
  phone.dispatch(loginSuccess(user as never));
  phone.dispatch(getVisitsFailure(at(tomorrow)));
  // While no day is known, getUnknownDaysBefore names the two days before today, here the 12th and
  // the 11th. The open shift comes back with the first of them.
  await phone.until((state) => getInProgressShift(state)?.id === id);
  await settled(tomorrow);
  expect(getInProgressShift(phone.state)?.id).toBe(id);
});

test('a forgotten check-out hides no later shift, and instants decide which time is the latest', async () => {
  const { id } = shiftOf(today, 'Evening shift');
  phone.connect(false);
  // No known shift has this id, so getOpenShifts passes over the check-in instead of reporting a
  // shift without data.
  phone.dispatch(shiftCheckIn('gone', now()));
  phone.dispatch(shiftCheckIn(id, `${today}T10:00:00.000Z`));
  // 10:30 at +01:00 is 09:30 in UTC, so the check-in above, at 10:00 UTC, is the later one,
  // although its text sorts first and it was made first.
  phone.dispatch(shiftCheckIn(id, `${today}T10:30:00.000+01:00`));
  expect(getInProgressShift(phone.state)?.id).toBe(id);
  expect(getCheckInTimestamp(phone.state, id)).toBe(`${today}T10:00:00.000Z`);
});

// Two rules meet here: isShiftOver turns at midnight after the planned end, while the shift stays
// open until another is begun after that end or a day has passed.
test('a forgotten check-out holds back the next shift until the day is over, and leads back to its own until that is begun', async () => {
  const evening = shiftOf(today, 'Evening shift');
  phone.dispatch(shiftCheckIn(evening.id, now()));
  phone.dispatch(getShifts(tomorrow));
  await settled(tomorrow);
  const next = shiftOf(tomorrow, 'Early shift');
  const current = () => {
    const shift = getInProgressShift(phone.state);
    return [shift?.id, shift && isShiftOver(shift, zone)];
  };
  setTime(at(`${today}T23:59`).toMillis());
  expect(current()).toEqual([evening.id, false]);
  // Two minutes later the planned end lies before the start of today, so the shift is over, yet
  // still the one in progress.
  setTime(at(`${tomorrow}T00:01`).toMillis());
  expect(current()).toEqual([evening.id, true]);
  setTime(at(`${tomorrow}T07:00`).toMillis());
  // This check-in comes after the evening shift's planned end, which marks the evening check-out
  // as forgotten.
  phone.dispatch(shiftCheckIn(next.id, now()));
  expect(current()).toEqual([next.id, false]);
  // Forgetting makes up no check-out: the time stays open for the office.
  expect(getCheckOutTimestamp(phone.state, evening.id)).toBeUndefined();
});

// A later check-in elsewhere marks a shift as forgotten only if it also follows the shift's own
// check-in. Here the evening was begun at 15:00 and the early shift at 17:00, so the early one
// stays open, although its planned end had passed.
test('a shift that was begun after its planned end is in progress, whatever was worked before', () => {
  const [early, evening] = [shiftOf(today, 'Early shift'), shiftOf(today, 'Evening shift')];
  phone.connect(false);
  setTime(at(`${today}T15:00`).toMillis());
  phone.dispatch(shiftCheckIn(evening.id, now()));
  setTime(at(`${today}T17:00`).toMillis());
  phone.dispatch(shiftCheckOut(evening.id, now()));
  phone.dispatch(shiftCheckIn(early.id, now()));
  expect(getInProgressShift(phone.state)?.id).toBe(early.id);
});

test('only a download without it says that a shift was taken away', async () => {
  const shift = shiftOf(today, 'Early shift');
  const isGone = () => isShiftTakenAway(phone.state, shift);
  // An empty list for tomorrow says nothing about a shift of today.
  phone.dispatch(actions.getShiftsSuccess([], tomorrow, now(), zone, Date.now()));
  expect(isGone()).toBe(false);
  phone.dispatch(actions.getShiftsSuccess([], today, now(), zone, Date.now()));
  expect(isGone()).toBe(true);
  // By the 20th the shift's day has been dropped, so there is no list left that could lack the
  // shift.
  setTime('2026-05-20T06:00:00Z');
  phone.dispatch(actions.getShiftsSuccess([], '2026-05-20', now(), zone, Date.now()));
  expect(isGone()).toBe(false);
});

test('who works on a shift that the office has cancelled keeps it, and can check out', async () => {
  const { id } = shiftOf(today, 'Early shift');
  phone.dispatch(shiftCheckIn(id, now()));
  await allSent();
  // The sandbox stops listing the shift, as if the office had deleted it.
  await sandbox.change({ shifts: { [id]: null } });
  const download = async () => {
    phone.dispatch(getShifts(today));
    await settled(today);
  };
  await download();
  // The reducer puts the shift back into the list from the day it knew before, with the mark
  // isTakenAway.
  expect(getInProgressShift(phone.state)).toMatchObject({ id, isTakenAway: true });
  expect(phone.state.popup.displayGenericPopup).toBe(false);

  // The service no longer takes her time: the page of the shift says whom to ask.
  phone.dispatch(shiftCheckOut(id, now()));
  await phone.until((state) => getStagedActuals(state).some(({ refusal }) => refusal));
  await download();
  // The refused check-out counts as a check-out, so nothing is in progress any more. Because it is
  // still staged, it also keeps the shift in the list through another download.
  expect(getInProgressShift(phone.state)).toBeUndefined();
  expect([!!getShift(phone.state, id), mustOfficeEnterTime(phone.state, id, 'out')]).toEqual([true, true]);
});

test('every chosen day is downloaded, and stays while another one is', async () => {
  // The second choice follows at once, while the first download is still under way, and must not
  // cancel it.
  phone.dispatch(selectDate('2026-05-15'));
  phone.dispatch(selectDate('2026-05-16'));
  await Promise.all(['2026-05-15', '2026-05-16'].map(settled));
  phone.dispatch(getShifts(today));
  await settled(today);
  // The 16th is the selected date, which is why the download of today leaves it in place.
  expect(day('2026-05-16').shifts).toHaveLength(2);

  const { lastSyncAt } = day('2026-05-16');
  // One failure is enough: loading and error are laid over what is known of the day, so the shifts
  // and their lastSyncAt remain.
  await sandbox.rule({ path: '/shifts', status: 500, body: {}, times: 1 });
  phone.dispatch(getShifts('2026-05-16'));
  expect(day('2026-05-16')).toMatchObject({ loading: true, lastSyncAt });
  await settled('2026-05-16');
  expect(day('2026-05-16')).toMatchObject({ error: true, lastSyncAt });

  phone.connect(false);
  phone.dispatch(selectDate('2026-05-17'));
  // Offline, the day fails at once instead of loading without end, and it has no lastSyncAt as it
  // was never downloaded.
  expect(day('2026-05-17')).toEqual({ shifts: [], loading: false, error: true });
  phone.connect(true);
  await phone.until(() => day('2026-05-17').shifts.length > 0);

  // Without a date the selection follows the clock, so after midnight it is the new day.
  phone.dispatch(selectDate());
  setTime(at(`${tomorrow}T08:00`).toMillis());
  expect(getSelectedDate(phone.state)).toBe(tomorrow);
});

// No getShifts is dispatched here: the shifts have to be asked for by what the app does anyway.
test('the day’s shifts are there before anybody opens their list, asked for once', async () => {
  const downloads = async () => (await sandbox.requests('/shifts/shifts$')).length;
  const before = await downloads();
  // Today is already downloaded, so this must not ask for it again; the one extra request counted
  // below is tomorrow's.
  phone.dispatch(getVisitsFailure(at(today)));
  setTime(at(`${tomorrow}T06:50`).toMillis());
  phone.dispatch(appStateUpdate('active'));
  phone.dispatch(getVisitsFailure(at(tomorrow)));
  await phone.until(() => !!day(tomorrow).lastSyncAt);
  phone.dispatch(appStateUpdate('active'));
  await settled(tomorrow);
  expect(await downloads()).toBe(before + 1);
});

test('a download that the end of the app cut short is over', async () => {
  // The answer is held back, so the day is still loading when the state is stored. That answer
  // can't reach the restarted phone, and a day left loading would never settle.
  await sandbox.rule({ path: '/shifts', hold: true });
  phone.dispatch(getShifts(tomorrow));
  await phone.persistor.flush();
  phone.kill();
  phone = await TestPhone.start(shiftsSaga);
  expect(day(tomorrow).loading).toBe(false);
});

test('the day is that of the agency, and the request is as the service reads it', async () => {
  // The first request is the one made while the test was set up. Its bounds are London's midnight
  // and the last millisecond of the same day, not those of UTC.
  const [request] = await sandbox.requests('/shifts/shifts$');
  expect(request?.query).toEqual({
    start: `${today}T00:00:00.000+01:00`,
    end: `${today}T23:59:59.999+01:00`,
    caregiver_id: getCurrentUser(phone.state)!.id,
    'include_additional_fields[0]': 'note',
  });
});

// These answers say that the service can't take the time now. It must stay staged without a
// refusal, hold back a logout, and go out once the service answers again.
test.each([503, 429])('a service that answers %s has refused no time', async (status) => {
  await sandbox.rule({ path: '/check-in', status, body: {} });
  phone.dispatch(shiftCheckIn(shiftOf(today, 'Early shift').id, now()));
  await phone.until(() => phone.count('REPORT_ERROR') > 0);
  expect(getLogoutObstacle(phone.state)).toEqual({ kind: 'shift_times' });
  await sandbox.release();
  phone.connect(true);
  await allSent();
});

// The held check-in keeps the first delivery under way while a new connection and a check-out both
// ask for another one. A second delivery in parallel would post the check-in twice.
test('one delivery at a time, each time once; a refused one is told once and holds up nothing', async () => {
  const [early, late] = day(today).shifts as [ScheduledShift, ScheduledShift];
  await sandbox.rule({ path: '/check-in', hold: true, times: 1 });
  phone.dispatch(shiftCheckIn(early.id, now()));
  // Only the sandbox knows that the request has arrived, not the phone's state, so this asks again
  // every 5 milliseconds.
  while (!(await posts()).length) await new Promise((resolve) => setTimeout(resolve, 5));
  phone.connect(true);
  phone.dispatch(shiftCheckOut(early.id, now()));
  await sandbox.release();
  await allSent();
  expect((await posts()).map(({ kind }) => kind)).toEqual(['check-in', 'check-out']);

  // Reports from before don't count: the single call expected below is that of the first refusal.
  jest.mocked(captureException).mockClear();
  await sandbox.rule({ path: '/check-in', status: 404, body: {} });
  phone.dispatch(shiftCheckIn(late.id, now()));
  await phone.until((state) => !!getStagedActuals(state)[0]?.refusal);
  // The new connection tries the refused time again. It is refused a second time, which must
  // neither show a snackbar nor make a report.
  phone.connect(true);
  await phone.until(() => phone.count(types.SEND_SHIFT_ACTUAL_REFUSED) > 1);
  phone.dispatch(shiftCheckOut(late.id, now()));
  await phone.until((state) => getStagedActuals(state).length === 1);
  expect(phone.count('SHOW_SNACKBAR')).toBe(1);
  expect(captureException).toHaveBeenCalledTimes(1);
  expect(getStagedActuals(phone.state)).toMatchObject([{ type: 'in', refusal: {} }]);
  // A refused time survives the logout, so it is no reason to hold the carer back.
  expect(getLogoutObstacle(phone.state)).toBeNull();

  // The office enters its own check-in for the shift. The download that tells it removes the
  // refused one, and the office's time is shown.
  const check_in = `${today}T17:25:00+01:00`;
  await sandbox.change({ shifts: { [late.id]: { actuals: { [late.caregiver_id]: { check_in } } } } });
  phone.dispatch(getShifts(today));
  await phone.until((state) => !getStagedActuals(state).length);
  expect(getCheckInTimestamp(phone.state, late.id)).toBe(check_in);
});

const refusal = { path: '/check-(in|out)$', status: 404, body: {} };

test('times go with their day once the service has told them; a refused one when it was refused for a week', async () => {
  const [early, late] = day(today).shifts as [ScheduledShift, ScheduledShift];
  phone.dispatch(shiftCheckIn(early.id, now()));
  phone.dispatch(shiftCheckOut(early.id, now()));
  await allSent();
  await sandbox.rule(refusal);
  phone.dispatch(shiftCheckIn(late.id, now()));
  await phone.until((state) => getStagedActuals(state).every((actual) => actual.refusal));
  // Each call moves the clock to another day, lets the refused time be refused once more, and
  // gives the number of times still staged.
  const numberOfRefusedOn = async (date: string) => {
    setTime(at(`${date}T07:00`).toMillis());
    const refusals = phone.count(types.SEND_SHIFT_ACTUAL_REFUSED);
    phone.connect(true);
    await phone.until(() => phone.count(types.SEND_SHIFT_ACTUAL_REFUSED) > refusals);
    await phone.until((state) => !state.shifts.sentActuals.length);
    return getStagedActuals(phone.state).length;
  };
  // The clock jumps ahead, which is one day.
  expect(await numberOfRefusedOn('2026-07-01')).toBe(1);
  for (let date = 2; date < 7; date++) expect(await numberOfRefusedOn(`2026-07-0${date}`)).toBe(1);
  // The refusals of 1 to 6 July leave the time staged. The one of the 7th is on the seventh day
  // after the first refusal, counting the jump from May as one day, and drops it.
  expect(await numberOfRefusedOn('2026-07-07')).toBe(0);
  expect(Object.keys(phone.state.shifts.shiftsPerDay)).not.toContain(today);
});

test('a time that a strange network swallowed stays in sight, and reaches the service later', async () => {
  const { id } = shiftOf(today, 'Early shift');
  // This answers all requests under the path with 200 and a text, as a network's sign-in page
  // might. The check-in looks accepted, though the service never saw it.
  await sandbox.rule({ path: '/shifts/', status: 200, body: 'OK' });
  const timestamp = now();
  phone.dispatch(shiftCheckIn(id, timestamp));
  await allSent();
  phone.connect(true);
  // The same answer is no list of shifts, so the download fails and can't yet show that the time
  // is lacking.
  await phone.until(() => day(today).error);
  await sandbox.release();
  // The carer looks again the next day, and the service has a day without that time.
  setTime(at(`${tomorrow}T06:50`).toMillis());
  phone.connect(false);
  phone.connect(true);
  // The day of an unproven time is asked for again. Its list has the shift but not the check-in,
  // so the time goes back among the staged ones.
  await phone.until((state) => getStagedActuals(state).length > 0);
  expect(getCheckInTimestamp(phone.state, id)).toBe(timestamp);
  phone.dispatch(getShifts(tomorrow));
  await allSent();
  const { shifts } = await sandbox.world();
  // The service gets the moment of the check-in, not that of the second delivery.
  expect(Object.values(shifts[id]!.actuals!)).toEqual([{ check_in: timestamp }]);
  phone.connect(true);
  await phone.until((state) => !state.shifts.sentActuals.length);
  // 200 was the strange network's answer, 204 is the service's own.
  expect((await posts()).map(({ status }) => status)).toEqual([200, 204]);
});

test('a time that a list lacks is sent again once, a minute later; after that the office has to enter it', async () => {
  const { id } = shiftOf(today, 'Early shift');
  await sandbox.rule({ path: '/check-in$', status: 200 });
  phone.dispatch(shiftCheckIn(id, now()));
  await allSent();
  const numbersOfPosts: number[] = [];
  // Seconds since the time was last accepted: 0 and 59 are too early to judge, 61 is the first
  // miss and sends it again. Then 59 is too early once more, and 61 is the second miss, after
  // which nothing more is sent. The office has to enter the time from that fifth pass on.
  for (const seconds of [0, 59, 2, 59, 2, 60]) {
    setTime(Date.now() + seconds * 1000);
    phone.dispatch(getShifts(today));
    await settled(today);
    phone.connect(true);
    await allSent();
    await settled(today);
    numbersOfPosts.push((await posts()).length);
    expect(mustOfficeEnterTime(phone.state, id, 'in')).toBe(numbersOfPosts.length > 4);
  }
  expect(numbersOfPosts).toEqual([1, 1, 2, 2, 2, 2]);
  expect(new Set((await posts()).map(({ timestamp }) => timestamp)).size).toBe(1);
});

test('a refused time outlives a logout, and goes out under the sign-in of its carer alone', async () => {
  await sandbox.rule(refusal);
  const { id } = shiftOf(today, 'Early shift');
  phone.dispatch(shiftCheckIn(id, now()));
  await phone.until((state) => !!getStagedActuals(state)[0]?.refusal);
  const { user } = phone.state.user;
  const signInAs = async (changes: object) => {
    phone.dispatch(logout(true));
    const { identity } = user!;
    phone.dispatch(
      loginSuccess({
        ...user!,
        identity: { ...identity!, user: { ...identity!.user, ...changes } },
      } as never),
    );
  };
  // From here on the service would take the time, so only the sign-in decides whether it goes out.
  await sandbox.release();
  // The same carer in another agency counts as somebody else, so both ids are tried on their own.
  for (const other of [{ id: 'somebody else' }, { agency_id: 'another agency' }]) {
    await signInAs(other);
    expect(getStagedActuals(phone.state)).toEqual([]);
    expect(getCheckInTimestamp(phone.state, id)).toBeUndefined();
  }
  await signInAs({});
  expect(getStagedActuals(phone.state)).toHaveLength(1);
  await allSent();
});

test('a logout ends the download and the delivery under way', async () => {
  const { id } = shiftOf(today, 'Early shift');
  // The check-in is held, so the check-out waits behind it and the logout comes in the middle of
  // the delivery.
  await sandbox.rule({ path: '/check-in', hold: true });
  phone.dispatch(shiftCheckIn(id, now()));
  phone.dispatch(shiftCheckOut(id, now()));
  phone.dispatch(getShifts(tomorrow));
  phone.dispatch(logout(true));
  await sandbox.release();
  // Gives late answers the time to arrive; they must change nothing in the emptied state.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(phone.state.shifts).toMatchObject({ shiftsPerDay: {}, stagedActuals: [], sentActuals: [] });
  expect(phone.count(types.SEND_SHIFT_ACTUAL_SUCCESS)).toBe(0);
  expect((await posts()).filter(({ kind }) => kind === 'check-out')).toEqual([]);
});
