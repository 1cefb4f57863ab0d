/*
 * Plays whole working days against the sandbox, with a phone that loses its connection, is killed,
 * changes hands or stands in another time zone. `Day` moves the phone's clock by minutes and works
 * the visits, `phone` cuts the connection or ends the app, and sandbox rules delay or hold
 * answers. After each stretch `hasDelivered` compares what the service has received. The steps of
 * a test share one phone and one clock, so each depends on the time and the open visits that the
 * step before has left.
 */
import type { Route } from '@playwright/test';
import { AgencyPermissions } from '../src/domain/permissions';
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { ConcernForm } from './ConcernForm';
import { expect, test } from './fixtures';
import { typeInto } from './Phone';
import type { SandboxControl } from './SandboxControl';

// Five minutes for each test here, in real time; the hours of the working day pass on the phone's
// clock.
test.setTimeout(300_000);

/** The service does what it is asked, and nobody hears of it. */
async function loseAnswer(route: Route) {
  // The request is carried out first, so the service has the events, and its answer is thrown
  // away; the app then sees a broken connection and has to send them again. The catches matter
  // because a route may outlive its page, and a rejection here would fail the test.
  await route.fetch().catch(() => undefined);
  await route.abort('connectionreset').catch(() => undefined);
}

/** Ends with what `cause` has sent on its way: the service answers when the sandbox's rules are released. */
async function holdDelivery(sandbox: SandboxControl, cause: () => Promise<unknown>) {
  const count = async () => (await sandbox.requests('/collect')).length;
  // Counted before the cause, since earlier deliveries are in the list too: after three requests
  // it waits for a fourth. The rule has to stand before `cause` runs, or the answer could slip
  // through. Releasing is left to the caller.
  const before = await count();
  await sandbox.rule({ path: '/collect', hold: true });
  await cause();
  await expect.poll(count).toBeGreaterThan(before);
}

