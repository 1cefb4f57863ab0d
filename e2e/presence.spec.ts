/*
 * Checks how a carer proves presence at check-in and check-out, by position, code and QR code, and
 * what is sent when a proof fails or can't be given. arrive prepares the client and the visit and
 * returns a Door, through which the tests act and compare events. Positions come from stand, which
 * repeats one place, or from simulateGps, which lets the test report each one; both have to be set
 * up before arrive. The later tests turn on time: how old a position is, and which moment a
 * check-out is stamped with.
 */
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { RecipientPermissionTemplate } from '../src/domain/permissions';
import type { Visit } from '../sandbox/world';
import { Day, nameOfButton } from './Day';
import { expect, test } from './fixtures';
import { typeInto, type Phone } from './Phone';
import type { SandboxControl } from './SandboxControl';

/**
 * The accepted code and the content of the test scan are read from a file whose path is relative
 * to the working directory, so the tests have to be started from where it lies.
 */
const { EXPO_PUBLIC_TEST_OTP_CODE: rightCode = '', EXPO_PUBLIC_TEST_QR_CONTENT: testContent } = parseEnv(
  readFileSync('.env.journeys', 'utf8'),
);

const permissions = {
  geo: RecipientPermissionTemplate.VISIT_WITH_GEO,
  otp: RecipientPermissionTemplate.VISIT_WITH_OTP,
  qr: RecipientPermissionTemplate.VISIT_WITH_QR,
};
type Method = keyof typeof permissions;

const home = { latitude: 52.2012, longitude: -1.4021 };
/**
 * A degree of latitude is about 111,195 metres, so 60 metres add 0.00054 degrees and 300 metres
 * 0.0027. Longitude stays the same, which keeps the distance simple.
 */
const northOf = (metres: number) => ({ ...home, latitude: home.latitude + metres / 111_195 });
const isoTime = expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/);

/**
 * As a default this object is replaced whole, not field by field. A test that passes asksWhy alone
 * would leave qr_code_content undefined, so it spreads these options first. Leaving out asksWhy
 * does no harm: arrive turns undefined into false.
 */
const options = {
  /** What the QR code in the home says. */
  qr_code_content: testContent,
  /** Whoever stays too long or not long enough is asked why. */
  asksWhy: false,
};

/** Mara at Ivy's door, at lunchtime, in a visit that asks for these proofs. */
async function arrive(
  phone: Phone,
  sandbox: SandboxControl,
  methods: Method[],
  { qr_code_content, asksWhy }: Partial<typeof options> = options,
) {
  // Nothing is left to do: the check-out asks for presence alone.
  const day = await Day.begin(phone, sandbox, '12:30');
  const lunch = day.visit('Ivy', '12:30');
  await day.allow(lunch, {
    [RecipientPermissionTemplate.VISIT_DURATION_DISCREPANCY_JUSTIFY]: !!asksWhy,
    ...Object.fromEntries(methods.map((method) => [permissions[method], true])),
  });
  // Address, code device and settings are in place before signIn. The distances in the tests are
  // chosen around the radius of 50: 10 and 20 metres lie within it, 300 and 900 far outside.
  await sandbox.change({
    recipients: {
      [lunch.care_recipient_id]: {
        record: { address: { coordinates: home }, otp_device: { id: 'hall', secret: 'KVKFKRCPNZQUYMLX' } },
        settings: [
          { type: 'QR_CHECK_IN', value: { qr_code_content } },
          { type: 'GEO_CHECK_IN_ZONE_RADIUS', value: '50' },
          { type: 'VISIT_DURATION_DISCREPANCY_THRESHOLD', value: '15' },
        ],
      },
    },
  });
  await phone.signIn();
  await day.open(lunch);
  return new Door(day, lunch);
}

class Door {
  constructor(
    readonly day: Day,
    private readonly visit: Visit,
  ) {}

  /**
   * Read through the day at each use, so that no page is held across a killAndReopen.
   */
  get page() {
    return this.day.page;
  }

  checkIn = () => this.page.getByTestId('Check in').tap();
  async checkOut() {
    await this.page.getByTestId('Check out').tap();
    await this.tap('Yes, check me out');
  }
  tap = (name: string) => this.page.getByRole('button', { name: nameOfButton(name) }).tap();
  type = (code: string) => typeInto(this.page.getByPlaceholder('Enter code'), code);
  /**
   * Yields the test content without a camera picture. Whether it matches depends on the
   * qr_code_content that the client was given.
   */
  scan = () => this.tap('Test QR code');
  isThrough = (attempt: 'Checked in at' | 'Checked out at') => this.page.getByText(attempt).waitFor();

