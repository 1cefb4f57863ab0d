/*
 * Drives the care log with page requests on a simulated phone against the sandbox and reads the
 * result through its selector. There are lists for the whole agency, for a caregiver, for a client
 * and for a period; list picks one by its filters and arrived waits for it. The tests cover what
 * happens between requests, such as overlapping downloads, new reports that shift the pages,
 * failures, a lost connection and logout, and also which concerns are shown.
 */
import { DateTime } from 'luxon';
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import type { TestPhone } from '../../../test/TestPhone';
import { updateCaregivers } from '../caregivers/caregiversActions';
import type { RootState } from '../rootState';
import { userSaga } from '../user/userSaga';
import { getCareLog, getCareLogSuccess } from './careLogActions';
import { careLogReducer, initialState } from './careLogReducer';
import { careLogSaga } from './careLogSaga';
import { getCareLogCollectionItems } from './careLogSelectors';
import type { CareLogFilters } from './careLogTypes';

const sandbox = sandboxForTests();
let phone: TestPhone;

beforeEach(async () => {
  await sandbox.reset('day');
  await sandbox.release();
  phone = await openSignedIn(sandbox, userSaga, careLogSaga);
});
afterEach(() => phone.kill());

/**
 * The state defaults to the phone's at the moment of the call. With neither a caregiver nor a
 * client the selector gets null, which stands for the agency's list.
 */
const list = (filters: CareLogFilters = {}, state = phone.state) => {
  const id = filters.caregiverId ?? filters.recipientId;
  return getCareLogCollectionItems(state, id ? { id } : null, filters);
};
/**
 * Page is 0 until a first page has come, so a list not yet asked for does not pass as arrived.
 */
const arrived = (filters?: CareLogFilters) =>
  phone.until((state) => list(filters, state).page > 0 && !list(filters, state).loading);
/**
 * Whole days, the earlier first: daysAgo(3, 1) runs from the start of the day three days ago to
 * the end of yesterday, and daysAgo(2) covers a single day.
 */
const daysAgo = (from: number, to = from) => {
  const today = DateTime.local();
  return {
    beginFilterDate: today.minus({ days: from }).startOf('day'),
    endFilterDate: today.minus({ days: to }).endOf('day'),
  };
};

test('each list is asked for in its own way, and none ends the download of another', async () => {
  const { people, recipients } = await sandbox.world();
  const recipientId = Object.keys(recipients)[0]!;
  const [caregiverId] = Object.keys(people);
  // The caregiver's answer is held back, so the agency's list has to arrive while that download is
  // still open.
  await sandbox.rule({ path: 'caregivers/.*/care-log', hold: true });
  phone.dispatch(getCareLog(1, { caregiverId }));
  phone.dispatch(getCareLog(1));
  phone.dispatch(getCareLog(1, { recipientId }));
  phone.dispatch(getCareLog(1, daysAgo(2)));
  phone.dispatch(getCareLog(1, { beginFilterDate: DateTime.local() }));
  await arrived();
  await sandbox.release();
  await Promise.all([arrived({ caregiverId }), arrived({ recipientId }), arrived(daysAgo(2))]);

  expect(list({ recipientId }).items.every((item) => item.care_recipient.id === recipientId)).toBe(true);
  expect(list({ caregiverId }).items).toHaveLength(20);
  const asked = (await sandbox.requests('care-log')).map(({ path, query }) => [path, query]);
  const { beginFilterDate, endFilterDate } = daysAgo(2);
  expect(asked).toEqual(
    expect.arrayContaining([
      [`/core/caregivers/${caregiverId}/care-log`, { page: '1' }],
      [`/core/resident/${recipientId}/care-log`, { page: '1' }],
      ['/core/care-log', { page: '1', begin: beginFilterDate.toISO(), end: endFilterDate.toISO() }],
      ['/core/care-log', { page: '1' }],
    ]),
  );
  const named = phone.seen.findLast(
    ({ type }) => type === updateCaregivers([]).type,
  ) as unknown as ReturnType<typeof updateCaregivers>;
  expect(new Set(named.payload.map(({ id }) => id)).size).toBe(named.payload.length);
});

test('no report is missing or doubled when new ones arrive between two pages', async () => {
  phone.dispatch(getCareLog(1));
  await arrived();
  expect(list()).toMatchObject({ page: 1, hasMore: true, items: { length: 20 } });
  const first = list().items;

  // Of today's visits none is reported yet.
  const { visits, events, people } = await sandbox.world();
  const [caregiver_id] = Object.keys(people);
  const [agencyId] = Object.keys(people[caregiver_id!]!.memberships);
  // Up to three of the agency's visits without any event get a completed one, stamped now, which
  // puts them at the top of the log.
  const newReports = Object.values(visits)
    .filter(({ id, agency_id }) => agency_id === agencyId && !events.some(({ visit_id }) => visit_id === id))
    .slice(0, 3)
    .map(({ id, care_recipient_id }) => ({
      id: `done ${id}`,
      event_type: 'visit_completed',
      timestamp: new Date().toISOString(),
      visit_id: id,
      care_recipient_id,
      caregiver_id,
    }));
  await sandbox.change({ events: [...events, ...newReports] });
  // Three new reports push the rest down, so a second page counted in twenties would begin with
  // those that were 18th to 20th on the first. The loop must neither double these nor miss the new
  // ones.
  while (list().hasMore) {
    phone.dispatch(getCareLog(list().page + 1));
    await arrived();
  }
  const ids = list().items.map(({ id }) => id);
  const reported = [...events, ...newReports]
    .filter(({ event_type }) => event_type === 'visit_completed')
    .map(({ visit_id }) => visit_id!)
    .filter((id) => visits[id]?.agency_id === agencyId);
  // The set allows for several completed events of one visit, which make a single report.
  expect(ids.toSorted()).toEqual([...new Set(reported)].toSorted());

  phone.dispatch(getCareLog(1, {}, true));
  await arrived();
  expect(list().items).toHaveLength(20);
  // Behind the three new reports comes the very object loaded at first: a refresh keeps the
  // identity of what has not changed.
  expect(list().items[3]).toBe(first[0]);
});

