/*
 * Checks how shift times are recorded on the phone and reach the service, with a lost signal, over
 * midnight, and when the office changes the plan. `openShifts`, `card` and `step` find their way
 * on the screen, `record` makes a check-in or check-out, and `timesOf` and `posts` read the
 * outcome from the sandbox. The screen and the service are checked apart, because a time appears
 * on the phone before it has been sent. `record` needs the page of the shift to be open already.
 */
import type { Shift } from '../sandbox/world';
import { Day } from './Day';
import { expect, test } from './fixtures';

const openShifts = (day: Day) => day.page.getByRole('tab', { name: 'Shifts' }).tap();
/**
 * Found by id, since the same shift name occurs on several days.
 */
const card = (day: Day, { id }: Pick<Shift, 'id'>) => day.page.getByTestId(`shift-${id}`);
const step = (day: Day, name: 'in' | 'out') => day.page.getByTestId(`check-${name}-item`);

/**
 * Goes through the popup and returns once the item shows the time. That says nothing of the
 * service, which callers check with `posts` or `timesOf`.
 */
async function record(day: Day, name: 'in' | 'out') {
  await step(day, name).tap();
  // A second tap while the popup goes counts for nothing.
  await day.button("Yes, I'm sure").dblclick();
  await expect(step(day, name)).toContainText(`Checked ${name} at`);
}

/** What the service has of the shift's times. */
async function timesOf({ sandbox }: Day, { id, caregiver_id }: Pick<Shift, 'id' | 'caregiver_id'>) {
  // The shift must still exist in the sandbox, but its times may be missing. Without any for this
  // carer the result is an empty object, which the tests compare with directly.
  const { actuals } = (await sandbox.world()).shifts[id]!;
  return actuals?.[caregiver_id] ?? {};
}

/**
 * Reduces each path to its last part, 'check-in' or 'check-out', in order. Failed attempts count
 * as well.
 */
const posts = async ({ sandbox }: Day) =>
  (await sandbox.requests('/check-(in|out)$')).map(({ path }) => path.split('/').at(-1));

test('a check-in without a signal, a restart, and the list read while it comes back', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '09:00');
  const shift = Object.values(day.world.shifts).find(
    ({ name, start }) => name === 'Early shift' && start.startsWith('2026-05-12'),
  )!;
  await phone.open();
  // Starts listening before the sign-in, as a response that came earlier would be missed. The
  // signal is cut only after it, so that the list is on the phone.
  const downloaded = day.page.waitForResponse(/\/shifts\/shifts\?/);
  await phone.signIn();
  await downloaded;
  await phone.goOffline();
  await openShifts(day);
  await expect(card(day, shift)).toContainText('07:00-\u206014:30');
  await phone.shot('shifts');

  await day.pass(2);
  await card(day, shift).tap();
  await phone.shot('shift');
  await record(day, 'in');
  await expect(step(day, 'in')).toContainText('09:0');
  await phone.killAndReopen();
  // Holds the list open while the check-in is sent. When the list arrives afterwards, it must not
  // undo the check-in, as the check-out follows on the same page.
  await sandbox.rule({ method: 'GET', path: '/shifts/shifts$', hold: true });
  await phone.goOnline();
  await day.banner().tap();
  await expect.poll(() => posts(day)).toEqual(['check-in']);
  await sandbox.release();
  // The service fails once, and is asked again without anybody's doing.
  await sandbox.rule({ method: 'POST', path: '/check-out$', status: 503, times: 1 });
  await record(day, 'out');
  await phone.shot('shift-done');
  // Two requests so far: the check-in and the check-out that got 503. A minute later the app asks
  // again, which makes the three at the end.
  await expect.poll(() => posts(day)).toHaveLength(2);
  await day.pass(1);
  await expect
    .poll(() => timesOf(day, shift))
    .toEqual({
      check_in: expect.stringMatching(/^2026-05-12T09:0.*\+01:00$/),
      check_out: expect.stringMatching(/^2026-05-12T09:0/),
    });
  await day.back();
  await openShifts(day);
  await expect(card(day, shift)).toHaveAccessibleName(/Done/);
  expect(await posts(day)).toEqual(['check-in', 'check-out', 'check-out']);
});