  /** The visit's events as they have arrived, each with exactly these fields beside those of every event. */
  async hasDelivered(...expected: Record<string, unknown>[]) {
    const delivered = async () => (await this.day.sandbox.events()).events;
    // Events arrive some time after the screen has moved on, so the count is polled first. It
    // covers the sandbox's whole list: expected has to name the check-in too, and in order.
    await expect.poll(async () => (await delivered()).length).toBe(expected.length);
    const envelope = {
      id: expect.any(String),
      visit_id: this.visit.id,
      care_recipient_id: this.visit.care_recipient_id,
      caregiver_id: expect.any(String),
      timestamp: isoTime,
    };
    expect(await delivered()).toEqual(expected.map((fields) => ({ ...envelope, ...fields })));
  }
}

/** The position comes every half second, as on a phone; the browser's own is as old as its last change. */
function stand(phone: Phone, place: { latitude: number; longitude: number }, accuracy = 20) {
  // The first position comes after half a second, not at once. A failure is swallowed because a
  // tick may hit a context that is just closing; the handler below then stops the timer.
  const gps = setInterval(() => {
    phone.context.setGeolocation({ ...place, accuracy }).catch(() => undefined);
  }, 500);
  phone.context.on('close', () => clearInterval(gps));
}

/**
 * Methods stand in the order in which the proofs are asked for, and the way out reverses the way
 * in. Arrays are compared by position, so the order counts.
 */
const methodsIn = { presence_verification_method: ['geo', 'otp', 'qr'] };
const methodsOut = { presence_verification_method: ['qr', 'otp', 'geo'] };

test('the carer is there: a position, a code and a QR code prove it', async ({ phone, sandbox }) => {
  // Wraps both calls to keep a set of the open position watches. It is added before arrive, since
  // an init script works on pages that load after it.
  await phone.context.addInitScript(() => {
    const { geolocation } = navigator;
    const [watch, clear] = [geolocation.watchPosition, geolocation.clearWatch].map((it) =>
      it.bind(geolocation),
    );
    const watches = new Set<number>();
    Object.assign(window, { watches });
    geolocation.watchPosition = (...options) => {
      const id = (watch as typeof geolocation.watchPosition)(...options);
      watches.add(id);
      return id;
    };
    geolocation.clearWatch = (id) => {
      watches.delete(id);
      (clear as typeof geolocation.clearWatch)(id);
    };
  });
  // 60 metres is beyond the radius of 50, but within it once the accuracy of 20 is allowed for: 60
  // - 20 = 40. The position is expected to be verified.
  stand(phone, northOf(60));
  const door = await arrive(phone, sandbox, ['geo', 'otp', 'qr']);

  await door.checkIn();
  await door.type(rightCode);
  await door.scan();
  await door.isThrough('Checked in at');
  // The last proof checks out, completes the visit and takes it from under the screen, all at once.
  await door.day.submitReport();
  await door.tap('Check out');
  await door.scan();
  await door.type(rightCode);
  await phone.page.getByText('Your report has been successfully submitted.').waitFor();

  const proof = {
    latitude: northOf(60).latitude,
    longitude: home.longitude,
    geo_accuracy: 20,
    geo_verified: true,
    geo_timestamp: isoTime,
    otp_verified: true,
    otp_code: rightCode,
    otp_timestamp: isoTime,
    qr_verified: true,
    qr_timestamp: isoTime,
  };
  await door.hasDelivered(
    { event_type: 'check_in', ...methodsIn, ...proof },
    { event_type: 'check_out', automatic_visit_submission: true, ...methodsOut, ...proof },
    { event_type: 'visit_completed' },
  );
  // Runs inside the page and can't see the test's variables, which is why the set of watches was
  // put on window. A watch or video element left behind would mean that location or camera
  // outlives the visit.
  const stillOn = () => [
    (window as unknown as { watches: Set<number> }).watches.size,
    document.querySelectorAll('video').length,
  ];
  expect(await phone.page.evaluate(stillOn)).toEqual([0, 0]);
});

