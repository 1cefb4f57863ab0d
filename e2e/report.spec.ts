/*
 * Follows notes, moods and photos from the report to the sandbox when they are interrupted: by a
 * restart, a switch of client, a client taken away or a deletion. The tests write through
 * `Report`, move between visits through `Day`, and use `sandbox.rule` with `hold` to keep a
 * request open while the carer acts. A correction or deletion is expected as an `event_rejected`
 * that follows the record, which itself stays in the list of events. Photos travel apart from the
 * events, so their files are checked separately.
 */
import { type EventMedia, extractFileIdFromMediaSrc } from '../src/domain/media';
import { checkIn, checkOut, completed, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { Report } from './Report';

test('written without a signal, with photos, on a phone that is killed: each record arrives once', async ({
  phone,
  sandbox,
}) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const { visit: lunch, report } = await Report.begin(day);
  await day.hasDelivered(...eventsOf(lunch, checkIn));
  // From here to `goOnline` the records exist on the phone alone, through two restarts.
  await phone.goOffline();

  await report.openSection('Mood');
  await day.page.getByText('Happy', { exact: true }).tap();
  // The second tap must not file the mood twice.
  await day.page.getByTestId('the note submit button').last().dblclick();
  await report.finishSection();
  await report.openSection('Notes');
  await report.addPhoto();
  await report.write('Slept well.');
  await report.submitNote();
  await day.page.getByText('1 photo added').waitFor();
  await phone.killAndReopen();

  // A second photo, by another name than that of the earlier run.
  await day.banner().tap();
  await report.open();
  // Two entries after the restart: the mood and the note.
  await expect(day.page.getByText('Note added')).toHaveCount(2);
  await report.openSection('Notes');
  // Editing doesn't change the record in place. It gives a rejection of the first version and a
  // new event, which has the same text and both photos.
  await day.button('Edit').tap();
  await report.addPhoto();
  await report.submitNote();
  await day.page.getByText('2 photos added').last().waitFor();
  await phone.killAndReopen();
  await phone.goOnline();

  const mood = { event_type: 'mood_observation', mood: 'happy' };
  const general = { event_type: 'general_observation', note: 'Slept well.' };
  // The file's id is made while the test runs, so only the beginning of its address can be
  // compared.
  const photo = { type: 'image', mime_type: 'image/jpeg', src: expect.stringContaining('orvane://media/') };
  const rejected = expect.objectContaining({
    event_type: 'event_rejected',
    reason: 'Caregiver removed observation during visit',
  });
  // Built together for one visit, then taken apart so that the rejection can stand between the two
  // versions of the note.
  const [recordedMood, first, second] = eventsOf(
    lunch,
    mood,
    { ...general, media: [expect.objectContaining(photo)] },
    { ...general, media: [expect.objectContaining(photo), expect.objectContaining(photo)] },
  );
  await day.hasDelivered(recordedMood, first, rejected, second);
  expect((await sandbox.events()).repeated).toEqual([]);
  const { events } = await sandbox.events();
  // The last event is the edited note, so these are the ids of its two photos.
  const fileIds = (events.at(-1)!.media as EventMedia[]).map(({ src }) => extractFileIdFromMediaSrc(src));
  // Files may be completed later than the event that names them, hence the polling. A file still
  // unknown gives undefined, which just means another round.
  await expect
    .poll(async () => {
      const { files } = await sandbox.world();
      return fileIds.map((id) => files[id]?.complete);
    })
    .toEqual([true, true]);

  // Taken back.
  await day.banner().tap();
  await report.open();
  await report.openSection('Notes');
  await day.button('Delete').tap();
  await day.button('Continue').tap();
  await expect(day.button('Submit observations').last()).toBeDisabled();
  // `events` was read before the deletion, so its last entry is still the edited note. The
  // rejection must name that one, not the first version, which has been rejected already.
  await day.hasDelivered(expect.objectContaining({ rejected_event_id: events.at(-1)!.id }));
});

test('what was begun for one client can not be recorded for the other', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '09:05');
  const report = new Report(day);
  // Both visits run at once, and George's is the one on the screen afterwards.
  const { edith, george } = await day.beginBoth();

  await report.open();
  await report.openSection('Notes');
  await report.write('George had a fall.');
  await day.switchTo('Edith Fenwick');
  await day.button('Stay').tap();
  // 'Stay' must keep the client and the unfinished text. The switch is then tried again, this time
  // with 'Leave'.
  await expect(day.page.getByTestId('the note text input')).toHaveValue('George had a fall.');
  await day.switchTo('Edith Fenwick');
  await day.button('Leave').tap();
  await day.page.getByTestId('care-recipient-content-wrapper').getByText('Edith Fenwick').waitFor();

  await report.open();
  await report.openSection('Notes');
  // The heart of the test: George's text must not turn up in Edith's empty form.
  await expect(day.page.getByTestId('the note text input')).toHaveValue('');
  await report.write('Edith ate well.');
  await report.submitNote();
  await report.finishSection();
  await report.finish();
  // Edith's note is the sole observation. What was written for George was left behind and must not
  // arrive under either name.
  await day.hasDelivered(
    ...eventsOf(edith, checkIn),
    ...eventsOf(george, checkIn),
    ...eventsOf(edith, { event_type: 'general_observation', note: 'Edith ate well.' }),
  );
});

test('the office takes the client away while the carer writes', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '09:05');
  const report = new Report(day);
  const { edith, george } = await day.beginBoth();

  await day.unlink(george);
  // Holds back the answer about the clients, so that after the restart the app still works with
  // what it knew. The news comes with `release`, in the middle of the writing.
  await sandbox.rule({ path: '/core/resident$', hold: true });
  await phone.killAndReopen();
  await day.switchTo('George Fenwick');
  await report.open();
  await report.openSection('Notes');
  await report.write('George had a fall.');
  await sandbox.release();

  // The report stays open, until the carer ends the visit from its heading. Edith's, next in line, gets no part of it.
  await day.page.getByText('You have been unlinked from a client during a visit.').last().tap();
  await day.button('Leave').tap();
  await expect(day.page.getByRole('tab', { name: 'Visits' })).toBeVisible();
  // George's visit is closed with a check-out, but the unfinished note is not sent. Edith's has
  // its check-in and nothing more.
  await day.hasDelivered(...eventsOf(edith, checkIn), ...eventsOf(george, checkIn, checkOut, completed));
});

test('a photo that is deleted while it is on its way is not filed', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const { report } = await Report.begin(day);
  // Keeps the upload open, so that there is time to delete the note while the photo is under way.
  await sandbox.rule({ path: '/store', hold: true });
  await report.openSection('Notes');
  await report.addPhoto();
  await report.submitNote('Slept well.');
  // The upload must have begun before the deletion, or the test would pass without trying
  // anything.
  await expect.poll(async () => (await sandbox.requests('/store')).length).toBe(1);
  await day.button('Delete').tap();
  await day.button('Continue').tap();
  await expect(day.button('Submit observations').last()).toBeDisabled();
  await sandbox.release();
  await expect.poll(async () => (await sandbox.events()).events.at(-1)?.event_type).toBe('event_rejected');
  // That something does not happen can't be polled for. A second is given for an unwanted
  // completion to show itself.
  await day.page.waitForTimeout(1000);
  expect(await sandbox.requests('/complete$')).toEqual([]);
});
