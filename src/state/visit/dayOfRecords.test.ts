/*
 * Plays carers' visits on a phone against a sandbox of the services, to show that records survive
 * bad conditions. One test cuts the connection and restarts the app in each visit, then compares
 * what arrived with what was noted. The other has the services refuse everything and checks that
 * the phone still shows the work as done. Both share `day`, which is ended after each test.
 */
import { sandboxForTests } from '../../../test/signIn';
import { VisitDay } from '../../../test/VisitDay';
import { getVisitStatus } from '@/domain/visits';
import { getRecipientTasks } from '../tasks/tasksSelectors';
import { addObservation, completeVisit } from './visitActions';

const sandbox = sandboxForTests();
let day: VisitDay;

afterEach(() => day.end());

test('what is noted in five visits arrives once, each with its client, over a dropping connection and five restarts', async () => {
  day = await VisitDay.begin(sandbox);
  const { tasks } = await sandbox.world();
  // Regular tasks are completed beforehand and the others set to null, so that no missing record
  // holds up the check-outs. The fetch afterwards brings this to the phone.
  const done = Object.values(tasks).map(({ id, task_type }) => [
    id,
    task_type === 'regular'
      ? { outcome: 'completed' as const, completed_at: day.at('07:00').toISO()! }
      : null,
  ]);
  await sandbox.change({ tasks: Object.fromEntries(done) });
  await day.fetch();

  // Two visits share 09:00 and three share a client, so a note filed by time or by client alone
  // would end up in the wrong visit.
  const visits = [
    ['Ivy', '07:30'],
    ['Edith', '09:00'],
    ['George', '09:00'],
    ['Ivy', '12:30'],
    ['Ivy', '18:00'],
  ] as const;
  const notes: object[] = [];
  for (const [index, [firstname, time]] of visits.entries()) {
    const visit = day.visitOf(firstname, `T${time}`);
    day.setClock(time);
    day.tap(visit);
    day.checkIn();
    const note = `${firstname} at ${time}`;
    day.phone.dispatch(addObservation({ event_type: 'general_observation', note }, visit.id));
    notes.push({ visit_id: visit.id, care_recipient_id: visit.care_recipient_id, note });

    // Killed offline, or with a request on its way that is served all the same.
    const isOffline = index % 2 === 0;
    // Visits 0, 2 and 4 are offline at the restart; in 1 and 3 the request is held until the app
    // has restarted, and then released.
    day.phone.connect(!isOffline);
    if (!isOffline) await sandbox.rule({ path: '/collect', hold: true });
    await day.restart();
    await sandbox.release();
    day.setClock(day.at(time).plus({ minutes: 30 }).toFormat('HH:mm'));
    day.phone.dispatch(completeVisit(visit.id));
    if (day.phone.state.visit.visitId === visit.id) day.checkOut();
  }

  const sent = await day.sent();
  const noted = sent.filter(({ event_type }) => event_type === 'general_observation');
  // Compares order and number too, so a note that arrived twice or out of turn fails.
  expect(noted).toEqual(notes.map((fields) => expect.objectContaining(fields)));
  // Four events a visit, 20 in all: check-in, note, check-out and completion.
  expect(sent).toHaveLength(4 * visits.length);
});

test('what the services refuse was done all the same: no dose is given twice, no visit begun again', async () => {
  day = await VisitDay.begin(sandbox);
  day.setClock('07:30');
  const { id, care_recipient_id: client } = day.visitOf('Ivy', 'T07:30');
  // A function, so that the medicines are read anew after the fetch.
  const medicines = () =>
    getRecipientTasks(day.phone.state, client).flatMap((task) =>
      task.task_type === 'medication' ? [task] : [],
    );
  const { id: task_instance_id, type, dose_size, product } = medicines()[0]!;

  await sandbox.rule({ path: '/collect', status: 400, body: { error: 'x' } });
  day.tap(day.visitOf('Ivy', 'T07:30'));
  day.checkIn();
  const dose = { task_instance_id, medication_type: type, dose_size, medical_product_id: product.id };
  day.phone.dispatch(addObservation({ event_type: 'regular_medication_taken', ...dose }, id));
  day.setClock('08:10');
  day.checkOut();
  day.phone.dispatch(completeVisit(id));
  // Check-in, dose, check-out and completion must all be refused before the fetch, or the test
  // would prove nothing about refused records.
  await day.phone.until(({ eventSender }) => eventSender.refused.length === 4);

  await day.fetch();
  expect(getVisitStatus(day.visitOf('Ivy', 'T07:30'), day.me)).toBe('COMPLETED');
  // The array must match in length, so the dose counts exactly once.
  expect(medicines()[0]!.events).toMatchObject([{ event_type: 'regular_medication_taken' }]);
});