test('what does not match is recorded, not refused', async ({ phone, sandbox }) => {
  stand(phone, northOf(300));
  const door = await arrive(phone, sandbox, ['geo', 'otp', 'qr'], {
    qr_code_content: 'the code of this home',
  });

  await door.checkIn();
  await door.tap('Check in to visit');
  await door.tap('Refresh location');
  await door.tap('Check in to visit');
  // The double press must not count twice: the code step has to be there afterwards, and a single
  // check_in is expected.
  await phone.page.getByRole('button', { name: 'Yes, continue' }).dblclick();

  // After the third wrong code the QR step follows without a further press. The event holds the
  // last code, 333333, and the reason.
  await door.type('111111');
  await phone.page.getByText('Incorrect code. 2 attempts left').waitFor();
  await door.type('222222');
  await phone.page.getByText('Incorrect code. 1 attempt left').waitFor();
  await door.type('333333');
  await phone.page.getByText('Incorrect password entered too many times').waitFor();

  // A second scan is offered after a mismatch; Continue then sends what was scanned as
  // qr_invalid_code.
  await door.scan();
  await door.tap('Try again');
  await door.scan();
  await door.tap('Continue');
  await door.isThrough('Checked in at');

  await door.hasDelivered({
    event_type: 'check_in',
    ...methodsIn,
    latitude: northOf(300).latitude,
    longitude: home.longitude,
    geo_accuracy: 20,
    geo_verified: false,
    geo_timestamp: isoTime,
    otp_verified: false,
    otp_code: '333333',
    otp_timestamp: isoTime,
    otp_not_verified_reason: 'incorrect_otp_code_entered',
    qr_verified: false,
    qr_timestamp: isoTime,
    qr_not_verified_reason: 'invalid_qr_code_scanned',
    qr_invalid_code: testContent,
  });
});

test('a new code at the door and a corrected address are fetched before they count against the carer', async ({
  phone,
  sandbox,
}) => {
  stand(phone, northOf(300));
  const door = await arrive(phone, sandbox, ['geo', 'qr'], { qr_code_content: 'the old code' });
  const { care_recipient_id } = door.day.visit('Ivy', '12:30');
  const settings = [{ type: 'QR_CHECK_IN', value: { qr_code_content: testContent } }];
  // The visit is already open with the old data. The new address is where the carer stands, so the
  // distance becomes 0 instead of 300 metres. Judged by the old address, the check-in would stop
  // at the map and the scan below would find no button.
  await sandbox.change({
    recipients: {
      [care_recipient_id]: { record: { address: { coordinates: northOf(300) } }, settings },
    },
  });
  await door.checkIn();
  await door.scan();
  await door.isThrough('Checked in at');
  const proofs = { geo_verified: true, qr_verified: true };
  await expect.poll(async () => (await sandbox.events()).events).toEqual([expect.objectContaining(proofs)]);
});

test('no camera, no device, no permission: there is a way on', async ({ phone, sandbox }) => {
  const door = await arrive(phone, sandbox, ['geo', 'otp', 'qr']);

  // Allowed, but no satellite in sight.
  await door.checkIn();
  await door.tap('Force geo check-in');
  await phone.page.getByText('I’m unable to enter the six digit code').tap();
  await phone.page.getByRole('button', { name: 'Unable to enter the property' }).dblclick();
  await phone.page.getByText("I'm unable to scan the QR code").tap();
  await door.tap('The QR code was missing or damaged');
  await door.isThrough('Checked in at');

  // Takes camera and location away together after the check-in, so the QR proof now fails with
  // access_to_camera_denied instead of qr_code_missing_or_damaged.
  await phone.context.clearPermissions();
  await door.checkOut();
  await door.tap('Continue without camera');
  await phone.page.getByText('I’m unable to enter the six digit code').tap();
  await door.tap('A different reason');
  await typeInto(phone.page.getByTestId('the note text input'), 'The battery is flat.');
  await phone.page.getByRole('button', { name: 'Submit note' }).dblclick();
  await phone.page.getByText('We need permission to access your location.').waitFor();
  await door.tap('Cancel');
  await phone.page.getByText('you need to provide location access to check out').waitFor();
  await door.tap('Force geo check-in');
  await door.isThrough('Checked out at');

  // Has no latitude, longitude or accuracy: an event that brought one along would fail the
  // comparison.
  const noPosition = { geo_verified: false, geo_timestamp: isoTime };
  const noCode = { otp_verified: false, otp_code: '', otp_timestamp: isoTime };
  const noScan = { qr_verified: false, qr_timestamp: isoTime };
  await door.hasDelivered(
    {
      event_type: 'check_in',
      ...methodsIn,
      ...noPosition,
      ...noCode,
      otp_not_verified_reason: 'unable_to_enter_property',
      ...noScan,
      qr_not_verified_reason: 'qr_code_missing_or_damaged',
    },
    {
      event_type: 'check_out',
      ...methodsOut,
      ...noScan,
      qr_not_verified_reason: 'access_to_camera_denied',
      ...noCode,
      otp_not_verified_reason: 'other_reason',
      otp_not_verified_note: 'The battery is flat.',
      ...noPosition,
    },
  );
});

