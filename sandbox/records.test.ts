/*
 * Sends a carer's events to a running sandbox and checks what the visit, the tasks and the care
 * log show afterwards. Each test starts its own client, resets it to the "day" world at a fixed
 * moment and signs in before it reads the world. The shared `world` and `visit` are read once,
 * before the test acts, and serve to look up ids; a test that wants the later state fetches it
 * again. `event` builds one event from the shared envelope, and `collect` sends one or more as a
 * batch.
 */
import { randomUUID } from 'node:crypto';

import { everyObservation } from '../test/everyObservation';
import { TestClient } from './TestClient';
import type { MedicationTask, Visit, World } from './world';

let client: TestClient;
let world: World;
let visit: Visit;
let envelope: Record<string, unknown>;

beforeEach(async () => {
  client = await TestClient.start();
  // The clock stands at 07:00 UTC, which is 08:00 at +01:00, half an hour after the planned start
  // of the visit picked below. The reset builds a new world, so the world must be read after it.
  await client.control('POST', 'reset', { world: 'day', now: '2026-07-01T07:00:00Z' });
  await client.signIn();
  world = await client.world();
  // Ivy's morning: three tasks and two medicines.
  visit = Object.values(world.visits).find(({ start_at }) => start_at === '2026-07-01T07:30:00.000+01:00')!;
  // 06:35 UTC is 07:35 at +01:00, five minutes after the planned start and before the sandbox's
  // present moment.
  envelope = {
    timestamp: '2026-07-01T06:35:00.000Z',
    caregiver_id: client.token.user.identity.user.id,
    care_recipient_id: visit.care_recipient_id,
    visit_id: visit.id,
  };
});
afterEach(() => client.close());

/**
 * The given fields come last and so replace the id or a part of the envelope. A field given as
 * undefined drops out when the event is turned into JSON, which is how a test leaves one out; null
 * is still sent.
 */
const event = (event_type: string, fields: Record<string, unknown> = {}) => ({
  id: randomUUID(),
  event_type,
  ...envelope,
  ...fields,
});
/**
 * The arguments become one array, so even a single event travels as a batch.
 */
const collect = (...body: unknown[]) => client.send('POST', '/core/collect', { body });
const fetchVisit = () => client.get(`/core/resident/${visit.care_recipient_id}/visits/${visit.id}`);
/**
 * Takes the first medication task of that type in the world as it was before the test.
 */
const doseOf = (type: string) =>
  Object.values(world.tasks).find(
    (task): task is MedicationTask => task.task_type === 'medication' && task.type === type,
  )!;

test('every kind that carers observe is taken', async () => {
  const { id, product } = doseOf('SCHEDULED');
  const dose = {
    task_instance_id: id,
    medication_type: 'SCHEDULED',
    dose_size: '1 tablet',
    medical_product_id: product.id,
  } as const;
  const events = Object.entries(everyObservation('x', dose)).map(([type, fields]) =>
    event(type, { ...fields }),
  );
  // Each event goes in a batch of its own, so a refused kind cannot take the others down with it.
  const answers = await Promise.all(events.map((one) => collect(one)));
  // Only the answers of refused requests are kept, so a failure prints their reasons and not a
  // bare count.
  expect(answers.flatMap(({ status, answer }) => (status < 400 ? [] : [answer]))).toEqual([]);
});