test('a day with a bad connection', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '07:35');
  // Looked up by time, as Ivy is visited three times a day.
  const [breakfast, lunch, supper] = ['07:30', '12:30', '18:00'].map((time) => day.visit('Ivy', time));
  const [edith, george] = [day.visit('Edith', '09:00'), day.visit('George', '09:00')];
  const [transfer, tea] = [day.visit('Samuel', '13:30'), day.visit('Nora', '15:30')];
  await day.withoutCodes(tea);
  await phone.signIn();

  await test.step('slow', async () => {
    await sandbox.rule({ path: '^/core', delayMs: 1000 });
    await day.open(breakfast!);
    await day.checkIn();
    await day.pass(40);
    await day.finish();
    await day.hasDelivered(...eventsOf(breakfast!, checkIn, checkOut, completed));
    await sandbox.release();
  });

  await test.step('dropping', async () => {
    await phone.context.route('**/collect', loseAnswer);
    // The clock stood at 08:15 after breakfast, 07:35 plus 40 minutes, and now comes to 09:05, in
    // time for the two visits at 09:00.
    await day.pass(50);
    await day.open(edith);
    await day.checkIn();
    await day.back();
    await day.open(george);
    await day.checkIn();
    await day.hasDelivered(...eventsOf(edith, checkIn), ...eventsOf(george, checkIn));
  });

  await test.step('gone for an hour', async () => {
    await phone.goOffline();
    await day.pass(40);
    // Ends George's visit, the one opened last. The banner then leads back to Edith's, which is
    // why his events come before hers when they are compared later.
    await day.finish();
    await day.pass(20);
    await day.banner().tap();
    await day.finish();
    // No visit is running any more, and the banner must go although the events of both still lie
    // on the phone.
    await expect(day.banner()).toBeHidden();
  });

  await test.step('back for ten seconds, with a sign-in that has run out', async () => {
    // Runs out while the phone is offline, so the first thing the app meets on its return is a
    // sign-in it has to renew, with events waiting.
    await day.endAccess();
    await holdDelivery(sandbox, () => phone.goOnline());
    await phone.context.clock.fastForward(10_000);
    // Offline again before the release: the ten seconds online bring the phone no answer, and the
    // events must stay in its queue.
    await phone.goOffline();
    await sandbox.release();
    // From about 10:05 to 12:25, shortly before lunch at 12:30.
    await day.pass(140);
    await day.open(lunch!);
    await day.checkIn();
    await phone.goOnline();
    await day.pass(25);
    await day.finish();
    // Everything made since the connection went, in the order it was made: two check-outs from the
    // morning, then the whole of lunch.
    await day.hasDelivered(
      ...eventsOf(george, checkOut, completed),
      ...eventsOf(edith, checkOut, completed),
      ...eventsOf(lunch!, checkIn, checkOut, completed),
    );
  });

  await test.step('the rest of the day', async () => {
    const { latitude, longitude } =
      day.world.recipients[transfer.care_recipient_id]!.record.address.coordinates;
    // Puts the phone at the client's address before the visit is opened. The check-in and
    // check-out are then expected to be verified by place, unlike those of the other visits.
    await phone.context.setGeolocation({ latitude, longitude, accuracy: 20 });
    await day.pass(20);
    await day.open(transfer);
    await day.button('Go to visit').tap();
    await day.page.getByTestId('Check in').tap();
    await day.page.getByText('Checked in at').waitFor();
    await day.pass(45);
    await day.finish();
    // Spread after `checkIn` and `checkOut` below, so that these values replace any they hold for
    // the same fields.
    const there = { geo_verified: true, presence_verification_method: ['geo'] };
    await day.hasDelivered(
      ...eventsOf(transfer, { ...checkIn, ...there }, { ...checkOut, ...there }, completed),
    );

    await day.pass(75);
    await day.open(tea);
    await day.button('Switch agency').tap();
    // Opening the visit of the other agency led to a switch instead. The chevron shows that the
    // switch is through, and the visit has to be opened a second time.
    await expect(day.card(tea).getByTestId('chevron-icon')).toBeVisible();
    await day.open(tea);
    await day.page
      .getByTestId(/^visit-plan-/)
      .first()
      .tap();
    await day.checkIn();
    await day.pass(30);
    await day.finish();
    // An event of its own between check-in and check-out, which ties the partner's visit to the
    // plan chosen above.
    const linked = { event_type: 'partner_visit_linked_to_orvane_visit', partner_visit_id: tea.id };
    await day.hasDelivered(
      ...eventsOf(tea, checkIn),
      expect.objectContaining(linked),
      ...eventsOf(tea, checkOut, completed),
    );

    await day.pass(120);
    await day.open(supper!);
    // Supper is Ivy's, so the way leads back from the agency of the tea visit, with the same
    // second opening.
    await day.button('Switch agency').tap();
    await expect(day.card(supper!).getByTestId('chevron-icon')).toBeVisible();
    await day.open(supper!);
    await day.checkIn();
    await day.pass(45);
    await day.finish();
    await day.hasDelivered(...eventsOf(supper!, checkIn, checkOut, completed));
  });
});

