/*
 * Starts the app on data written to the phone beforehand and checks that nothing the carer needs
 * is lost. Stored data is a flat set of entries: a list lies in pages under keys that end in the
 * id of their first item, and a slice has its format version in an entry of its own. The tests
 * build such entries with the app's own changedEntries, put them on the phone, and read them back
 * after a start, a kill or damage.
 */
import { changedEntries, type Slice } from '../src/state/persistence/entries';
import { formatVersion } from '../src/state/persistence/formatVersion';
import { checkIn, Day, eventsOf } from './Day';
import { expect, test } from './fixtures';
import { besideTheApp, type Phone } from './Phone';

const clients = Array.from({ length: 200 }, (_, index) => ({ id: `client-${index}`, firstname: 'Ann' }));
const events = ['tea', 'walk', 'lunch'].map((id) => ({ id, event_type: 'OBSERVATION' }));

/**
 * Comparing with an empty slice makes every value count as changed, so the result holds the
 * complete slice.
 */
const entriesOf = (slices: Record<string, Slice>) =>
  Object.fromEntries(Object.entries(slices).flatMap(([key, slice]) => changedEntries(key, {}, slice).set));

/** What an app of an older format version left on the phone. */
function leftBehind(version: number) {
  const _persist = { version };
  // Up to version 7 the clients lie in the user slice, from 8 on in careRecipients. For 7,
  // user/residents gets the 200 clients and careRecipients/residents is empty; for 8 it is the
  // other way round.
  const hasOwnClientList = version >= 8;
  return entriesOf({
    user: { ...(hasOwnClientList ? {} : { residents: clients }), _persist },
    careRecipients: { residents: hasOwnClientList ? clients : [], _persist },
    eventSender: { buffer: events, _persist },
  });
}

/** Ids of the stored items of a list. */
async function storedIds(phone: Phone, list: string) {
  // A list may be spread over several pages, so their items are joined. A list without pages gives
  // an empty result.
  const pages = Object.entries(await phone.stored()).filter(([key]) => key.startsWith(`${list}/list:`));
  return pages.flatMap(([, page]) => (JSON.parse(page) as { id: string }[]).map(({ id }) => id));
}

/**
 * The entry holds the old version until the update is through, so waiting for the new one keeps
 * later checks from reading a half-moved list.
 */
const isUpToDate = async (phone: Phone) =>
  expect
    .poll(async () => (await phone.stored())['careRecipients/_persist'])
    .toBe(JSON.stringify({ version: formatVersion }));

// Covers both sides of the move: 6 and 7 still have to hand their clients over, 8 and 9 already
// have them in place.
for (const version of [6, 7, 8, 9]) {
  test(`clients and unsent events of format version ${version} are still there`, async ({ phone }) => {
    await phone.reopenWithStored(leftBehind(version));
    await isUpToDate(phone);
    expect(await storedIds(phone, 'careRecipients/residents')).toHaveLength(clients.length);
    expect((await storedIds(phone, 'eventSender/buffer')).sort()).toEqual(['lunch', 'tea', 'walk']);
    expect(await storedIds(phone, 'user/residents')).toEqual([]);
  });
}

test('an app killed while it brings its data up to date does so at the next start', async ({ phone }) => {
  await phone.reopenWithStored(leftBehind(7), besideTheApp);
  // The app is killed once at the first page of the new list and once at the version entry. In
  // both cases the old list has to be complete and the new one empty, so the move counts as a
  // whole or not at all.
  for (const entry of ['careRecipients/residents/list:client-0', 'careRecipients/_persist']) {
    await phone.killWhileWriting(entry, () => phone.open());
    // The store has to be looked at without the app running, which would otherwise carry on with
    // the update.
    await phone.open(besideTheApp);
    expect(await storedIds(phone, 'careRecipients/residents')).toEqual([]);
    expect(await storedIds(phone, 'user/residents')).toHaveLength(clients.length);
  }
  await phone.killAndReopen();
  await isUpToDate(phone);
  expect(await storedIds(phone, 'careRecipients/residents')).toHaveLength(clients.length);
});

test('a damaged event is put aside, the others stay', async ({ phone }) => {
  const damaged = '{"id":"walk","event_ty';
  const stored = leftBehind(9);
  const page = 'eventSender/buffer/list:tea';
  // The three events share the page named after the first, "tea". Only the text of the second is
  // cut off, which makes the whole page invalid JSON.
  const text = stored[page]!.replace(JSON.stringify(events[1]), damaged);
  await phone.reopenWithStored({ ...stored, [page]: text });
  const putAside = async () =>
    Object.entries(await phone.stored()).find(([key]) => key.startsWith('aside:'))?.[1];
  await expect.poll(putAside).toBe(damaged);
  expect((await storedIds(phone, 'eventSender/buffer')).sort()).toEqual(['lunch', 'tea']);
});

test('what no page can be drawn from is fetched anew, and the visit goes on', async ({ phone, sandbox }) => {
  const day = await Day.begin(phone, sandbox, '12:35');
  const visit = day.visit('Ivy', '12:30');
  await phone.signIn();
  await day.open(visit);
  await day.checkIn();
  // The check-in has to be delivered before the store is spoilt, so that the services know of the
  // visit when it is fetched again.
  await day.hasDelivered(...eventsOf(visit, checkIn));
  const fetched = /^(visits|careRecipients|tasks|sessionsConfig|caregivers)\//;
  const downloads = Object.keys(await phone.stored()).filter((key) => fetched.test(key));
  // The text null is valid JSON, so reading succeeds and the trouble shows only when a page is
  // drawn from it.
  await phone.reopenWithStored(Object.fromEntries(downloads.map((key) => [key, 'null'])));

  const restart = phone.page.getByRole('button', { name: 'Restart the app' });
  const failure = phone.page.getByText(/^#/);
  const first = await failure.innerText();
  await restart.tap();
  // Waits for a failure with a different text. The old one may still be on the page just after the
  // tap, and the second restart must not be aimed at it.
  await failure.filter({ hasNotText: first }).waitFor();
  await restart.tap();
  await expect(day.card(visit)).toBeVisible();
  await day.banner().tap();
  await expect(phone.page.getByText('Checked in at')).toBeVisible();
});
