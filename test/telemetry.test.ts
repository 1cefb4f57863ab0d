/*
 * Replaces the error, analytics and monitoring clients with recorders, plays a visit with concerns
 * and readings, and searches everything the recorders were handed for the entered texts and
 * numbers. The recorders share one list, which nothing empties, so a second test here would also
 * find the calls of the first.
 */
import { firstScreenShown } from '@/services/vendors/lateClient';
import * as actions from '@/state/visit/visitActions';
import { sandboxForTests } from './signIn';
import { VisitDay } from './VisitDay';

const mockHanded: { to: string; values: unknown[] }[] = [];
/**
 * Jest lifts jest.mock above the imports and lets factories use outer variables whose names begin
 * with mock. The clients must be loaded after this line has run, or their factories find no
 * mockClient.
 */
const mockClient = (client: string, ...calls: string[]) =>
  Object.fromEntries(
    calls.map((call) => [
      call,
      async (...values: unknown[]) => mockHanded.push({ to: `${client}.${call}`, values }),
    ]),
  );

jest.mock('@/services/envConfig', () => {
  const settings = jest.requireActual('@/services/envConfig');
  // Changes the real settings object in place, so the other settings stay and startServices can
  // later put the sandbox's URLs on the same object.
  Object.assign(settings.default, {
    ENV: 'staging',
    SENTRY_DSN: 'a',
    SEGMENT_ANDROID_KEY: 'b',
    SEGMENT_IOS_KEY: 'c',
    DATADOG_CLIENT_TOKEN: 'd',
    DATADOG_APPLICATION_ID: 'e',
  });
  return settings;
});
jest.mock('@/services/vendors/clients/errorClient', () => mockClient('errors', 'capture', 'addBreadcrumb'));
jest.mock('@/services/vendors/clients/analyticsClient', () => ({
  analyticsClient: mockClient('analytics', 'track'),
}));
jest.mock('@/services/vendors/clients/monitoringClient', () => mockClient('monitoring', 'recordSpan'));

/** Every name, text and number in a value, also those that an error carries along. */
function contents(value: unknown): string[] {
  if (typeof value !== 'object' || value === null) return [String(value)];
  // An error's message is not enumerable, so Object.entries would leave it out.
  const message = value instanceof Error ? [value.message] : [];
  return [...message, ...Object.entries(value).flatMap(([key, field]) => [key, ...contents(field)])];
}

const sandbox = sandboxForTests();
let day: VisitDay;
beforeEach(async () => {
  day = await VisitDay.begin(sandbox);
});
afterEach(() => day.end());

test('concerns and readings reach none of the services that watch over the app', async () => {
  const { phone } = day;
  firstScreenShown();
  const visit = day.visitOf('Ivy');
  const raise = (note: string, visitId: string) =>
    phone.dispatch(actions.addObservation({ event_type: 'concern_raised', note }, visitId));
  day.tap(visit);
  day.checkIn();
  raise('Bruise on the arm', visit.id);
  raise('Refused: written for somebody else', 'another visit');
  phone.dispatch(actions.recordNews2VitalSigns({ heart_rate: 7123 }));
  phone.dispatch(actions.recordSbardConcern({ situation: 'Drowsy since noon' }));
  day.setClock('09:30');
  day.checkOut();
  phone.dispatch(actions.completeVisit(visit.id));
  await day.sent();

  // Proves that all four calls were really made; without it, the search below would also pass on
  // an empty list.
  expect(new Set(mockHanded.map(({ to }) => to))).toEqual(
    new Set(['analytics.track', 'errors.addBreadcrumb', 'errors.capture', 'monitoring.recordSpan']),
  );
  // One text per call, headed by the client's name, so a failure shows where the words went.
  const texts = mockHanded.map(({ to, values }) => [to, ...contents(values)].join('\n'));
  expect(texts.filter((text) => /Bruise|Refused: |7123|Drowsy/.test(text))).toEqual([]);
});
