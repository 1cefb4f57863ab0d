/*
 * Plays through the life of a half-written text across several starts of the app: typed, emptied,
 * lost, told of, read and recorded. One form stays open in the test throughout, and each restart
 * carries the persisted state over to a new phone.
 */
import type { Dispatch } from 'redux';
import '@/i18n/i18n';
import { formChanged, formOpened } from '@/services/phone/openForms';
import { setTime } from '../../../test/basics/setTime';
import { TestPhone } from '../../../test/TestPhone';
import { getResidentsListSuccess } from '../careRecipients/careRecipientsActions';
import { queueEventsForCollection } from '../eventSender/eventSenderActions';
import { loginSuccess } from '../user/userActions';
import { startVisit } from '../visit/visitActions';
import { halfWrittenSaga } from './halfWrittenSaga';

let phone: TestPhone;
/**
 * Flushing comes before the kill, as the new phone knows only what was written to storage.
 */
const restart = async () => {
  await phone.persistor.flush();
  phone.kill();
  phone = await TestPhone.start(halfWrittenSaga);
  return phone.state.popup;
};

afterEach(() => jest.useRealTimers());

test('what was half-written when the app ended is told of until it is read, from the next start on, and nothing that was recorded', async () => {
  setTime('2026-05-12T06:35:00Z');
  phone = await TestPhone.start(halfWrittenSaga);
  phone.dispatch(loginSuccess({ identity: { user: { id: 'me' }, permissions: { agency: {} } } }));
  phone.dispatch(getResidentsListSuccess([{ id: 'ivy', firstname: 'Ivy', lastname: 'Marlow' }]));
  phone.dispatch(startVisit('ivy', 'me', 'lunch', null));
  let text = '';
  // The form is asked for its text anew each time, so a change of the variable counts even without
  // a call to formChanged.
  const close = formOpened(() => !!text, 'Ramipril, Morning');
  const type = (typed: string) => {
    text = typed;
    formChanged();
  };
  const isTold = async () => (await restart()).displayGenericPopup;
  expect(await isTold()).toBe(false);

  type('Slept badly');
  type('');
  expect(await isTold()).toBe(false);

  type('Slept badly');
  // Emptied without notice, as if the form had vanished with the app: the note remains, and the
  // next start tells of it.
  text = '';
  expect(await isTold()).toBe(true);
  // The office takes the client, and the app ends the visit.
  phone.dispatch(queueEventsForCollection([]));
  // Nobody has confirmed the popup, so this start tells of it again. Recorded events do not remove
  // a note that is already marked as lost.
  const { title, subtitle, onConfirm } = await restart();
  expect(title).toBe('What you were writing was not kept');
  // 06:35 UTC is 07:35 in British summer time.
  expect(subtitle).toMatch(/^Ivy Marlow\nRamipril, Morning\nToday, 07:35\n/);
  onConfirm(phone.dispatch as Dispatch);
  expect(await isTold()).toBe(false);

  // The app ends before the form has closed.
  type('Slept badly');
  phone.dispatch(queueEventsForCollection([]));
  // The text still stands in the form, but within two seconds of a record the saga does not note
  // it again.
  formChanged();
  expect(await isTold()).toBe(false);
  close();
  phone.kill();
});