test('what a carer records comes back with the visit, its tasks and the care log', async () => {
  const [washing, breakfast] = visit.taskIds;
  // Kept to show later that the new report goes in front and pushes the former first entry to
  // second place.
  const before = await client.get('/core/care-log?page=1');
  await collect(event('check_in', { presence_verification_method: ['none'] }));
  expect(await fetchVisit()).toMatchObject({ status: 'IN_PROGRESS' });

  // One batch with all that happens until the carer leaves. Index 3 is the first medicine, as the
  // three regular tasks take 0 to 2.
  await collect(
    event('task_completed', { task_instance_id: washing }),
    event('task_recorded_as_not_completed', {
      task_instance_id: breakfast,
      reason: 'refused',
      note: 'Not hungry',
    }),
    event('regular_medication_taken', { task_instance_id: visit.taskIds[3] }),
    event('general_observation', { note: 'Slept badly' }),
    event('visit_completed', { timestamp: '2026-07-01T08:10:00.000+01:00' }),
  );

  const { status, caregivers, tasks } = await fetchVisit();
  expect(status).toBe('COMPLETED');
  // The completion at 08:10+01:00 does not move the start: recordTimes fills only times that are
  // still empty, so the check-in at 06:35 UTC stays.
  expect(caregivers[0]).toMatchObject({ actual_start_at: envelope.timestamp });
  expect(tasks[0].task_instance).toMatchObject({ outcome: 'completed', completed_at: envelope.timestamp });
  expect(tasks[1].task_instance).toMatchObject({
    outcome_reason: 'refused',
    outcome_reason_note: 'Not hungry',
  });
  expect(tasks[3].events).toHaveLength(1);

  const [report, next] = await client.get('/core/care-log?page=1');
  expect(next).toEqual(before[0]);
  expect(report).toMatchObject({ visit_id: visit.id, care_recipient: { firstname: 'Ivy' } });
  expect(report.observations).toHaveLength(2);
  expect(report.tasks).toHaveLength(1);
  expect(report.uncompleted_tasks).toHaveLength(1);
  expect(report.medication_task_instances).toHaveLength(1);
});

test('an as-needed dose becomes a task of its own; a withdrawn one goes', async () => {
  const { medication_schedule_id } = doseOf('PRN');
  // No task has this id yet. asNeededTemplate finds the PRN task because the id begins with its
  // schedule id, and doseTask copies that task under the new id with an empty list of events.
  const id = `${medication_schedule_id}_2026-07-01T06:35:00.000Z`;
  const dose = event('regular_medication_taken', { task_instance_id: id, medication_type: 'PRN' });
  await collect(dose);
  expect((await client.world()).tasks[id]).toMatchObject({ type: 'PRN', events: [{ id: dose.id }] });
  await collect(
    event('event_rejected', { visit_id: undefined, rejected_event_id: dose.id, reason: 'Not given' }),
  );
  // A rejection removes the event from the dose but leaves the task that was made for it, now with
  // an empty list.
  expect((await client.world()).tasks[id]).toMatchObject({ events: [] });
});

test('a new passcode ends the reset that the office ordered', async () => {
  const { id } = client.token.user.identity.user;
  const isDue = () => client.get(`/core/caregivers/${id}/should-reset-passcode`);
  await client.control('PATCH', 'world', { people: { [id]: { shouldResetPasscode: true } } });
  expect(await isDue()).toEqual({ should_reset_passcode: true });
  // recordEvent finds the person by the event's `caregiver_id` and clears the flag; the event
  // needs neither a visit nor a care recipient.
  await collect(event('phone_passcode_set', { visit_id: undefined, care_recipient_id: undefined }));
  expect(await isDue()).toEqual({ should_reset_passcode: false });
});

test('an event that arrives again is accepted, counted once and told', async () => {
  const note = event('general_observation', { note: 'Slept well' });
  await collect(note);
  // The second batch mixes a repeat with a new event: the repeat must not make the batch fail, nor
  // keep the new one out.
  expect((await collect(note, event('visit_completed'))).status).toBe(204);
  const { events, repeated } = await client.get('/_control/events');
  expect(events.map((one: { event_type: string }) => one.event_type)).toEqual([
    'general_observation',
    'visit_completed',
  ]);
  expect(repeated).toEqual([note.id]);
});