test('the app killed five times, at bad moments', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '07:35');
  const [breakfast, lunch] = [day.visit('Ivy', '07:30'), day.visit('Ivy', '12:30')];
  const [edith, george] = [day.visit('Edith', '09:00'), day.visit('George', '09:00')];
  // The start of the names under which single queued events are stored. Killing at such a write
  // catches the app before the event is safely on the phone.
  const record = 'eventSender/buffer/list:';
  await phone.signIn();

  await test.step('while a record is written: it counts as never made', async () => {
    await day.open(breakfast);
    await phone.killWhileWriting(record, () => day.checkIn());
    await phone.open();
    await day.open(breakfast);
    // The check-in is possible again, as the interrupted one left no trace, and a single one is
    // expected to arrive.
    await day.checkIn();
    await day.hasDelivered(...eventsOf(breakfast, checkIn));
  });

  await test.step('with the request on its way', async () => {
    await day.pass(40);
    await holdDelivery(sandbox, () => day.checkOut());
    // Killed while the answer is held: the check-out is stored on the phone, but the app cannot
    // know whether it arrived. After the restart the visit must still show it, and the service
    // must count it once.
    await phone.kill();
    await sandbox.release();
    await phone.open();
    await day.banner().tap();
    await day.page.getByText('Checked out at').waitFor();
    await day.submitReport();
    await day.hasDelivered(...eventsOf(breakfast, checkOut, completed));
  });

  await test.step('between the answer and its note', async () => {
    await day.pass(45);
    await day.open(edith);
    await holdDelivery(sandbox, () => day.checkIn());
    // Here the release is the cause: the answer comes in, and the app dies on writing down that
    // the events are delivered. It will send them again, and Edith must still have one check-in.
    await phone.killWhileWriting('eventSender/buffer', () => sandbox.release());
    await phone.open();
    await day.banner().waitFor();
    await day.open(george);
    await day.checkIn();
    await day.hasDelivered(...eventsOf(edith, checkIn), ...eventsOf(george, checkIn));
  });

  await test.step('while the report is handed in', async () => {
    await day.pass(40);
    await day.checkOut();
    await day.page.getByText('Checked out at').waitFor();
    await phone.killWhileWriting(record, () => day.submitReport());
    await phone.open();
    await day.switchTo('George Fenwick');
    // The interrupted report was not stored, so it is handed in once more. The check-out from
    // before the kill stands, and therefore is not repeated.
    await day.submitReport();
    await day.banner().tap();
    await day.finish();
    await day.hasDelivered(...eventsOf(george, checkOut, completed), ...eventsOf(edith, checkOut, completed));
  });

  await test.step('in the middle of a note', async () => {
    await day.pass(180);
    await day.open(lunch);
    await day.checkIn();
    // Five minutes are far short of the planned visit, so the check-out asks for a reason before
    // it goes through.
    await day.pass(5);
    await day.checkOut();
    // A function, so that `day.page` is read anew when the note is typed a second time after the
    // loss.
    const note = () => day.page.getByTestId('the note text input');
    await typeInto(note(), 'Her daughter');
    await day.loseHalfWritten();
    // The visit still asks why.
    await day.banner().tap();
    const visit_duration_discrepancy_reason = 'Her daughter had cooked already.';
    await typeInto(note(), visit_duration_discrepancy_reason);
    await day.button('Submit note').tap();
    await day.page.getByText('Checked out at').waitFor();
    await day.submitReport();
    await day.hasDelivered(
      ...eventsOf(lunch, checkIn, { ...checkOut, visit_duration_discrepancy_reason }, completed),
    );
  });
});

test('a night shift over midnight, in the night the clocks go back', async ({ phone, sandbox }) => {
  // British clocks go back on 25 October 2026, at 02:00 summer time, in the middle of the second
  // visit.
  const day = await Day.begin(phone, sandbox, '21:55', { date: '2026-10-24' });
  // Copies of two ordinary visits with their own ids and times. The spread stands first, or it
  // would put the old values back.
  const bedtime = {
    ...day.visit('Edith', '09:00'),
    id: '6f1d3c52-7a0e-4c7b-9a54-0f7d1f6c2b11',
    start_at: '2026-10-24T22:00:00+01:00',
    end_at: '2026-10-25T00:00:00+01:00',
  };
  // Starts in summer time and ends in winter time: the clocks show 6 hours 5 minutes between the
  // two, but 7 hours 5 minutes pass.
  const night = {
    ...day.visit('Ivy', '18:00'),
    id: '6f1d3c52-7a0e-4c7b-9a54-0f7d1f6c2b12',
    start_at: '2026-10-24T23:55:00+01:00',
    end_at: '2026-10-25T06:00:00Z',
  };
  await sandbox.change({ visits: { [bedtime.id]: bedtime, [night.id]: night } });
  await phone.signIn();
  await day.open(bedtime);
  await day.checkIn();
  await day.back();
  await day.hasDelivered(...eventsOf(bedtime, checkIn));

  // From 21:55 to 00:05, so the phone's date has changed to the 25th before the first visit ends.
  await day.pass(130);
  await day.banner().tap();
  await day.finish();
  await day.hasDelivered(...eventsOf(bedtime, checkOut, completed));

  // The carer is late: the next visit began before midnight.
  await day.page.getByText('24', { exact: true }).tap();
  await expect(day.card(night)).toContainText('23:55 Sat-06:00 Sun');
  await day.open(night);
  await day.checkIn();
  // An hour more than the clocks tell; counted wrongly, the carer would be asked why.
  await day.pass(6 * 60 + 50);
  await day.finish();
  await day.hasDelivered(...eventsOf(night, checkIn, checkOut, completed));
});

/** Whose token each request carried. */
const sendersOf = (requests: Awaited<ReturnType<SandboxControl['requests']>>) =>
  requests.flatMap(({ headers }) => {
    // The middle part of a token holds its claims, and `sub` is the carer's id. Requests without a
    // token yield an empty list, which `flatMap` drops, so they count for nobody.
    const claims = headers.authorization?.split('.')[1];
    return claims ? [JSON.parse(Buffer.from(claims, 'base64url').toString()).sub] : [];
  });

