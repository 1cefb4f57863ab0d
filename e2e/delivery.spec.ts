import { randomUUID } from 'node:crypto';
import { getFileIdFromLocalPath } from '../src/domain/media';
import { changedEntries, type Slice } from '../src/state/persistence/entries';
import { expect as expectNow, test } from './fixtures';
import { besideTheApp, type Phone } from './Phone';
import type { SandboxControl } from './SandboxControl';

// Each journey opens the app several times, perhaps beside many others.
test.setTimeout(120_000);
const expect = expectNow.configure({ timeout: 30_000 });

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
  const start = Date.now() - count * 60_000;
  return Array.from({ length: count }, (_, minute) => ({
    ...common,
    id: randomUUID(),
    timestamp: new Date(start + minute * 60_000).toISOString(),
  }));
}

type Recorded = Awaited<ReturnType<typeof recordedOffline>>;

const entriesOf = (key: string, slice: Slice) => Object.fromEntries(changedEntries(key, {}, slice).set);
const queueOf = (buffer: Recorded) => entriesOf('eventSender', { buffer });
const ids = (events: readonly { id: string }[]) => events.map(({ id }) => id);

const isDelivered = (sandbox: SandboxControl, events: Recorded) =>
  expect.poll(async () => ids((await sandbox.events()).events)).toEqual(ids(events));

const isQueueEmpty = (phone: Phone) =>
  expect
    .poll(async () =>
      Object.keys(await phone.stored()).filter((key) => key.startsWith('eventSender/buffer/')),
    )
    .toEqual([]);

test.beforeEach(async ({ phone }) => {
  await phone.signIn();
});

test('killed with the request sent: every event arrives, once by id, oldest first', async ({
  phone,
  sandbox,
}) => {
  const events = await recordedOffline(sandbox, 25);
  await sandbox.rule({ path: '/collect', hold: true });
  await phone.reopenWithStored(queueOf(events));
  await expect.poll(() => sandbox.requests('/collect')).toHaveLength(1);
  await phone.kill();
  await sandbox.release();
  await phone.open();
  await isDelivered(sandbox, events);
  expect((await sandbox.events()).repeated).toEqual(ids(events.slice(0, 10)));
  await isQueueEmpty(phone);
});

test('killed between the answer and the removal', async ({ phone, sandbox }) => {
  const events = await recordedOffline(sandbox, 12);
  await phone.reopenWithStored(queueOf(events), besideTheApp);
  await phone.killWhileWriting('eventSender/buffer', () => phone.open());
  expect(ids((await sandbox.events()).events)).toEqual(expect.arrayContaining(ids(events.slice(0, 10))));
  await phone.open();
  await isDelivered(sandbox, events);
  await isQueueEmpty(phone);
});

test('photos: killed with the file sent, and with its completion on the way', async ({ phone, sandbox }) => {
  const [event] = await recordedOffline(sandbox, 1);
  const file_path = `data:image/png;base64,${Buffer.from('a picture').toString('base64')}`;
  const file_id = getFileIdFromLocalPath(file_path);
  const { caregiver_id, care_recipient_id, visit_id, id } = event!;
  const photo = {
    ...{ file_id, file_path, filename: 'a.png', mime_type: 'image/png', observation_id: id },
    ...{ caregiver_id, care_recipient_id, visit_id },
    ...{ uploadAttempts: 0, uploadInProgress: false, uploadCompleted: false },
  };
  let stored: Record<string, string> | undefined = entriesOf('mediaSender', { [file_id]: photo });
  for (const step of ['/store/photos', '/complete']) {
    await sandbox.rule({ path: step, hold: true });
    if (stored) await phone.reopenWithStored(stored);
    else await phone.open();
    stored = undefined;
    await expect.poll(async () => (await sandbox.requests(step)).length).toBeGreaterThan(0);
    await phone.kill();
    await sandbox.release();
  }
  await phone.open();
  await expect.poll(async () => (await sandbox.world()).files[file_id]?.complete).toBe(true);
  await expect
    .poll(async () => (await phone.stored())[`mediaSender/${file_id}/record:uploadCompleted`])
    .toBe('true');
});

test('offline for days, then back: everything leaves at once, one batch after another', async ({
  phone,
  sandbox,
}) => {
  const events = await recordedOffline(sandbox, 1000);
  await phone.reopenWithStored(queueOf(events), besideTheApp);
  await phone.goOffline();
  await phone.open();
  await phone.page.waitForTimeout(1000);
  expect(await sandbox.requests('/collect')).toEqual([]);
  await phone.goOnline();
  await isDelivered(sandbox, events);
  expect(await sandbox.requests('/collect')).toHaveLength(100);
  await isQueueEmpty(phone);
});