// Each row holds a part of the expected reason and a function that makes the bad event. It has to
// be a function: the table is built before beforeEach runs, when `visit` and `world` are still
// unset.
test.each<[string, () => Record<string, unknown>]>([
  ['unknown "event_type"', () => event('nap_taken')],
  ['"id" must be a UUID', () => event('check_in', { id: 'one' })],
  ['"timestamp"', () => event('check_in', { timestamp: '01/07/2026 07:35' })],
  ['"caregiver_id" must be the signed-in person', () => event('check_in', { caregiver_id: randomUUID() })],
  ['"care_recipient_id" is missing', () => event('check_in', { care_recipient_id: undefined })],
  ['"visit_id" is missing', () => event('general_observation', { visit_id: null })],
  [
    'the visit is one of another care recipient',
    () => event('general_observation', { care_recipient_id: doseOf('BLISTER').care_recipient_id }),
  ],
  ['"task_instance_id" is missing', () => event('task_completed')],
  [
    'the task is one of another care recipient',
    () => event('regular_medication_taken', { task_instance_id: doseOf('BLISTER').id }),
  ],
  [
    'does not fit a regular task',
    () => event('regular_medication_taken', { task_instance_id: visit.taskIds[0] }),
  ],
  [
    '"reason" is missing',
    () => event('task_recorded_as_not_completed', { task_instance_id: visit.taskIds[0] }),
  ],
  ['"glucose_mmol_per_litre" is missing', () => event('blood_glucose_observation', { glucose_mmol: 5.5 })],
  [
    '"glucose_mmol_per_litre" may not be "5,5"',
    () => event('blood_glucose_observation', { glucose_mmol_per_litre: '5,5', value_precision: 1 }),
  ],
  ['"mod" is no field', () => event('mood_observation', { mood: 'sad', mod: 'sad' })],
  ['"media"', () => event('general_observation', { media: [{ src: 'file:///photo.jpg' }] })],
])('a batch is refused as a whole: %s', async (reason, makeEvent) => {
  // An acceptable event goes first, so the empty list at the end proves that it was not kept
  // either.
  const { status, answer } = await collect(event('visit_cancelled'), makeEvent());
  expect(status).toBe(400);
  expect(answer.error.message).toContain(reason);
  // The server adds the message of a Refusal to its log line for the request, so the reason is
  // there as well as in the answer.
  expect(client.log.at(-1)).toContain(reason);
  expect((await client.get('/_control/events')).events).toEqual([]);
});

test('a photo is signed, stored, completed once, and then shown in the care log', async () => {
  const id = randomUUID();
  const path = `/core/resident/${visit.care_recipient_id}/files`;
  const file = { file_id: id, filename: 'wound.jpg', content_type: 'image/jpeg' };
  // Called three times with the same body: 404 while no bytes are stored, 204 once they are, 409
  // when it is already completed.
  const complete = () =>
    client.send('POST', `${path}/${id}/complete`, {
      body: { ...file, file_type: 'visit_media', mime_type: 'image/jpeg', visit_id: visit.id, url: 'signed' },
    });
  const { url, fields } = (await client.send('POST', path, { body: file })).answer;
  expect((await complete()).status).toBe(404);

  const form = new FormData();
  for (const [name, value] of Object.entries<string>(fields)) form.append(name, value);
  form.append('content-type', 'image/jpeg');
  // These bytes change if they are handled as text: ff and fe never occur in UTF-8. The pair 0d 0a
  // is also the line break that multipart forms put between their parts.
  const bytes = new Uint8Array([0xff, 0xd8, 0x0d, 0x0a, 0x00, 0xfe]);
  form.append('file', new Blob([bytes]), 'blob');
  expect((await fetch(url, { method: 'POST', body: form })).status).toBe(204);
  expect((await complete()).status).toBe(204);
  expect((await complete()).status).toBe(409);

  const media = [{ src: `orvane://media/${id}` }];
  await collect(event('general_observation', { note: '', media }), event('visit_completed'));
  const [report] = await client.get('/core/care-log?page=1');
  const stored = await fetch(report.observations[0].media[0].src);
  expect(new Uint8Array(await stored.arrayBuffer())).toEqual(bytes);
});