test('two carers, one phone: nothing of the first is left', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const [mara, tobias] = Object.values(day.world.people);
  const lunch = day.visit('Ivy', '12:30');
  const { agency_id } = lunch;
  const shared = day.visit('Samuel', '13:30').care_recipient_id;
  // The shared client is left out, because the second carer may rightly have him on the phone
  // afterwards.
  const hers = Object.keys(mara!.memberships[agency_id]!.recipients).filter((id) => id !== shared);
  const secrets = hers.flatMap((id) => [id, day.world.recipients[id]!.record.lastname]);
  // Takes the first carer's other clients away from the second; `null` stands for removal. If one
  // of them is found after his sign-in, it was left behind by her.
  await sandbox.change({
    people: {
      [tobias!.id]: {
        memberships: {
          [agency_id]: {
            permissions: { [AgencyPermissions.PASSCODE_VIEW]: false },
            recipients: Object.fromEntries(hers.map((id) => [id, null])),
          },
        },
      },
    },
  });
  // Returns those of the texts that are still somewhere on the phone, in the order given: an empty
  // list means all gone, the full list that none is missing.
  const left = async (texts: string[]) => {
    const contents = await phone.contents();
    return texts.filter((text) => contents.includes(text));
  };
  // Presses the buttons without expecting a result, as the three attempts end differently: refused
  // for a running visit, put off for unsent data, and carried out.
  const logOut = async () => {
    await day.button('View profile page').tap();
    await day.button('Log out').tap();
  };

  await phone.signIn(mara!.phone_number);
  await day.open(lunch);
  await day.checkIn();
  await day.back();
  await logOut();
  await day.page.getByText("You've started a visit with Ivy").waitFor();
  await day.button('Go to visit').tap();
  await day.pass(30);
  await sandbox.rule({ path: '/collect', hold: true });
  await day.finish();
  await logOut();
  await day.page.getByText('Your visit data is still being saved').waitFor();
  await day.button('Okay').tap();
  await day.back();
  await sandbox.release();
  await day.hasDelivered(...eventsOf(lunch, checkIn, checkOut, completed));
  // Proves that the search finds her data while it is there. Without this the empty results
  // further down would mean nothing.
  expect(await left(secrets)).toEqual(secrets);

  // Her clients are still being downloaded when she logs out.
  await sandbox.rule({ method: 'GET', path: '^/core', hold: true, times: 3 });
  await phone.killAndReopen();
  await logOut();
  await day.page.getByTestId('phone-number-input').waitFor();
  // Wider than `secrets`: her own details, the visit and the shared client have to go as well, as
  // long as nobody else is signed in.
  const herData = [...secrets, mara!.id, mara!.lastname, mara!.phone_number, lunch.id, shared];
  await expect.poll(() => left(herData)).toEqual([]);
  await expect.poll(() => sandbox.requests('/oauth/logout')).toHaveLength(1);
  // The held downloads are answered after the phone has been emptied. Late as they are, they must
  // not bring her clients back.
  await sandbox.release();
  // Marks where her requests end, so that the slice below holds just those made from the next
  // sign-in on.
  const { length } = await sandbox.requests();

  await phone.signIn(tobias!.phone_number);
  await day.card(day.visit('Samuel', '13:30')).waitFor();
  expect(await left(secrets)).toEqual([]);
  expect(await day.page.locator('body').innerText()).not.toMatch(/Ivy|Edith|George/);
  const senders = sendersOf((await sandbox.requests()).slice(length));
  expect(new Set(senders)).toEqual(new Set([tobias!.id]));
});

test.describe('a phone set to another zone', () => {
  test.use({ timezoneId: 'Australia/Sydney' });

  test("keeps to the agency's day", async ({ phone, sandbox }) => {
    const day = await Day.begin(phone, sandbox, '18:05'); // the small hours of the next day in Sydney
    const supper = day.visit('Ivy', '18:00');
    const toDo = { outcome: null, completed_at: null, events: [] };
    // Reopens every task of the visit. With nothing recorded the check-out stops at a question, so
    // the check-in is the one event expected at the end.
    await sandbox.change({ tasks: Object.fromEntries(supper.taskIds.map((id) => [id, toDo])) });
    await phone.signIn();
    // An invisible word joiner, U+2060, follows the hyphen on the card; a plain `18:00-18:45`
    // would not match.
    await expect(day.card(supper)).toContainText('18:00-\u206018:45');
    await day.open(supper);
    await day.checkIn();
    await day.pass(40);
    await day.checkOut();
    await day.page.getByText('some activities haven’t been recorded').waitFor();
    await day.hasDelivered(...eventsOf(supper, { ...checkIn, timestamp: day.about('18:05') }));
  });
});