test('the camera is allowed after all, and a visit that was left goes on where it stood', async ({
  phone,
  sandbox,
}) => {
  await phone.context.clearPermissions();
  const door = await arrive(phone, sandbox, ['otp', 'qr']);
  await door.checkIn();
  await door.type(rightCode);
  await phone.page.getByText('Continue without camera').waitFor();
  await phone.page.getByTestId('Back').last().tap();
  // Leads straight to the camera step: the code that was accepted is not asked for a second time.
  await door.checkIn();
  await phone.page.getByText('Continue without camera').waitFor();
  await phone.context.grantPermissions(['camera']);
  // Nothing is pressed between the permission and the scan, so the screen has to notice the camera
  // by itself.
  await door.scan();
  await door.isThrough('Checked in at');
});

/**
 * What the test and the script inside the page agree on. They share no variables, so calls go
 * through window.gps, and satisfies checks that object against this shape.
 */
interface Gps {
  report(latitude: number, longitude: number): void;
  isWatched(): boolean;
}

/** Tells its last position first, however old, as phones do, and then each new one. */
async function simulateGps(phone: Phone) {
  // last and watches live in the page and start empty at each load, so a reopened app knows no
  // position until the test reports one.
  await phone.context.addInitScript(() => {
    let last: GeolocationPosition | undefined;
    const watches = new Map<number, PositionCallback>();
    navigator.geolocation.watchPosition = (onFix) => {
      const id = Math.random();
      watches.set(id, onFix);
      // The stored position keeps the timestamp of its report, so the app can tell how old it is.
      if (last) onFix(last);
      return id;
    };
    navigator.geolocation.clearWatch = (id) => void watches.delete(id);
    const report = (latitude: number, longitude: number) => {
      last = { coords: { latitude, longitude, accuracy: 20 }, timestamp: Date.now() } as GeolocationPosition;
      watches.forEach((onFix) => onFix(last!));
    };
    const isWatched = () => watches.size > 0;
    Object.assign(window, { gps: { report, isWatched } satisfies Gps });
  });
  // phone.page is read at each call, so this function still works after the app is reopened.
  return async ({ latitude, longitude }: typeof home) => {
    // A position that is older than the question for it doesn't count.
    await phone.page.waitForFunction(() => (window as unknown as { gps: Gps }).gps.isWatched());
    await phone.page.evaluate(([lat, long]) => (window as unknown as { gps: Gps }).gps.report(lat, long), [
      latitude,
      longitude,
    ] as const);
  };
}

test('a position of half an hour ago proves nothing, and one that settles at the door alarms nobody', async ({
  phone,
  sandbox,
}) => {
  const report = await simulateGps(phone);
  const door = await arrive(phone, sandbox, ['geo']);
  const { page } = phone;
  const locating = () => page.getByText('Checking your location').waitFor();
  const map = () => page.getByText('Confirm your location on the map below.').waitFor();
  await door.checkIn();
  await locating();
  await report(northOf(300));
  await map();
  await door.tap('Check in to visit');
  await page.getByText('Trigger force check-in alert?').waitFor();
  // While the carer reads, the phone finds out that this is the door.
  await report(northOf(10));
  // What counts is the position at this press, not the one that opened the question: it moved from
  // 300 to 10 metres meanwhile, and the event is verified with the latter.
  await door.tap('Yes, continue');
  await door.isThrough('Checked in at');

  await door.day.pass(15);
  await door.checkOut();
  // The new watch is first told the position of 15 minutes ago. It lies at the door, yet the app
  // has to go on looking.
  await locating();
  // The map asks for the client's newest address, and then looks at the position once more.
  const addressIsKnown = Promise.all(
    [/\/resident\/[^/]+$/, /\/resident\/[^/]+\/settings$/].map((address) => page.waitForResponse(address)),
  );
  await report(northOf(300));
  await map();
  await addressIsKnown;
  // Lets the page work through the two responses first. A position at the door reported earlier
  // could be met by the map's second look and end the check-out too soon.
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
  await report(northOf(10));
  // In the pocket, on the way.
  await door.day.pass(30);
  await door.tap('Check out from visit');
  // The 10 metres are half an hour old and no longer count, so the button waits for a new
  // position. That one is 900 metres away and is recorded as not verified at 13:15, which is 12:30
  // plus 15 and 30 minutes.
  await page.getByRole('button', { name: 'Check out from visit' }).getByRole('progressbar').waitFor();
  await report(northOf(900));
  await door.tap('Yes, continue');
  await door.isThrough('Checked out at');

  await expect.poll(async () => (await sandbox.events()).events.length).toBe(2);
  expect((await sandbox.events()).events).toMatchObject([
    { event_type: 'check_in', geo_verified: true, latitude: northOf(10).latitude },
    {
      event_type: 'check_out',
      geo_verified: false,
      latitude: northOf(900).latitude,
      timestamp: door.day.about('13:15'),
    },
  ]);
});

