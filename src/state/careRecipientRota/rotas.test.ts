import { setTime } from '../../../test/basics/setTime';
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import type { TestPhone } from '../../../test/TestPhone';
import { getCareRecipientRotaValues } from '../careRecipientRota/careRecipientRotaSelectors';
import { getMultipleCareRecipientRotasValues } from '../multipleCareRecipientsRotas/multipleCareRecipientsRotasSelectors';
import { getMultipleCareRecipientRotas } from '../multipleCareRecipientsRotas/multipleCareRecipientsRotasActions';
import { userSaga } from '../user/userSaga';
import { getCareRecipientRota } from './careRecipientRotaActions';

const sandbox = sandboxForTests();
let phone: TestPhone;
let ids: string[];

afterEach(() => {
  phone.kill();
  jest.useRealTimers();
});

async function openApp(world: 'day' | 'member', now: string) {
  setTime(now);
  await sandbox.reset(world, now);
  phone = await openSignedIn(sandbox, userSaga);
  const [me] = Object.values((await sandbox.world()).people);
  ids = Object.keys(Object.values(me!.memberships)[0]!.recipients);
}

const rotaOf = (id: string | undefined) => getCareRecipientRotaValues(phone.state, id!);
const combinedRota = () => getMultipleCareRecipientRotasValues(phone.state);
const asked = async () => (await sandbox.requests('/visits$')).map(({ query }) => query);

test('each client’s rota is fetched to the end of the seventh day, over a clock change too', async () => {
  await openApp('day', '2026-03-25T18:30:00.000Z');
  const [ann, bob] = ids;
  phone.dispatch(getCareRecipientRota(ann!));
  phone.dispatch(getCareRecipientRota(bob!));
  expect(rotaOf(ann)).toEqual({ visits: [], loading: true, error: false });
  await phone.until(() => !rotaOf(ann).loading && !rotaOf(bob).loading);
  const window = { start: '2026-03-25T18:30:00.000+00:00', end: '2026-04-01T23:59:59.999+01:00' };
  expect(await asked()).toEqual([
    { ...window, status: 'SCHEDULED' },
    { ...window, status: 'SCHEDULED' },
  ]);
  const good = rotaOf(ann);
  expect(good).toMatchObject({ error: false, lastSyncAt: window.start });
  expect(Object.keys(good.visits[0]!).sort()).toEqual([
    'careRecipient',
    'caregivers',
    'id',
    'start_at',
    'status',
  ]);

  await sandbox.rule({ path: '/visits$', status: 500, times: 1 });
  phone.dispatch(getCareRecipientRota(ann!));
  await phone.until(() => !rotaOf(ann).loading);
  expect(rotaOf(ann)).toEqual({ ...good, error: true });

  phone.connect(false);
  phone.dispatch(getCareRecipientRota(bob!));
  expect(rotaOf(bob)).toMatchObject({ loading: false, error: true });
});

test('without the right to see it a rota stays loading, but not over a restart', async () => {
  await openApp('member', '2026-05-12T09:00:00.000+01:00');
  phone.dispatch(getCareRecipientRota(ids[0]!));
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(rotaOf(ids[0])).toMatchObject({ loading: true });
  expect(await asked()).toEqual([]);
  await phone.persistor.flush();
  phone.kill();
  phone = await openSignedIn(sandbox);
  expect(rotaOf(ids[0])).toMatchObject({ loading: false });
});

test('a member’s clients share one rota, which takes the right to see each', async () => {
  await openApp('member', '2026-05-12T09:00:00.000+01:00');
  phone.dispatch(getMultipleCareRecipientRotas([]));
  expect(combinedRota()).toMatchObject({ loading: false, error: true });
  phone.dispatch(getMultipleCareRecipientRotas([...ids, 'stranger']));
  expect(combinedRota().loading).toBe(true);
  phone.dispatch(getMultipleCareRecipientRotas(ids));
  await phone.until(() => !combinedRota().loading);
  expect(await asked()).toEqual([expect.objectContaining({ care_recipient_ids: ids.join(',') })]);
  expect(new Set(combinedRota().visits.map(({ careRecipient }) => careRecipient?.id))).toEqual(new Set(ids));
});
