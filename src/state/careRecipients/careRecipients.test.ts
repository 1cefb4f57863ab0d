/*
 * Checks the client list through its whole life: download, storage, restart, migration and logout.
 * Most tests dispatch actions by hand on a phone without a backend; the last two kill that phone
 * and sign in to the sandbox, because they are about the order in which requests and answers
 * cross. `phone` is shared and replaced at each restart, so helpers read it anew at every call.
 */
import { AgencyPermissions } from '@/domain/permissions';
import { getToday } from '@/i18n/times/dates';
import stateStorage from '@/services/disk/stateStorage';
import { primaryStore } from '@/services/secrets/secureStores';
import { setTime } from '../../../test/basics/setTime';
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import { TestPhone } from '../../../test/TestPhone';
import { oauthSaga } from '../oAuth/oauthSaga';
import { changedEntries, type Slice } from '../persistence/entries';
import { loginSuccess, logout } from '../user/userActions';
import { userSaga } from '../user/userSaga';
import { getVisits } from '../visits/visitsActions';
import { visitsSaga } from '../visits/visitsSaga';
import * as actions from './careRecipientsActions';
import * as selectors from './careRecipientsSelectors';
import type { CareRecipientRecord } from './careRecipientsTypes';

const { getRecipientById } = selectors;

const sandbox = sandboxForTests();
let phone: TestPhone;

// The writes of the start are flushed first, so that they do not mix with those of the test.
beforeEach(async () => {
  phone = await TestPhone.start();
  await phone.persistor.flush();
});
afterEach(() => {
  phone.kill();
  jest.useRealTimers();
});

const client = (id: string, fields: Partial<CareRecipientRecord> = {}): CareRecipientRecord => ({
  id,
  agency_id: 'a1',
  firstname: id,
  ...fields,
});

const download = (...clients: CareRecipientRecord[]) =>
  // As it comes: every download makes new objects.
  phone.dispatch(actions.getResidentsListSuccess(JSON.parse(JSON.stringify(clients))));

/**
 * Signs the carer in with just these permissions. A later call replaces them, and one without
 * arguments takes them all away.
 */
const mayDo = (...permissions: string[]) =>
  phone.dispatch(loginSuccess({ identity: { user: { id: 'carer' }, permissions } }));

/**
 * One long text of what was read back, so that a secret can be searched for wherever it may have
 * ended up.
 */
const storedText = async () => JSON.stringify([...(await stateStorage.read(''))]);

/**
 * Flushes before the kill, as state not yet written would be lost, and puts the new phone in the
 * shared variable for afterEach to end.
 */
async function restart() {
  await phone.persistor.flush();
  phone.kill();
  phone = await TestPhone.start();
}