test('other days empty the filtered list at once, and nothing else ever fills it', async () => {
  phone.dispatch(getCareLog(1, daysAgo(3, 1)));
  await arrived(daysAgo(3, 1));
  expect(list(daysAgo(3, 1)).items.length).toBeGreaterThan(0);
  expect(list(daysAgo(40))).toMatchObject({ items: [], page: 0 });

  await sandbox.rule({ path: 'care-log', status: 500 });
  phone.dispatch(getCareLog(1, daysAgo(40)));
  expect(list(daysAgo(40))).toMatchObject({ items: [], loading: true });
  await phone.until((state) => !list(daysAgo(40), state).loading);
  expect(list(daysAgo(40))).toMatchObject({ items: [], error: true, page: 0 });
  // The failed request has still replaced the period, and the earlier days are not brought back.
  expect(list(daysAgo(3, 1)).items).toEqual([]);
});

test('without a connection a list keeps what it has, unless the carer insists', async () => {
  phone.dispatch(getCareLog(1));
  await arrived();
  const { items } = list();
  phone.connect(false);
  phone.dispatch(getCareLog(2));
  // Offline the request ends within the dispatch itself, with an error and the page number
  // unchanged.
  expect(list()).toMatchObject({ loading: false, error: true, page: 1 });
  expect(list().items).toEqual(items);
  // The third argument is the carer's insisting: the request goes out although the phone counts as
  // offline, and the sandbox can still answer it.
  phone.dispatch(getCareLog(1, {}, true));
  await arrived();
  expect(list().error).toBe(false);

  // An object where a list of reports is expected counts as an error and leaves the items alone.
  await sandbox.rule({ path: 'care-log', status: 200, body: { entries: [] } });
  phone.dispatch(getCareLog(1, {}, true));
  await phone.until((state) => list({}, state).error);
  expect(list().items).toEqual(items);
});

test('nothing of an earlier session stays or is stored later', async () => {
  phone.dispatch(getCareLog(1));
  await arrived();
  await sandbox.rule({ path: 'care-log', delayMs: 50 });
  phone.dispatch(getCareLog(1));
  phone.dispatch({ type: 'LOGOUT' });
  // Longer than the 50 ms delay, so a late answer would have been stored by now.
  await new Promise((resolve) => setTimeout(resolve, 150));
  expect(phone.state.careLog).toEqual(initialState);
});

test("a private concern reaches nobody but the office and whoever raised it, and the report's other records everybody", async () => {
  const { events, people } = await sandbox.world();
  const [me, colleague] = Object.keys(people);
  phone.dispatch(getCareLog(1));
  await arrived();
  const { visit_id, care_recipient } = list().items[0]!;
  const concern = (id: string, caregiver_id: string, privacy: string) => ({
    ...{ id, caregiver_id, privacy, visit_id, care_recipient_id: care_recipient.id },
    event_type: 'concern_raised',
    timestamp: new Date().toISOString(),
  });
  const raised = [
    concern('mine', me!, 'private'),
    concern('private', colleague!, 'private'),
    concern('public', colleague!, 'public'),
  ];
  await sandbox.change({ events: [...events, ...raised] });
  const concerns = () =>
    list()
      .items.find((item) => item.visit_id === visit_id)!
      .observations.flatMap(({ id, event_type }) => (event_type === 'concern_raised' ? id : []));
  phone.dispatch(getCareLog(1, {}, true));
  await phone.until(() => concerns().length > 0);
  expect(concerns()).toEqual(['mine', 'public']);

  // A service may leave it to the app.
  const body = [{ ...list().items[0]!, visit_id, observations: raised }];
  // This answer carries all three concerns, so the colleague's private one has to be dropped on
  // the phone. A list of one item shows that the answer has arrived.
  await sandbox.rule({ path: 'care-log', status: 200, body });
  phone.dispatch(getCareLog(1, {}, true));
  await phone.until((state) => list({}, state).items.length === 1);
  expect(concerns()).toEqual(['mine', 'public']);
});

test('a page that names a report twice shows it once', () => {
  const report = { id: 'a' } as never;
  const careLog = careLogReducer(undefined, getCareLogSuccess([report, report], 1, {}));
  expect(getCareLogCollectionItems({ careLog } as RootState).items).toEqual([report]);
});
