/*
 * Tries out the popup that asks for a one-time code, by running its saga on a TestPhone and
 * dispatching what the screens would. start() sets up a resident, a visit and the open popup; a
 * test then sends a code and looks at the actions in `seen`. The same list serves twice: filtered,
 * it shows the outcomes in order, and replayed through the reducer, it shows the popup's state.
 */
import { Secret, TOTP } from 'otpauth';
import { TestPhone } from '../test/TestPhone';
import { callService } from '@/services/requests/http';
import { getResidentsListSuccess } from '@/state/careRecipients/careRecipientsActions';
import { startVisit, types as visit } from '@/state/visit/visitActions';
import { checkCode, otpReducer, otpSaga, type OtpState, showOTPCode, types } from './otpPopup';

const secret = 'KVKFKRCPNZQUYMLX';
/**
 * Depends on Date.now(), so a test that shifts the clock has to take its code beforehand.
 */
const codeNow = () => TOTP.generate({ secret: Secret.fromBase32(secret) });

const outcomes = [
  types.CHECK_CODE_SUCCESS,
  types.CHECK_CODE_FAILURE,
  visit.ATTEMPT_CHECK_OUT,
  'REPORT_ERROR',
];
/**
 * Keeps order and repetitions, so toEqual also proves that no other outcome occurred.
 */
const outcomesOn = ({ seen }: TestPhone) =>
  seen.map(({ type }) => type).filter((type) => outcomes.includes(type));

/**
 * Replays the seen actions from the reducer's initial state, which an action of unknown type
 * yields.
 */
const popupOn = ({ seen }: TestPhone) =>
  seen.reduce<OtpState>(otpReducer, otpReducer(undefined, { type: '' }));

/**
 * The device belongs to 'ivy', the very resident whose visit starts, which is how a check can find
 * its secret. Left out, the resident has no device.
 */
async function start(otp_device?: { id: string; secret?: string }) {
  const phone = await TestPhone.start(otpSaga);
  phone.dispatch(getResidentsListSuccess([{ id: 'ivy', otp_device }]));
  phone.dispatch(startVisit('ivy', 'mara', 'v1', null));
  phone.dispatch(showOTPCode('check_out', 'Code', 'On the device'));
  return phone;
}

test('without a visit there is nothing to prove', async () => {
  const phone = await TestPhone.start(otpSaga);
  phone.dispatch(checkCode(codeNow(), 'check_in'));
  expect(outcomesOn(phone)).toEqual(['REPORT_ERROR', types.CHECK_CODE_FAILURE]);
  phone.kill();
});

test('the right code goes on with the check-out, and closes the popup a little later', async () => {
  const phone = await start({ id: 'hall', secret });
  const code = codeNow();
  phone.dispatch(checkCode(code, 'check_out'));
  // Read without waiting: both outcomes are there as soon as dispatch returns.
  expect(outcomesOn(phone)).toEqual([types.CHECK_CODE_SUCCESS, visit.ATTEMPT_CHECK_OUT]);
  expect(popupOn(phone)).toMatchObject({ displayOtpCode: true, checkCodeStatus: true });
  expect(phone.state.visit.checkOut?.event).toMatchObject({
    presence_verification_method: ['otp'],
    otp_verified: true,
    otp_code: code,
  });
  // The popup was still open above, with its success showing; only its closing takes time.
  await phone.later(() => !popupOn(phone).displayOtpCode);
  phone.kill();
});

test.each([10, -10])(
  'the right code is right on a phone whose clock is %i minutes ahead',
  async (minutes) => {
    const phone = await start({ id: 'hall', secret });
    const code = codeNow();
    // Made before the clock is shifted, so its date header carries the real time.
    const answer = new Response('{}', { headers: { date: new Date().toUTCString() } });
    jest.spyOn(Date, 'now').mockReturnValue(Date.now() + minutes * 60_000);
    // Fails at first: ten minutes are twenty of the usual 30-second steps away. Once callService
    // has received an answer with the real date, the same code passes.
    phone.dispatch(checkCode(code, 'check_out'));
    jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(answer);
    await callService({ base: 'https://services.test', path: '/' });
    phone.dispatch(checkCode(code, 'check_out'));
    const { CHECK_CODE_FAILURE, CHECK_CODE_SUCCESS } = types;
    expect(outcomesOn(phone)).toEqual([CHECK_CODE_FAILURE, CHECK_CODE_SUCCESS, visit.ATTEMPT_CHECK_OUT]);
    phone.kill();
    // Gives Date.now back its real clock, on which the codes of other tests depend.
    jest.restoreAllMocks();
  },
);

// '12345' has five digits where generated codes have six by default, so it cannot match by chance.
// The other rows send a real code, to show that the missing secret or device is what fails.
test.each([
  ['a wrong code', { id: 'hall', secret }, '12345'],
  ['a device without a secret', { id: 'hall' }, codeNow()],
  ['no device', undefined, codeNow()],
])('%s fails and records nothing', async (_, device, code) => {
  const phone = await start(device);
  phone.dispatch(checkCode(code, 'check_out'));
  expect(outcomesOn(phone)).toEqual([types.CHECK_CODE_FAILURE]);
  expect(popupOn(phone).checkCodeStatus).toBe(false);
  phone.kill();
});
