/*
 * Follows banners from the sandbox's answers through saga and reducer to the selectors that pages
 * read. openApp signs in and waits for the agency's banner, so each test starts with one in the
 * state and can tell a banner that is hidden from one that has not come yet.
 */
import { getToday } from '@/i18n/times/dates';
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import { TestPhone } from '../../../test/TestPhone';
import { getAppBanner, isBannerFolded } from '../banner/bannerSelectors';
import { getResidentsList } from '../careRecipients/careRecipientsActions';
import { userSaga } from '../user/userSaga';
import { attemptGetVisits } from '../visits/visitsActions';
import { visitsSaga } from '../visits/visitsSaga';
import { foldBanner, getResidentBanner, getResidentBannerSuccess, types } from './bannerActions';
import { bannerSaga } from './bannerSaga';

const sandbox = sandboxForTests();
let phone: TestPhone;

afterEach(() => phone.kill());

/**
 * A boolean is_active and a text as title are what make an answer count as a banner.
 */
const banner = (title: string, is_active = true) => ({
  is_active,
  severity: 'HIGH' as const,
  title,
  message: 'x',
});

async function openApp(world: 'day' | 'member') {
  await sandbox.reset(world);
  phone = await openSignedIn(sandbox, userSaga, bannerSaga, visitsSaga);
  phone.dispatch(getResidentsList());
  await phone.until(({ banner: { agencyBanner } }) => !!agencyBanner);
}

test('a client’s own banner goes before that of the agency, unless it is switched off', async () => {
  await openApp('day');
  const { agencyBanner } = phone.state.banner;
  const shownFor = (id: string) => getAppBanner(phone.state, id);
  expect(getAppBanner(phone.state)).toBe(agencyBanner);
  phone.dispatch(getResidentBannerSuccess('ann', banner('Mind the dog')));
  phone.dispatch(getResidentBannerSuccess('bob', banner('Long gone', false)));
  expect(shownFor('ann')?.title).toBe('Mind the dog');
  expect(shownFor('bob')).toBe(agencyBanner);
  // Nothing was stored for this client, which has the same effect as a banner switched off.
  expect(shownFor('cat')).toBe(agencyBanner);
});

test('each client’s banner is fetched on its own; what is no banner counts as none, a failure changes nothing', async () => {
  await openApp('day');
  const [ann, bob] = phone.state.careRecipients.residents.map(({ id }) => id) as [string, string];
  const bannersOf = () => phone.state.banner.bannersByCareRecipient;
  const fetched = async (path: string) => (await sandbox.requests(`${path}/carer-application`)).length;
  // The delay keeps Ann's first request open while the second is dispatched, so the second is
  // dropped: two successes in all, one request for her.
  await sandbox.rule({ path: `/${ann}/carer-application`, status: 200, body: banner('Ann'), delayMs: 50 });
  // An array has neither a boolean is_active nor a title, so null is stored for Bob.
  await sandbox.rule({ path: `/${bob}/carer-application`, status: 200, body: ['odd'], times: 1 });
  for (const id of [ann, ann, bob]) phone.dispatch(getResidentBanner(id));
  await phone.until(() => phone.count(types.GET_RESIDENT_BANNER_SUCCESS) === 2);
  // Compared loosely, because the reducer adds care_recipient_id to what was fetched.
  expect(bannersOf()).toMatchObject({ [ann]: banner('Ann'), [bob]: null });
  expect(await fetched(ann)).toBe(1);

  await sandbox.release();
  await sandbox.rule({ path: `/${ann}/carer-application`, status: 500 });
  phone.dispatch(getResidentBanner(ann));
  await phone.until(() => phone.count('REPORT_ERROR') > 0);
  expect(bannersOf()[ann]).toMatchObject(banner('Ann'));
});

test("what carers must know of today's clients is there before anybody opens a visit", async () => {
  await openApp('day');
  const { recipients } = await sandbox.world();
  const edith = Object.values(recipients).find(({ record }) => record.firstname === 'Edith')!.record.id;
  await sandbox.change({ recipients: { [edith]: { banner: banner('New blister packs') } } });
  // Only the visits are asked for; the saga itself dispatches the banner requests for the clients
  // in them.
  phone.dispatch(attemptGetVisits(getToday('Europe/London')));
  await phone.until((state) => getAppBanner(state, edith)?.title === 'New blister packs');

  // Each look at the list asks for the visits, but not for all that belongs to them.
  const asked = phone.count(types.GET_RESIDENT_BANNER);
  // A client counts as told only once the answer is in. Without this wait the second list could
  // ask again for those still under way, and the count would rise.
  await phone.until(() => phone.count(types.GET_RESIDENT_BANNER_SUCCESS) === asked);
  phone.dispatch(attemptGetVisits(getToday('Europe/London')));
  await phone.until(() => phone.count('GET_VISITS_SUCCESS') > 1);
  expect(phone.count(types.GET_RESIDENT_BANNER)).toBe(asked);
});

test('a notice once folded stays so until its text changes, and for this carer alone', async () => {
  await openApp('day');
  const notice = banner('Flu vaccinations');
  phone.dispatch(foldBanner(notice, true));
  // Written out before the kill, so that the next start can read the fold back.
  await phone.persistor.flush();
  phone.kill();
  phone = await openSignedIn(sandbox, userSaga, bannerSaga);
  // A copy is recognised because texts are compared, not objects; a changed message or a client's
  // id makes another text.
  expect(isBannerFolded(phone.state, { ...notice })).toBe(true);
  expect(isBannerFolded(phone.state, { ...notice, message: 'From Monday' })).toBe(false);
  expect(isBannerFolded(phone.state, { ...notice, care_recipient_id: 'ann' })).toBe(false);
  phone.dispatch({ type: 'LOGOUT' });
  expect(isBannerFolded(phone.state, notice)).toBe(false);
});

test('members of a care circle are shown none', async () => {
  await openApp('member');
  // The agency's banner is in the state by now, so the null comes from the selector.
  expect(getAppBanner(phone.state)).toBeNull();
});