test('a night shift is there to be checked out of after midnight', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '21:58');
  // Any shift will do as a pattern: it supplies the carer and the other fields, and the id, name
  // and times are replaced.
  const [like] = Object.values(day.world.shifts);
  const night = {
    ...like!,
    id: 'b7c1a0de-5a3e-4b52-9d0c-1f6f3a2e7d10',
    name: 'Night shift',
    start: '2026-05-12T22:00:00+01:00',
    end: '2026-05-13T06:00:00+01:00',
  };
  await sandbox.change({ shifts: { [night.id]: night } });
  await phone.signIn();
  await openShifts(day);
  await expect(card(day, night)).toContainText('22:00 12 May-06:00 13 May');
  await card(day, night).tap();
  await record(day, 'in');

  // 21:58 and 130 minutes make 00:08 on the next day. The signal then goes and returns, and the
  // shift that began the day before must still be listed.
  await day.pass(130);
  await phone.goOffline();
  await day.pass(1);
  await phone.goOnline();
  await day.back();
  await expect(card(day, night)).toHaveAccessibleName(/In progress/);
  await phone.shot('shifts-night');
  // From about 00:09, 350 minutes lead to 05:59, a minute before the end. The patterns below allow
  // for the hour turning meanwhile, both here and at 22:00.
  await day.pass(350);
  await day.banner().tap();
  await record(day, 'out');
  await expect
    .poll(() => timesOf(day, night))
    .toEqual({
      check_in: expect.stringMatching(/^2026-05-12T2[12]:/),
      check_out: expect.stringMatching(/^2026-05-13T0[56]:/),
    });
});

test('the end of one shift comes before the next; one whose day is over, and those that the office takes away', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '06:58');
  const shiftOn = (date: string, name: string) =>
    Object.values(day.world.shifts).find((shift) => shift.name === name && shift.start.startsWith(date))!;
  const [early, evening] = [shiftOn('2026-05-12', 'Early shift'), shiftOn('2026-05-12', 'Evening shift')];
  const next = shiftOn('2026-05-13', 'Early shift');
  await phone.signIn();
  await openShifts(day);
  await card(day, early).tap();
  await record(day, 'in');
  await day.back();

  // 10 hours and 40 minutes after 06:58 it is 17:38, with the early shift still not checked out
  // of.
  await day.sleep(10 * 60 + 40);
  await card(day, evening).tap();
  await step(day, 'in').tap();
  await expect(day.page.getByText('You will have to check-out of your current shift')).toBeVisible();
  await day.button('Okay').tap();
  // 'Okay' leads to the shift that is still open, so this ends the early one, as the check of its
  // times below confirms.
  await record(day, 'out');
  await day.back();
  await card(day, evening).tap();
  await record(day, 'in');
  await day.back();
  expect(Object.keys(await timesOf(day, early))).toEqual(['check_in', 'check_out']);

  // The evening's was not checked out of, which keeps nobody from working the next day.
  await day.sleep(13 * 60 + 20);
  await card(day, next).tap();
  await step(day, 'in').tap();
  await day.button("Yes, I'm sure").waitFor();
  // The popup stays open for a whole day. The confirmation then comes too late: the shift must be
  // reported as ended and no time sent.
  await day.sleep(24 * 60);
  await day.button("Yes, I'm sure").tap();
  await expect(day.page.getByText('This shift has ended')).toBeVisible();
  await phone.shot('shift-ended');
  await day.back();
  expect(await timesOf(day, next)).toEqual({});

  const [worked, free] = [shiftOn('2026-05-14', 'Early shift'), shiftOn('2026-05-14', 'Evening shift')];
  const takenAway = day.page.getByText('no longer planned for you');
  await card(day, free).tap();
  // null takes the shift away from the carer. The phone learns of it during the 15 minutes that
  // follow.
  await sandbox.change({ shifts: { [free.id]: null } });
  await day.sleep(15);
  await expect(takenAway).toBeVisible();
  await card(day, worked).tap();
  // The notice belongs to the shift that was removed, and must not stay when another is opened.
  await expect(takenAway).toBeHidden();
  await record(day, 'in');
  await sandbox.change({ shifts: { [worked.id]: null } });
  await day.sleep(15);
  await expect(takenAway).toBeVisible();
  await phone.shot('shift-taken-away');
  // A shift that was begun can still be checked out of after the office has removed it.
  await record(day, 'out');
});

test('a time that is refused for good: the carer is told once, and may log out', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '06:58');
  await phone.signIn();
  await openShifts(day);
  // Without `times` the refusal lasts, also after the restart.
  await sandbox.rule({ method: 'POST', path: '/check-in$', status: 404, body: { message: 'Unknown' } });
  await day.page.getByText('Early shift').tap();
  await record(day, 'in');
  const refusal = () => day.page.getByText('please ask your office to enter this time');
  // The refusal first shows in two places. After the restart one is left, so the carer isn't told
  // a second time.
  await expect(refusal()).toHaveCount(2);
  await phone.shot('shift-refused');
  await phone.killAndReopen();
  await day.banner().tap();
  await expect(refusal()).toHaveCount(1);
  await day.back();
  await day.button('View profile page').tap();
  await day.button('Log out').tap();
  // The login page shows that a time which can't be delivered doesn't keep the carer from logging
  // out.
  await expect(day.page.getByLabel('Enter your full mobile number')).toBeVisible();
});