test('once the map shows, nothing is recorded without a press; an old position is sent on one, as not verified', async ({
  phone,
  sandbox,
}) => {
  const report = await simulateGps(phone);
  const door = await arrive(phone, sandbox, ['geo']);
  const { page } = phone;
  const map = () => page.getByText('Confirm your location on the map below.').waitFor();
  // Holds back the client's data, so that the map is up before the newest address arrives.
  await sandbox.rule({ path: '/resident/[^/]+$', hold: true });
  await door.checkIn();
  await report(northOf(300));
  await map();
  // At the door now, but the map is showing: neither this position nor the address that arrives
  // next may check in without a press.
  await report(northOf(10));
  const clientIsKnown = page.waitForResponse(/\/resident\/[^/]+$/);
  await sandbox.release();
  await clientIsKnown;
  await report(northOf(300));
  // Makes the last position a minute old, with no newer one to follow. The press still goes
  // through and sends it as not verified.
  await door.day.pass(1);
  await door.tap('Check in to visit');
  await door.tap('Yes, continue');
  await door.isThrough('Checked in at');
  await expect.poll(async () => (await sandbox.events()).events.length).toBe(1);
  expect((await sandbox.events()).events[0]).toMatchObject({
    geo_verified: false,
    latitude: northOf(300).latitude,
  });
});

/** Mara is asked at 12:40 why she leaves so soon, and the phone ends the app; it is opened again at 13:30. */
async function forgetReason(phone: Phone, sandbox: SandboxControl) {
  const report = await simulateGps(phone);
  const door = await arrive(phone, sandbox, ['geo'], { ...options, asksWhy: true });
  const { page } = phone;
  await door.checkIn();
  await page.getByText('Checking your location').waitFor();
  await report(northOf(10));
  await door.isThrough('Checked in at');
  await door.day.pass(10);
  await door.checkOut();
  await page.getByText('Checking your location').waitFor();
  // The position from check-in is ten minutes old by now, so the same place has to be reported
  // again.
  await report(northOf(10));
  await page.getByText('Why was your visit shorter than expected?').waitFor();
  // The proof has to be in the phone's storage before the app is killed, or nothing would be left
  // to resume.
  await expect.poll(async () => JSON.stringify(await phone.stored())).toContain('is_proved');
  await phone.killAndReopen();
  await door.day.pass(50);
  await door.day.banner().tap();
  await phone.page.getByText('Check-out: 12:40. Still there? Go back.').waitFor();
  await phone.shot('check-out-without-reason');
  return { door, report };
}

test('a proved check-out outlives the app that ends while its reason is asked for', async ({
  phone,
  sandbox,
}) => {
  const { door } = await forgetReason(phone, sandbox);
  await typeInto(phone.page.getByTestId('the note text input'), 'She was asleep.');
  await door.tap('Submit note');
  await door.isThrough('Checked out at');
  await expect.poll(async () => (await sandbox.events()).events.length).toBe(2);
  // The stamp is the time of the proof, 12:40, and not 13:30, when the reason was given.
  expect((await sandbox.events()).events.at(-1)).toMatchObject({
    event_type: 'check_out',
    geo_verified: true,
    timestamp: door.day.about('12:40'),
    visit_duration_discrepancy_reason: 'She was asleep.',
  });
});

test('whoever goes back instead of saying why has not left: the next check-out is proved and stamped anew', async ({
  phone,
  sandbox,
}) => {
  const { door, report } = await forgetReason(phone, sandbox);
  await door.day.back();
  await door.checkOut();
  await phone.page.getByText('Checking your location').waitFor();
  // 20 metres instead of the former 10, so the latitude in the event tells which proof was used.
  await report(northOf(20));
  await phone.page.getByText('Check-out: 13:30.').waitFor();
  await typeInto(phone.page.getByTestId('the note text input'), 'She wanted to talk.');
  await door.tap('Submit note');
  await door.isThrough('Checked out at');
  await expect.poll(async () => (await sandbox.events()).events.length).toBe(2);
  // With two events in all, the check-out that was given up at 12:40 has not been sent beside this
  // one.
  expect((await sandbox.events()).events.at(-1)).toMatchObject({
    event_type: 'check_out',
    latitude: northOf(20).latitude,
    timestamp: door.day.about('13:30'),
    visit_duration_discrepancy_reason: 'She wanted to talk.',
  });
});
