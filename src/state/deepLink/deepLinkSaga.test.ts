/*
 * Follows links on a simulated phone that runs the link saga and the passcode saga, and watches
 * the mocked navigation, the snackbar, the popup and the stored state. The cases cover which
 * address opens which screen, what a link waits for, when it is refused or offered in another
 * agency, and the way back to the partner app. Each test starts its own signed-in phone, while the
 * mocks and the settings are shared.
 */
import { Linking } from 'react-native';
import { appStackReady, NavigationService } from '@/navigation/navigationService';
import settings from '@/services/envConfig';
import { TestPhone } from '../../../test/TestPhone';
import { getResidentsListSuccess } from '../careRecipients/careRecipientsActions';
import { selectAgency } from '../oAuth/oAuthActions';
import { hidePasscodeScreen, showPasscodeScreen } from '../passcode/passcodeActions';
import { passcodeSaga } from '../passcode/passcodeSaga';
import { loginSuccess, logout, setAgencies, startLoading, stopLoading } from '../user/userActions';
import { completeVisit } from '../visit/visitActions';
import { handleDeepLink, redirectToUri, showRedirectPopup } from './deepLinkActions';
import { deepLinkSaga } from './deepLinkSaga';
import { getPasscodeRedirectScreen } from './deepLinkSelectors';

// By default the screens count as ready at once, so only a test that replaces appStackReady has to
// wait for them.
jest.mock('@/navigation/navigationService', () => ({
  NavigationService: { navigate: jest.fn() },
  appStackReady: jest.fn(async () => undefined),
}));
const navigate = jest.mocked(NavigationService.navigate);

const envConfig: Record<string, unknown> = settings;
// The settings object is shared and the last test unsets this entry, so it is put back before each
// test.
beforeEach(() => void (envConfig.PARTNER_APP_LINK = 'partner://'));

