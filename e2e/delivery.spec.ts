/*
 * Tests the queues for events and photos when the app is killed or offline in the middle of
 * sending. Events and photos are not made by hand in the app: they are written into its storage in
 * the form its own persistence code gives them, while the app is closed. `ends` then supplies the
 * moments at which to kill it, and after a last opening the tests compare the sandbox's record
 * with what was stored, and check that the phone has let go of it.
 */
import { randomUUID } from 'node:crypto';
import { getFileIdFromLocalPath } from '../src/domain/media';
import { changedEntries, type Slice } from '../src/state/persistence/entries';
import { expect, test } from './fixtures';
import { besideTheApp, type Phone } from './Phone';
import type { SandboxControl } from './SandboxControl';

/** Notes of one visit, a minute apart, as they lie on a phone that was offline. */
async function recordedOffline(sandbox: SandboxControl, count: number) {
  const { people, recipients } = await sandbox.world();
  const common = {
    event_type: 'general_observation',
    caregiver_id: Object.keys(people)[0],
    care_recipient_id: Object.keys(recipients)[0],
    visit_id: randomUUID(),
    note: 'Had tea and a biscuit, then a short walk in the garden. In good spirits.',
  };
  // The oldest lies `count` minutes back and the newest one minute: with 25 events they run from
  // 25 minutes ago to 1 minute ago, in the order of the list. The tests rely on that order when
  // they compare ids.
  const start = Date.now() - count * 60_000;
  return Array.from({ length: count }, (_, minute) => ({
    ...common,
    id: randomUUID(),
    timestamp: new Date(start + minute * 60_000).toISOString(),
  }));
}

type Recorded = Awaited<ReturnType<typeof recordedOffline>>;

/**
 * Compared with an empty object the whole slice counts as changed, so `set` holds every entry the
 * app would have written for it.
 */
const entriesOf = (key: string, slice: Slice) => Object.fromEntries(changedEntries(key, {}, slice).set);
const queueOf = (buffer: Recorded) => entriesOf('eventSender', { buffer });
const ids = (events: readonly { id: string }[]) => events.map(({ id }) => id);

/**
 * Compares the complete list of the sandbox, order included, so it suits a test that has delivered
 * nothing before. The result has to be awaited.
 */
const isDelivered = (sandbox: SandboxControl, events: Recorded) =>
  expect.poll(async () => ids((await sandbox.events()).events)).toEqual(ids(events));

const isQueueEmpty = (phone: Phone) => expect.poll(phone.unsent).toEqual([]);

test.beforeEach(async ({ phone }) => {
  await phone.signIn();
});

/** The ways to end the app while it tells the service of something at `path`, and notes the answer as `text` in `entry`. */
const ends = (phone: Phone, sandbox: SandboxControl, path: string, entry: string, text?: string) => ({
  'with the request sent': async () => {
    await sandbox.rule({ path, hold: true });
    await phone.open();
    // A status of null means that the request has arrived and is still held. Before it arrives the
    // value is undefined, and the poll goes on.
    await expect.poll(async () => (await sandbox.requests(path)).at(-1)?.status).toBeNull();
    await phone.kill();
    await sandbox.release();
  },
  'with the answer on its way': async () => {
    // `route.fetch` gets the service's answer, but the route does not pass it on: the service has
    // done its work and the app still waits.
    const answered = new Promise<void>((resolve) => {
      void phone.context.route(`**${path}`, (route) => route.fetch().then(() => resolve()));
    });
    await phone.open();
    await answered;
    await phone.kill();
    // Otherwise the next opening would lose its answers too.
    await phone.context.unrouteAll();
  },
  'with the answer not yet noted': () => phone.killWhileWriting(entry, () => phone.open(), text),
});

test('killed while events are on their way: each arrives, once by id, oldest first', async ({
  phone,
  sandbox,
}) => {
  for (const [moment, end] of Object.entries(ends(phone, sandbox, '/collect', 'eventSender/buffer'))) {
    await test.step(moment, async () => {
      // The three moments share one sandbox, so each looks just at the events that came after this
      // point.
      const before = await sandbox.events();
      const events = await recordedOffline(sandbox, 25);
      await phone.reopenWithStored(queueOf(events), besideTheApp);
      await end();
      await phone.open();
      const arrived = async () => ids((await sandbox.events()).events.slice(before.events.length));
      await expect.poll(arrived).toEqual(ids(events));
      await isQueueEmpty(phone);
      const repeated = (await sandbox.events()).repeated.slice(before.repeated.length);
      // The first ten came twice under the same ids: the app sent that batch again after the kill,
      // and the service recognised it.
      expect(repeated.slice(0, 10)).toEqual(ids(events.slice(0, 10)));
    });
  }
});

// A journey each: every one opens the app three times, which takes a minute beside many others.
for (const [path, moment] of [
  ['/store/photos', 'with the request sent'],
  ['/complete', 'with the request sent'],
  ['/complete', 'with the answer on its way'],
  ['/complete', 'with the answer not yet noted'],
] as const) {
  test(`killed while a photo is on its way to ${path}, ${moment}: it arrives, linked to its visit`, async ({
    phone,
    sandbox,
  }) => {
    const [event] = await recordedOffline(sandbox, 1);
    const { caregiver_id, care_recipient_id, visit_id, id } = event!;
    // The content is made from the path and the moment, so each journey has a picture, and with it
    // a file id, of its own.
    const file_path = `data:image/png;base64,${Buffer.from(path + moment).toString('base64')}`;
    const file_id = getFileIdFromLocalPath(file_path);
    const photo = {
      ...{ file_id, file_path, filename: 'a.png', mime_type: 'image/png', observation_id: id },
      ...{ caregiver_id, care_recipient_id, visit_id },
      ...{ uploadAttempts: 0, uploadCompleted: false },
    };
    const entry = `mediaSender/${file_id}`;
    const note = '"uploadCompleted":true';
    await phone.reopenWithStored(entriesOf('mediaSender', { [file_id]: photo }), besideTheApp);
    await ends(phone, sandbox, path, entry, note)[moment]();
    await phone.open();
    // Once uploaded, it is soon forgotten.
    await expect.poll(async () => (await phone.stored())[entry] ?? note).toContain(note);
    expect((await sandbox.world()).files[file_id]?.complete).toBe(true);
  });
}

test('offline for days, then back: everything leaves at once, one batch after another', async ({
  phone,
  sandbox,
}) => {
  const events = await recordedOffline(sandbox, 1000);
  await phone.reopenWithStored(queueOf(events), besideTheApp);
  const banner = () => phone.page.getByTestId('offline-status');
  await phone.goOffline();
  await phone.open();
  await expect(banner()).toContainText('Offline mode');
  // A real second in which the app could try to send, so that the empty list below says something.
  await phone.page.waitForTimeout(1000);
  expect(await sandbox.requests('/collect')).toEqual([]);
  // Holds the first batch, or the queue might be empty before the banner's warning can be seen.
  await sandbox.rule({ path: '/collect', hold: true });
  await phone.goOnline();
  await expect(banner()).toContainText('Do not logout or uninstall the app while visit data is saving.');
  await sandbox.release();
  await isDelivered(sandbox, events);
  // Ten events to a request: 1000 events make 100 batches, with none sent twice.
  expect(await sandbox.requests('/collect')).toHaveLength(100);
  await isQueueEmpty(phone);
  await expect(banner()).toBeHidden();
});