describe('the secret of the device that shows door codes', () => {
  const secret = 'KVKFKRCPNZQUYMLX';
  const nora = client('nora', { otp_device: { id: 'device1', secret } });
  const ivy = client('ivy');

  const secretOfNora = () => getRecipientById(phone.state, 'nora')?.otp_device?.secret;
  const kept = () => primaryStore.getItem('otpDevicesv2');

  test('lies in the secure storage only, and is there after a restart', async () => {
    download(nora, ivy);
    await restart();
    expect(await storedText()).toContain('device1');
    expect(await storedText()).not.toContain(secret);
    expect(secretOfNora()).toBe(secret);

    // The spies come after the restart, so they see only what the second download writes.
    const secureWrites = jest.spyOn(primaryStore, 'setItem');
    const writes = jest.spyOn(stateStorage, 'write');
    download(nora, { ...ivy, firstname: 'Ivy' });
    await phone.persistor.flush();
    const written = writes.mock.calls.flatMap(([{ set }]) => set.map(([key]) => key));
    expect(written.filter((key) => key.includes('/list:'))).toEqual(['careRecipients/residents/list:nora']);
    // The devices are handed to the secure storage at each write of the clients. Here they are
    // unchanged, so nothing may be written there again.
    expect(secureWrites).not.toHaveBeenCalled();
    jest.restoreAllMocks();
  });

  test.each([
    ['the client is no longer linked', () => download(ivy)],
    ['the carer logs out', () => phone.dispatch(logout(true))],
  ])('is deleted when %s', async (_, leave) => {
    download(nora, ivy);
    await phone.persistor.flush();
    // Makes sure that the secret was there, or its absence below would prove nothing.
    expect(await kept()).toContain(secret);
    leave();
    await phone.persistor.flush();
    expect(await kept()).toBeNull();
  });

  test.each([7, 8, 9])('leaves what format version %d had left in the clear', async (version) => {
    // The running app has to end first, or it could write its own state over the entries prepared
    // here.
    phone.kill();
    const _persist = { version };
    // Version 7 still had the clients in the `user` slice; 8 and 9 have them in `careRecipients`.
    const slices: Record<string, Slice> =
      version < 8
        ? { user: { residents: [nora, ivy], _persist }, careRecipients: { residents: [], _persist } }
        : { careRecipients: { residents: [nora, ivy], _persist } };
    // Compared with an empty slice everything counts as changed, which gives the entries of a full
    // write.
    const set = Object.entries(slices).flatMap(([key, slice]) => changedEntries(key, {}, slice).set);
    // Cutting four characters takes the last letter of the secret, its quote and two braces. The
    // entry can't be parsed any more, yet still holds nearly all of the secret.
    const damaged = JSON.stringify(client('old', nora)).slice(0, -4);
    set.push([`${version < 8 ? 'user' : 'careRecipients'}/residents/list:old`, damaged]);
    await stateStorage.write({ set, remove: [] });

    phone = await TestPhone.start();
    expect(secretOfNora()).toBe(secret);
    // The first start may still have had the secret from the old record. After this second one it
    // can come only from the secure storage.
    await restart();
    expect(await storedText()).toContain('aside:');
    // Looks for the first eight letters, because the damaged entry never had the whole secret and
    // a search for that would miss it.
    expect(await storedText()).not.toContain(secret.slice(0, 8));
    expect(secretOfNora()).toBe(secret);
  });

  test('outlasts a start at which the secure storage can not be read; the clients are there all the same', async () => {
    download(nora, ivy);
    await phone.persistor.flush();
    // Every read fails from here until mockRestore, so both the start and the write after it meet
    // a locked storage.
    const read = jest.spyOn(primaryStore, 'getItem').mockRejectedValue(new Error('locked'));
    await restart();
    expect(getRecipientById(phone.state, 'nora')).toMatchObject({ otp_device: { id: 'device1' } });
    // Dispatched only to cause a write while the secrets can't be read: it must not replace them
    // with a list that lacks Nora's.
    phone.dispatch(actions.getResidentsListFailed());
    await phone.persistor.flush();
    read.mockRestore();
    // Now a write can read the secure storage again. Nora's record still has a device without a
    // secret, so the kept one has to be carried over.
    phone.dispatch(actions.getResidentsListFailed());
    await restart();
    expect(secretOfNora()).toBe(secret);
  });
});

test('a single record replaces its own; one that is not linked is dropped', () => {
  download(client('ann'), client('bob'));
  // Remembered to show below that Ann's record stays the very same object when only Bob's changes.
  const [ann] = selectors.getAllRecipients(phone.state);
  phone.dispatch(actions.getResident('bob'));
  expect(selectors.isFetchingRecipients(phone.state)).toBe(true);
  phone.dispatch(actions.getResidentSuccess(client('bob', { highlights: 'Likes tea' })));
  phone.dispatch(actions.getResidentSuccess(client('zoe')));
  expect(selectors.isFetchingRecipients(phone.state)).toBe(false);
  expect(selectors.getAllCareRecipientsIds(phone.state)).toEqual(['ann', 'bob']);
  expect(getRecipientById(phone.state, 'bob')?.highlights).toBe('Likes tea');
  expect(getRecipientById(phone.state, 'ann')).toBe(ann);
  expect(getRecipientById(phone.state, 'zoe')).toBeNull();
  // A plain object inherits a `constructor`, so a lookup that did not ask for own keys would find
  // something here.
  expect(getRecipientById(phone.state, 'constructor')).toBeNull();
});

test('a download that a restart cut short is not running any more', async () => {
  phone.dispatch(actions.getResidentsList());
  // Both flags are raised and never lowered, as if the app had ended in the middle of the
  // downloads.
  phone.dispatch(actions.setLoading(true));
  await restart();
  expect(phone.state.careRecipients).toMatchObject({ refreshingRecipients: false, loading: false });
});

test('what is kept in sync grows without repeats', () => {
  phone.dispatch(actions.addCareRecipientsToKeepSynced(['a', 'c']));
  phone.dispatch(actions.addCareRecipientsToKeepSynced(['b', 'a']));
  // An id keeps the place where it first came: the second `a` adds nothing and `b` goes to the
  // end.
  expect(selectors.getKeepSyncedIds(phone.state)).toEqual(['a', 'c', 'b']);
});