test.describe('a German agency, a phone on British time', () => {
  test.use({ world: 'german' });

  test('visits stand at their German times', async ({ phone, sandbox }) => {
    // Berlin is an hour ahead of Britain: at 08:05 there the phone's own clock shows 07:05, and
    // neither the card nor the events may follow it.
    const day = await Day.begin(phone, sandbox, '08:05', { world: 'german', zone: 'Europe/Berlin' });
    const morning = day.visit('Hannelore', '08:00');
    await phone.signIn();
    await expect(day.card(morning)).toContainText('08:00-\u206008:45');
    await day.open(morning);
    await day.checkIn();
    await day.pass(40);
    await day.finish();
    await day.hasDelivered(
      ...eventsOf(
        morning,
        { ...checkIn, timestamp: day.about('08:05') },
        { ...checkOut, timestamp: day.about('08:45') },
        completed,
      ),
    );
  });
});

test.describe("a German agency, a phone on Kyiv's time", () => {
  test.use({ world: 'german', timezoneId: 'Europe/Kyiv' });

  test("every time that is shown, chosen or recorded is the agency's", async ({ phone, sandbox }) => {
    // Kyiv is an hour ahead of Berlin, so a time wrongly taken from the phone would show as 09:05
    // here. The tasks are left open so that one of them can be looked at.
    const day = await Day.begin(phone, sandbox, '08:05', {
      world: 'german',
      zone: 'Europe/Berlin',
      areTasksOpen: true,
    });
    const morning = day.visit('Hannelore', '08:00');
    const timing_type = 'EXACT_TIME' as const;
    // Gives the tasks an exact time, which the medicine's button is expected to show below.
    await sandbox.change({ tasks: Object.fromEntries(morning.taskIds.map((id) => [id, { timing_type }])) });
    await phone.signIn();
    const { page } = phone;
    await page.getByRole('tab', { name: 'Clients' }).tap();
    await page.getByText('Günter Paschke').tap();
    await expect(page.getByText('Tuesday, 12 May 12:00')).toBeVisible();
    await day.back();
    await page.getByRole('tab', { name: 'Visits' }).tap();

    await day.open(morning);
    await day.checkIn();
    // The last digit is left open, since the clock runs on a little from 08:05 until the check-in.
    await expect(page.getByText('Checked in at 08:0')).toBeVisible();
    await page.getByTestId('visit-single-tasks-list-item').tap();
    await expect(page.getByRole('button', { name: /Ramipril.*08:00/ })).toBeVisible();
    await day.back();

    const form = new ConcernForm(day);
    await form.open();
    await form.choose('Accident');
    await form.next();
    await form.choose('concern-type-picker');
    await page.getByRole('radio', { name: 'Slip, trip, fall' }).tap();
    for (const note of ['before', 'describe', 'after', 'actions']) {
      await typeInto(form.field(`concern-${note}-note`), 'She slipped.');
      await form.next();
    }
    await form.choose('HIGH');
    await form.next();
    await page.getByRole('radio', { name: /^Private/ }).tap();
    await form.next();
    await form.choose('caregiver-checkbox');
    await form.next();
    // The form proposes the present hour in the agency's zone; the phone's own would be 9.
    await expect(page.getByLabel('Hours', { exact: true })).toHaveValue('8');
    await page.getByLabel('Minutes', { exact: true }).selectOption('0');
    await form.next();
    await typeInto(form.field('accident-location-note'), 'Bathroom');
    await form.submit();
    await page.getByText('An alert has been raised.').waitFor();
    // The check-in is the first event, the concern the second.
    const [, concern] = (await sandbox.events()).events;
    expect(Date.parse(String(concern?.concern_timestamp)) - Date.parse(day.at('08:00'))).toBeLessThan(60_000);
  });
});
