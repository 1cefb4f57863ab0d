import '@/i18n/i18n';
import { formOpened } from '@/services/phone/openForms';
import { setTime } from '../../../test/basics/setTime';
import { TestPhone } from '../../../test/TestPhone';
import { appStateUpdate, backgroundApp } from '../app/appActions';
import { getResidentsListSuccess } from '../careRecipients/careRecipientsActions';
import { loginSuccess } from '../user/userActions';
import { startVisit } from '../visit/visitActions';
import { halfWrittenSaga } from './halfWrittenSaga';

let phone: TestPhone;
const leave = () => phone.dispatch(backgroundApp());
const restart = async () => {
  await phone.persistor.flush();
  phone.kill();
  phone = await TestPhone.start(halfWrittenSaga);
  return phone.state.popup;
};

afterEach(() => jest.useRealTimers());

test('what was half-written when the phone ended the app is told of once, at the next start', async () => {
  setTime('2026-05-12T06:35:00Z');
  phone = await TestPhone.start(halfWrittenSaga);
  phone.dispatch(loginSuccess({ identity: { user: { id: 'me' }, permissions: { agency: {} } } }));
  phone.dispatch(getResidentsListSuccess([{ id: 'ivy', firstname: 'Ivy', lastname: 'Marlow' }]));
  phone.dispatch(startVisit('ivy', 'me', 'lunch', null));
  leave();
  expect((await restart()).displayGenericPopup).toBe(false);

  let text = 'Slept badly';
  const close = formOpened(() => !!text, 'Ramipril, Morning');
  leave();
  phone.dispatch(appStateUpdate('active'));
  expect((await restart()).displayGenericPopup).toBe(false);

  leave();
  text = '';
  const { title, subtitle } = await restart();
  expect(title).toBe('What you were writing was not kept');
  expect(subtitle).toMatch(/^Ivy Marlow\nRamipril, Morning\nToday, 07:35\n/);
  expect((await restart()).displayGenericPopup).toBe(false);
  close();
  phone.kill();
});
