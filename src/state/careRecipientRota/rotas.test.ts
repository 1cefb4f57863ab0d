/*
 * Runs the rota downloads of a test phone against a sandbox backend, at a time each test sets.
 * openApp builds the world, signs in and fills the client list; a test then dispatches requests,
 * waits on the state, and compares the selectors with the queries the sandbox recorded. `phone`
 * and `ids` are shared and set by openApp, so it has to come first in every test.
 */
import { RecipientPermissionTemplate } from '@/domain/permissions';
import type { Membership } from '../../../sandbox/world';
import { setTime } from '../../../test/basics/setTime';
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import type { TestPhone } from '../../../test/TestPhone';
import { getCareRecipientRotaValues } from '../careRecipientRota/careRecipientRotaSelectors';
import { getResidentsListSuccess } from '../careRecipients/careRecipientsActions';
import { getMultipleCareRecipientRotasValues } from '../multipleCareRecipientsRotas/multipleCareRecipientsRotasSelectors';
import { getMultipleCareRecipientRotas } from '../multipleCareRecipientsRotas/multipleCareRecipientsRotasActions';
import { userSaga } from '../user/userSaga';
import { getCareRecipientRota, getCareRecipientRotaFailure } from './careRecipientRotaActions';

const sandbox = sandboxForTests();
let phone: TestPhone;
let ids: string[];

// The app ends before the real clock returns, so nothing of it runs on into the next test.
afterEach(() => {
  phone.kill();
  jest.useRealTimers();
});

/** With `hidden` the first client's rota may not be seen. */
async function openApp(world: 'day' | 'member', now: string, hidden?: RecipientPermissionTemplate) {
  // The clock is set before the world is made and the app opens, so that all three start from the
  // same moment.
  setTime(now);
  await sandbox.reset(world, now);
  const [me] = Object.values((await sandbox.world()).people);
  const [[agency, { recipients }]] = Object.entries(me!.memberships) as [[string, Membership]];
  ids = Object.keys(recipients);
  // Taken away before the sign-in, and for the first client only: the second keeps the right, so a
  // test can tell the two apart.
  if (hidden) {
    const memberships = { [agency]: { recipients: { [ids[0]!]: { [hidden]: false } } } };
    await sandbox.change({ people: { [me!.id]: { memberships } } });
  }
  phone = await openSignedIn(sandbox, userSaga);
  // The clients are put into the store by hand, as bare ids, so no test has to wait for a download
  // of the list.
  phone.dispatch(getResidentsListSuccess(ids.map((id) => ({ id }))));
}

const rotaOf = (id: string | undefined) => getCareRecipientRotaValues(phone.state, id!);
const combinedRota = () => getMultipleCareRecipientRotasValues(phone.state);
const asked = async () => (await sandbox.requests('/visits$')).map(({ query }) => query);

test('each client’s rota is fetched to the end of the seventh day, over a clock change too', async () => {
  await openApp('day', '2026-03-25T18:30:00.000Z');
  const [ann, bob] = ids;
  phone.dispatch(getCareRecipientRota(ann!));
  phone.dispatch(getCareRecipientRota(bob!));
  // Read straight after the dispatch: the request marks the rota as loading at once, before any
  // answer.
  expect(rotaOf(ann)).toEqual({ visits: [], loading: true, error: false });
  await phone.until(() => !rotaOf(ann).loading && !rotaOf(bob).loading);
  // Seven days on from 25 March is 1 April, up to its last millisecond. The clocks go forward on
  // 29 March, hence +00:00 at the start and +01:00 at the end; an end counted in plain hours would
  // be an hour off.
  const window = { start: '2026-03-25T18:30:00.000+00:00', end: '2026-04-01T23:59:59.999+01:00' };
  expect(await asked()).toEqual([
    { ...window, status: 'SCHEDULED' },
    { ...window, status: 'SCHEDULED' },
  ]);
  const good = rotaOf(ann);
  expect(good).toMatchObject({ error: false, lastSyncAt: window.start });
  // These six fields are all that is kept of a visit. They are sorted because their order does not
  // matter.
  expect(Object.keys(good.visits[0]!).sort()).toEqual([
    'careRecipient',
    'caregivers',
    'end_at',
    'id',
    'start_at',
    'status',
  ]);

  // Fails a single request, so the rule is used up by the next line.
  await sandbox.rule({ path: '/visits$', status: 500, times: 1 });
  phone.dispatch(getCareRecipientRota(ann!));
  await phone.until(() => !rotaOf(ann).loading);
  // A failure raises the flag only: visits and time of the last download stay as they were.
  expect(rotaOf(ann)).toEqual({ ...good, error: true });

  phone.connect(false);
  phone.dispatch(getCareRecipientRota(bob!));
  // There is no wait before this: without a connection the request fails within the dispatch.
  expect(rotaOf(bob)).toMatchObject({ loading: false, error: true });
});