test('with 70 clients care plans are limited, and the carer is told every day until they have read it', () => {
  const clients = Array.from({ length: 70 }, (_, index) => client(`r${index}`));
  mayDo(AgencyPermissions.LIMIT_CARE_PLAN_DOWNLOADS);
  // 69 clients, one below the limit; the download of all 70 then reaches it.
  download(...clients.slice(1));
  expect(selectors.hasLimitedCarePlanDownloads(phone.state)).toBe(false);
  download(...clients);
  expect(selectors.hasLimitedCarePlanDownloads(phone.state)).toBe(true);

  const isShown = () => selectors.shouldShowCarePlanLimitPopup(phone.state);
  setTime('2026-05-12T22:00:00+01:00');
  expect(isShown()).toBe(true);
  phone.dispatch(actions.setCarePlanLimitModalAcknowledgedAt());
  expect(isShown()).toBe(false);
  // Only two hours and a minute after the acknowledgement, but on the next day: days of the
  // calendar count, not 24 hours.
  setTime('2026-05-13T00:01:00+01:00');
  expect(isShown()).toBe(true);

  mayDo();
  expect(isShown()).toBe(false);
});

test('those who live together have the same agency and the very same address', () => {
  const address = { formatted_address: '1 Mill Lane' };
  download(
    client('ann', { address }),
    client('bob', { address }),
    client('cat', { address, agency_id: 'a2' }),
    client('dan'),
    client('eve'),
  );
  const living = (id: string) => selectors.getCareRecipientsAtSameAddress(phone.state, id);
  // Cat has the same address but another agency, so she is left out.
  expect(Object.keys(living('ann'))).toEqual(['ann', 'bob']);
  // Eve has no address either, but two missing addresses do not make one home.
  expect(Object.keys(living('dan'))).toEqual(['dan']);
  expect(living('gone')).toEqual({ gone: undefined });
  // The same object both times, so that a screen reading it has no reason to draw again.
  expect(living('ann')).toBe(living('ann'));
});

test('what was asked for before a logout does not reach the next carer', async () => {
  phone.kill();
  await sandbox.reset('day');
  phone = await openSignedIn(sandbox, userSaga, oauthSaga);
  phone.dispatch(actions.getResidentsList());
  await phone.until((state) => selectors.getAllRecipients(state).length > 0);

  await sandbox.rule({ path: '/resident$', hold: true, times: 1 });
  phone.dispatch(actions.getResidentsList(true));
  // Waits until the second request has really gone out. The first was answered above; a logout
  // before the second would test nothing.
  while (!(await sandbox.requests('/resident$'))[1]) await new Promise((resolve) => setTimeout(resolve, 5));
  phone.dispatch(logout(true));
  // The held answer is let go only after the logout, so it arrives when its carer has left.
  await sandbox.release();
  await phone.until(() => phone.count('LOGOUT_COMPLETE') > 0);
  // There is no event to wait for when nothing should happen, so a late answer gets 50 ms to do
  // its damage.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(selectors.getAllRecipients(phone.state)).toEqual([]);
  expect(selectors.getResidentsLastSyncAt(phone.state)).toBeUndefined();
});

test('a list that was asked for earlier, and comes later, takes no client away', async () => {
  phone.kill();
  await sandbox.reset('day');
  phone = await openSignedIn(sandbox, userSaga, visitsSaga);
  phone.connect(true);
  const [ivy] = Object.values((await sandbox.world()).recipients);
  // The first request for the list is answered 200 ms late and with one client only; the one after
  // it gets the full list.
  await sandbox.rule({ path: '/resident$', status: 200, body: [ivy!.record], delayMs: 200, times: 1 });
  const today = getToday('Europe/London');
  phone.dispatch(getVisits(today));
  // The request made for the visits has to go out first, or the rule would hit the other one.
  while (!(await sandbox.requests('/resident$'))[0]) await new Promise((resolve) => setTimeout(resolve, 5));
  phone.dispatch(actions.getResidentsList());
  await phone.until((state) => !!state.visits.visitsPerDay[today.toISODate()]?.lastSyncAt);
  // All four clients of the world are there: the short list, though it came last, did not replace
  // the full one.
  expect(selectors.getAllRecipients(phone.state)).toHaveLength(4);
});
