/*
 * Runs the update saga on a simulated phone with the download, the store lookup, the permission
 * and the clock replaced, and reads the popup state to see what the carer is offered. The saga is
 * set going by the same actions as in the app, a fresh start or a return to the front. The time of
 * the last look lives in the saga's module and survives from test to test, so the clock here has
 * to move forward between them.
 */
import type { Dispatch } from 'redux';
import { downloadUpdate, getUpdateNews, restartApp } from '@/services/phone/appUpdates';
import { formOpened } from '@/services/phone/openForms';
import AnalyticsService from '@/services/vendors/analytics';
import { isShowCodePushUpdateModalEnabled } from '@/services/vendors/featureFlags';
import { TestPhone } from '../../../test/TestPhone';
import { appStateUpdate, reinitializeApp } from '../app/appActions';
import { isGranted } from '../permissions/permissionsSelectors';
import { appUpdateSaga } from './appUpdateSaga';
import { findStoreUpdate } from './storeUpdate';

jest.mock('@/services/phone/appUpdates');
jest.mock('@/services/vendors/featureFlags', () => ({
  ...jest.requireActual('@/services/vendors/featureFlags'),
  isShowCodePushUpdateModalEnabled: jest.fn(),
}));
jest.mock('../permissions/permissionsSelectors');
// A plain function rather than a mock: after resetAllMocks a mock would return undefined, and the
// saga calls catch on the promise it expects.
jest.mock('./storeUpdate', () => ({
  storeLatestVersions: async () => undefined,
  findStoreUpdate: jest.fn(),
}));

let now = 0;
let phone: TestPhone;
beforeEach(async () => {
  // Beyond the pause after the last look.
  now += 3_600_000;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  jest.mocked(isGranted).mockReturnValue(true);
  phone = await TestPhone.start(appUpdateSaga);
});
afterEach(() => {
  phone.kill();
  jest.resetAllMocks();
});

/**
 * Lets the saga's promises run out in real time before the popup is read.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
const open = async () => {
  phone.dispatch(reinitializeApp());
  await settled();
  return phone.state.popup;
};
const resume = async () => {
  phone.dispatch(appStateUpdate('active'));
  await settled();
  return phone.state.popup;
};

test('a downloaded update is offered, and installed once everything is on the disk', async () => {
  const order: string[] = [];
  jest.spyOn(phone.persistor, 'flush').mockImplementation(async () => void order.push('written'));
  jest.mocked(restartApp).mockImplementation(async () => void order.push('restarted'));
  jest.mocked(isShowCodePushUpdateModalEnabled).mockReturnValue(true);
  jest.mocked(downloadUpdate).mockImplementation(async (report) => {
    report('Update downloaded');
    return { isMandatory: false };
  });
  // The news is told before the download starts, which is why the failed install comes first in
  // the tracked calls.
  jest.mocked(getUpdateNews).mockResolvedValue({ hasFailed: true, isMandatory: false });
  const track = jest.spyOn(AnalyticsService, 'track');
  const popup = await open();
  expect(popup.confirmText).toBe('Tap to install');
  expect(order).toEqual([]);
  popup.onConfirm(phone.dispatch as Dispatch);
  await settled();
  expect(order).toEqual(['written', 'restarted']);
  expect(track.mock.calls).toEqual([
    ['Code Push - Install failed', { isMandatory: false }],
    ['Code Push - Update downloaded', {}],
  ]);

  jest.mocked(downloadUpdate).mockResolvedValue({ isMandatory: true });
  // No time has passed since the first look, so this return downloads nothing; exactly thirty
  // minutes later the pause is over.
  await resume();
  expect(downloadUpdate).toHaveBeenCalledTimes(1);
  now += 1_800_000;
  // A mandatory update needs no tap, but its restart waits until the open form is closed.
  const closeForm = formOpened();
  await resume();
  expect(order).toHaveLength(2);
  closeForm();
  await settled();
  expect(order).toEqual(['written', 'restarted', 'written', 'restarted']);
});

test.each([
  ['available', 'Update available.', ''],
  ['required', 'Update required.', 'Update required.'],
  [undefined, '', ''],
] as const)('a store update that is %s', async (update, atOpening, atReturn) => {
  jest.mocked(findStoreUpdate).mockResolvedValue(update);
  // The return comes first, and for 'available' it shows nothing. A 'required' popup is still up
  // when the app is opened afterwards, so that look stops early and the title stands.
  expect((await resume()).title).toBe(atReturn);
  expect((await open()).title).toBe(atOpening);
});

test('who may not look for updates is told of none', async () => {
  jest.mocked(isGranted).mockReturnValue(false);
  jest.mocked(findStoreUpdate).mockResolvedValue('required');
  expect((await open()).displayGenericPopup).toBe(false);
});
