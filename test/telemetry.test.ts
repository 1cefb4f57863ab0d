import { sandboxForTests } from './signIn';
import { VisitDay } from './VisitDay';
import { captureSentryNavigationBreadcrumb } from '@/services/errorReporting';
import { firstScreenShown } from '@/services/lateClient';
import { getAuthenticationToken } from '@/services/session';
import { analyticsSaga } from '@/state/analytics/analyticsSaga';
import { backgroundApp, reinitializeApp } from '@/state/app/appActions';
import { initSaga } from '@/state/app/initSaga';
import { garbageCollector } from '@/state/garbageCollector/garbageCollector';
import { loginSuccess, logout } from '@/state/user/userActions';
import * as actions from '@/state/visit/visitActions';

const mockHanded: { to: string; values: unknown[] }[] = [];
const mockClient = (client: string, ...calls: string[]) =>
  Object.fromEntries(
    calls.map((call) => [
      call,
      async (...values: unknown[]) => mockHanded.push({ to: `${client}.${call}`, values }),
    ]),
  );

jest.mock('@/services/envConfig', () => {
  const settings = jest.requireActual('@/services/envConfig');
  Object.assign(settings.default, {
    ENV: 'staging',
    SENTRY_DSN: 'a',
    SEGMENT_ANDROID_KEY: 'b',
    SEGMENT_IOS_KEY: 'c',
    DATADOG_CLIENT_TOKEN: 'd',
    DATADOG_APPLICATION_ID: 'e',
    INTERCOM_APP_ID: 'f',
    INTERCOM_ANDROID_KEY: 'g',
  });
  return settings;
});
jest.mock('@/services/clients/errorClient', () =>
  mockClient('errors', 'capture', 'addBreadcrumb', 'setUser'),
);
jest.mock('@/services/clients/analyticsClient', () => ({
  analyticsClient: mockClient('analytics', 'identify', 'group', 'track', 'reset'),
}));
jest.mock('@/services/clients/monitoringClient', () =>
  mockClient('monitoring', 'recordSpan', 'setUser', 'setAttributes'),
);
jest.mock('@/services/clients/supportChatClient', () =>
  mockClient('support', 'initialize', 'logIn', 'logOut'),
);

/** Every name, text and number in a value, also those that an error carries along. */
function contents(value: unknown): string[] {
  if (typeof value !== 'object' || value === null) return [String(value)];
  const message = value instanceof Error ? [value.message] : [];
  return [...message, ...Object.entries(value).flatMap(([key, field]) => [key, ...contents(field)])];
}

const sandbox = sandboxForTests();
let day: VisitDay;
beforeEach(async () => {
  day = await VisitDay.begin(sandbox);
});
afterEach(() => day.end());

test('a whole visit tells the services that watch over the app nothing private', async () => {
  const { phone } = day;
  for (const worker of [analyticsSaga, initSaga, garbageCollector]) void phone.run(worker);
  firstScreenShown();
  const token = await getAuthenticationToken();
  phone.dispatch(loginSuccess(token.user));
  phone.dispatch(reinitializeApp());

  const visit = day.visitOf('Ivy');
  const note = (text: string, visitId: string) =>
    phone.dispatch(actions.addObservation({ event_type: 'concern_raised', note: text }, visitId));
  day.tap(visit);
  const geo = { latitude: 51.987654, longitude: -1.234567, geo_timestamp: day.at('08:50').toISO()! };
  const otp = { otp_code: '918273', otp_timestamp: day.at('08:50').toISO()! };
  const proof = { presence_verification_method: ['geo', 'otp'], geo, otp } as never;
  phone.dispatch(actions.attemptCheckIn({ presence_verification: proof }, visit.id));
  day.checkIn();
  note('Bruise on the arm', visit.id);
  note('Refused: written for somebody else', 'another visit');
  phone.dispatch(actions.recordNews2VitalSigns({ heart_rate: 7123 }));
  phone.dispatch(actions.recordSbardConcern({ situation: 'Drowsy since noon' }));
  captureSentryNavigationBreadcrumb('Home', 'VisitPage', { visitId: visit.id, visit });
  day.setClock('09:30');
  day.checkOut();
  phone.dispatch(actions.completeVisit(visit.id));
  phone.dispatch(backgroundApp());
  await day.sent();
  await day.fetch();
  phone.dispatch(logout(true));
  await new Promise((resolve) => setTimeout(resolve));

  expect([...new Set(mockHanded.map(({ to }) => to))].sort()).toEqual([
    ...['analytics.group', 'analytics.identify', 'analytics.reset', 'analytics.track'],
    ...['errors.addBreadcrumb', 'errors.capture', 'errors.setUser'],
    ...['monitoring.recordSpan', 'monitoring.setAttributes', 'monitoring.setUser'],
    ...['support.initialize', 'support.logIn', 'support.logOut'],
  ]);
  const { people, recipients } = await sandbox.world();
  const clients = Object.values(recipients).map(({ record }) => record);
  const secrets = [
    ...[...Object.values(people), ...clients].flatMap((person) => [
      person.firstname,
      person.lastname,
      person.phone_number,
    ]),
    ...clients.flatMap(({ address }) => contents(Object.values(address ?? {}))),
    ...['Bruise', 'Refused: ', 'Drowsy', '7123', '51.987', '1.234567', otp.otp_code],
    ...[token.access_token, token.refresh_token],
  ].filter((text): text is string => typeof text === 'string' && text.length > 3);
  const leaks = mockHanded.flatMap(({ to, values }) => {
    const text = contents(values).join('\n');
    return secrets.filter((secret) => text.includes(secret)).map((secret) => `${to}: ${secret} in ${text}`);
  });
  expect(leaks).toEqual([]);
});