test('a rota goes once all that it tells of is over', async () => {
  await openApp('day', '2026-05-12T09:00:00.000+01:00');
  const [ann, bob] = ids;
  phone.dispatch(getCareRecipientRota(ann!));
  await phone.until(() => !rotaOf(ann).loading);
  // The rota of 12 May reaches to the end of 19 May, so it still counts on the 18th and is over on
  // the 20th. The order matters, as a rota once dropped does not come back.
  for (const [now, isKept] of [
    ['2026-05-18T09:00:00.000+01:00', true],
    ['2026-05-20T09:00:00.000+01:00', false],
  ] as const) {
    setTime(now);
    // An action about the other client is enough to drop the outdated rota; nothing is dispatched
    // for Ann.
    phone.dispatch(getCareRecipientRotaFailure(bob!));
    expect(!!rotaOf(ann).lastSyncAt).toBe(isKept);
  }
});

test('without the right to see it a rota stays loading, but not over a restart', async () => {
  const { TAMSEL_VIEW_CARE_RECIPIENT_ROTA } = RecipientPermissionTemplate;
  await openApp('member', '2026-05-12T09:00:00.000+01:00', TAMSEL_VIEW_CARE_RECIPIENT_ROTA);
  phone.dispatch(getCareRecipientRota(ids[0]!));
  phone.dispatch(getCareRecipientRota(ids[1]!));
  // The second client is asked for last, so once that rota is there, a request for the first would
  // have been seen too.
  await phone.until(() => !rotaOf(ids[1]).loading);
  expect(rotaOf(ids[0])).toMatchObject({ loading: true });
  expect(await asked()).toHaveLength(1);
  // The loading flag has to reach the storage before the app ends, or the restart would prove
  // nothing.
  await phone.persistor.flush();
  phone.kill();
  phone = await openSignedIn(sandbox);
  expect(rotaOf(ids[0])).toMatchObject({ loading: false });
});

test('a member’s clients share one rota, which takes the right to see each', async () => {
  await openApp('member', '2026-05-12T09:00:00.000+01:00');
  phone.dispatch(getMultipleCareRecipientRotas([]));
  // An empty list of clients is refused at once, not taken for an empty rota.
  expect(combinedRota()).toMatchObject({ loading: false, error: true });
  // One id without the right is enough to refuse the whole request, though the others may be seen.
  phone.dispatch(getMultipleCareRecipientRotas([...ids, 'stranger']));
  expect(combinedRota()).toMatchObject({ loading: false, error: true });
  phone.dispatch(getMultipleCareRecipientRotas(ids));
  await phone.until(() => !combinedRota().loading);
  expect(await asked()).toEqual([expect.objectContaining({ care_recipient_ids: ids.join(',') })]);
  // Compared as sets, since a client may have several visits: each client has to turn up, and
  // nobody else.
  expect(new Set(combinedRota().visits.map(({ careRecipient }) => careRecipient?.id))).toEqual(new Set(ids));
});
