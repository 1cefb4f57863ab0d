/*
 * Checks how clients' settings reach the store and what happens to them when a download fails. One
 * test follows a single setting through a refresh, an empty answer, a changed value and a server
 * error, each step building on the state the last one left. The other checks that requests for
 * different clients run side by side.
 */
import { openSignedIn, sandboxForTests } from '../../../test/signIn';
import type { TestPhone } from '../../../test/TestPhone';
import { SettingType } from '@/domain/settings';
import {
  getCareRecipientSettingValue,
  isRecipientPaperCareLogOnly,
} from '../careRecipientSettings/careRecipientSettingsSelectors';
import { refreshUser } from '../user/userActions';
import { userSaga } from '../user/userSaga';
import {
  getAllCareRecipientSettingsSuccess,
  getResidentSettings,
  types,
} from './careRecipientSettingsActions';

const sandbox = sandboxForTests();
let phone: TestPhone;

afterEach(() => phone.kill());

test('settings come for all clients with every refresh of the user, and for one on request', async () => {
  phone = await openSignedIn(sandbox, userSaga);
  const ivy = Object.values((await sandbox.world()).recipients).find(
    ({ record }) => record.firstname === 'Ivy',
  )!;
  const { id } = ivy.record;
  const threshold = () =>
    getCareRecipientSettingValue(phone.state, id, SettingType.VISIT_DURATION_DISCREPANCY_THRESHOLD);
  // Somebody the backend does not know gets settings first, so that the refresh has something to
  // take away: its answer replaces the whole state.
  phone.dispatch(
    getAllCareRecipientSettingsSuccess({ gone: [{ type: SettingType.DISABLE_CARE_LOG, value: true }] }),
  );
  expect(isRecipientPaperCareLogOnly(phone.state, 'gone')).toBe(true);
  expect(threshold()).toBeUndefined();

  phone.dispatch(refreshUser());
  // The refresh brings the clients' settings and the user's own. Both must be there, as the user's
  // are remembered on the next line.
  await phone.until(() => threshold() === '15' && phone.count('SET_USER_SETTINGS') > 0);
  const ownSettings = phone.state.userSettings;
  expect(ownSettings).not.toEqual({});
  expect(isRecipientPaperCareLogOnly(phone.state, 'gone')).toBe(false);

  // Nothing at all is no answer.
  await sandbox.rule({ path: 'settings$', status: 204 });
  // Counted beforehand, because earlier steps may have reported something already.
  const reports = phone.count('REPORT_ERROR');
  phone.dispatch(refreshUser());
  await phone.until(() => phone.count('REPORT_ERROR') > reports);
  expect(threshold()).toBe('15');
  expect(phone.state.userSettings).toEqual(ownSettings);
  await sandbox.release();

  // A value other than 15 shows that the next answer really came from the new request.
  await sandbox.change({
    recipients: { [id]: { settings: [{ type: 'VISIT_DURATION_DISCREPANCY_THRESHOLD', value: '30' }] } },
  });
  phone.dispatch(getResidentSettings(id));
  await phone.until(() => threshold() === '30');

  await sandbox.rule({ path: '/settings$', status: 500 });
  phone.dispatch(getResidentSettings(id));
  await phone.until(() => phone.count(types.GET_RESIDENT_SETTINGS_FAILURE) > 0);
  expect(threshold()).toBe('30');
});

test('the settings of one client do not wait for those of another', async () => {
  await sandbox.reset('day');
  phone = await openSignedIn(sandbox, userSaga);
  const [ann, bob] = Object.keys((await sandbox.world()).recipients) as [string, string];
  await sandbox.rule({ path: `/${ann}/settings$`, status: 200, body: [], delayMs: 50 });
  // Ann is asked for again while her first request is held up for 50 ms. That second one is
  // dropped: three dispatches give two successes and one request for Ann.
  for (const id of [ann, bob, ann]) phone.dispatch(getResidentSettings(id));
  await phone.until(() => phone.count(types.GET_RESIDENT_SETTINGS_SUCCESS) === 2);
  expect(await sandbox.requests(`/${ann}/settings`)).toHaveLength(1);
});