/**
 * Gives the sagas time to get through their promises before a test looks at the outcome.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 10));

async function startSignedIn() {
  // The passcode saga runs too because the link saga only stores a destination behind the passcode
  // and doesn't open it afterwards.
  const phone = await TestPhone.start(deepLinkSaga, passcodeSaga);
  phone.dispatch(loginSuccess({ identity: { user: { id: 'me' }, permissions: { agency: {} } } }));
  phone.dispatch(getResidentsListSuccess([{ id: 'ann-1', firstname: 'Ann', lastname: 'Bell' }]));
  return phone;
}

async function follow(phone: TestPhone, url: string) {
  // Calls made for an earlier link would otherwise be counted among those of this one.
  navigate.mockClear();
  phone.dispatch(handleDeepLink(url));
  await settle();
  return navigate.mock.calls;
}

type Case = [link: string, screen?: string, params?: object];

// A case without a screen expects no navigation at all. That includes ids followed by a character
// that can't end them, such as the space in "n 1" or the percent sign in "ann-1%2F..".
test.each<Case>([
  ['orvane://visits/2026-05-10', 'Visits', { date: '2026-05-10' }],
  ['orvane://visits/tomorrow', 'Visits', { date: undefined }],
  ['orvane://visits/', 'Visits', { date: undefined }],
  ['orvane://visits', 'Visits'],
  ['orvane://log', 'Log'],
  ['orvane://care-recipients', 'Clients'],
  ['orvane://recipients/ann-1', 'CareRecipient', { careRecipientId: 'ann-1', fullname: 'Ann Bell' }],
  ['orvane://recipients/ann-1%2F..'],
  ['orvane://a1/notifications/n1', 'Notification', { notificationId: 'n1', agencyId: 'a1' }],
  ['orvane://a1/notifications/'],
  ['orvane://a1/notifications/n 1'],
  ['orvane://a1/absences/b1', 'AnnualLeave', { absenceId: 'b1', agencyId: 'a1' }],
  ['orvane://sso/azure/login'],
  ['orvane://somewhere/else'],
])('%s', async (...[link, screen, params]: Case) => {
  const phone = await startSignedIn();
  expect(await follow(phone, link)).toEqual(screen ? [[screen, params]] : []);
});

test('a link waits for the sign-in and for the screens; of two the latest is followed', async () => {
  const phone = await startSignedIn();
  let draw: () => void = () => undefined;
  // Only one call is held back, and it belongs to the visits link: the log link is still waiting
  // for the sign-in when the later one cancels it.
  jest.mocked(appStackReady).mockImplementationOnce(() => new Promise((resolve) => (draw = resolve)));
  phone.dispatch(startLoading());
  await follow(phone, 'orvane://log');
  expect(await follow(phone, 'orvane://visits/2026-05-10')).toEqual([]);
  phone.dispatch(stopLoading());
  await settle();
  // The sign-in is over, but the screens aren't drawn yet, so the link has to go on waiting.
  expect(navigate).not.toHaveBeenCalled();
  draw();
  await settle();
  expect(navigate.mock.calls).toEqual([['Visits', { date: '2026-05-10' }]]);
});

test('the first sign-in is still fetching the clients when one of them is asked for', async () => {
  const phone = await startSignedIn();
  phone.dispatch(startLoading());
  await follow(phone, 'orvane://recipients/bob');
  // Bob arrives after the link but before loading ends. The client is looked up only after that
  // wait, so he is found and not refused.
  phone.dispatch(getResidentsListSuccess([{ id: 'bob', firstname: 'Bob' }]));
  phone.dispatch(stopLoading());
  await settle();
  expect(navigate.mock.calls).toEqual([['CareRecipient', { careRecipientId: 'bob', fullname: 'Bob' }]]);
});

test('behind the passcode the target is kept until the passcode is entered', async () => {
  const phone = await startSignedIn();
  phone.dispatch(showPasscodeScreen());
  expect(await follow(phone, 'orvane://recipients/ann-1')).toEqual([]);
  phone.dispatch(hidePasscodeScreen());
  await settle();
  expect(navigate.mock.calls).toEqual([
    ['CareRecipient', { careRecipientId: 'ann-1', fullname: 'Ann Bell' }],
  ]);
  // The destination is used up once it was opened, or the next passcode would open it again.
  expect(getPasscodeRedirectScreen(phone.state)).toBeNull();
});

test('says why a link is not followed', async () => {
  const phone = await startSignedIn();
  // This phone knows no other agencies, so an unknown client is refused directly and no switch is
  // offered.
  expect(await follow(phone, 'orvane://recipients/bob')).toEqual([]);
  expect(phone.state.snackbar?.message).toMatch('access to this resident');

  phone.dispatch(logout());
  expect(await follow(phone, 'orvane://recipients/ann-1')).toEqual([]);
  expect(phone.state.snackbar?.message).toMatch('must be logged-in');
});

test('a client of another agency is offered there, once', async () => {
  const phone = await startSignedIn();
  // The offer to switch is made only with a connection.
  phone.connect(true);
  const [here, there] = [
    { id: 'a1', name: 'Here' },
    { id: 'a2', name: 'There' },
  ];
  // Signs in again with a1 as the user's agency: it gives the popup its title and is left out of
  // the offer.
  phone.dispatch(loginSuccess({ identity: { user: { id: 'me', agency_id: 'a1' }, permissions: [] } }));
  phone.dispatch(setAgencies([here!, there!]));
  const link = 'orvane://recipients/bob';
  await follow(phone, link);
  expect(phone.state.popup.title).toBe('This client isn’t with Here');
  const [offer, ...others] = phone.state.popup.actions!;
  expect(others).toEqual([]);
  offer!.handle(phone.dispatch as never);
  expect(phone.seen.at(-1)).toMatchObject(selectAgency(there!, link));

  // Follows the same link as after the switch. Bob is still not in the list, and hasSwitched now
  // leads to the refusal instead of a second offer.
  phone.dispatch(handleDeepLink(link, true));
  await settle();
  expect(phone.state.snackbar?.message).toMatch('access to this resident');
});

// An encoded plus, %2B, is decoded to the plus that parts the two names. A bare plus is decoded to
// a space, so "Vellora Partner" stays one name and the app name falls back to its default.
test.each([
  ['?redirect=Vellora', 'Vellora', 'Vellora'],
  ['?redirect=Vellora%2BPartner', 'Vellora', 'Partner'],
  ['?redirect=Vellora+Partner', 'Vellora Partner', 'Vellora'],
  ['', undefined, undefined],
])('a client link with "%s" names where to return to', async (query, redirectUri, appName) => {
  const phone = await startSignedIn();
  // Leaves a return address behind, so that the case with an empty query shows that a later link
  // clears it.
  await follow(phone, 'orvane://recipients/ann-1?redirect=Earlier');
  await follow(phone, `orvane://recipients/ann-1${query}`);
  expect(phone.state.deepLink).toMatchObject({ redirectUri, appName });
  phone.dispatch(completeVisit());
  expect(phone.state.deepLink.displayRedirectModal).toBe(!!redirectUri);
});

test('the way back opens the link of the partner app; one that fails is raised, and offered again after the next visit', async () => {
  const phone = await startSignedIn();
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValueOnce(new Error('No such app'));
  await follow(phone, 'orvane://recipients/ann-1?redirect=Vellora');
  phone.dispatch(redirectToUri());
  // Closing the popup alone must not lose the return address.
  phone.dispatch(showRedirectPopup(false));
  await settle();
  expect(phone.failures).toEqual([expect.objectContaining({ message: expect.stringMatching('manually') })]);
  expect(phone.state.deepLink.redirectUri).toBe('Vellora');

  open.mockResolvedValueOnce(undefined as never);
  const next = await startSignedIn();
  await follow(next, 'orvane://recipients/ann-1?redirect=Vellora');
  next.dispatch(redirectToUri());
  await settle();
  // The address opened is the one from the settings, not the name in the link.
  expect(open).toHaveBeenLastCalledWith('partner://');
  expect(next.state.deepLink.redirectUri).toBeNull();
});

test('nobody is asked to go back to an app whose link the build does not know', async () => {
  envConfig.PARTNER_APP_LINK = undefined;
  const phone = await startSignedIn();
  // The return address is stored all the same; without the setting only the question is left out.
  await follow(phone, 'orvane://recipients/ann-1?redirect=Vellora');
  phone.dispatch(completeVisit());
  expect(phone.state.deepLink.displayRedirectModal).toBe(false);
});
