/*
 * Runs the whole stack against a real store, with the web page replaced by a mock that only keeps
 * its props. The tests play the part of the page by calling those props, and fake timers stand for
 * the waiting. Covered are the start address, the time limit, harmless and fatal HTTP errors, and
 * when submitting is offered.
 */
import { act, screen } from '@testing-library/react-native';
import envConfig from '@/services/envConfig';
import * as actions from '@/state/nhsWebView/nhsWebViewActions';
import type { WebPageProps } from '@/ui/media/WebPage';
import { openReportSection } from '../../../../test/openReportSection';
import NHSSymptomCheckerStack from './NHSSymptomCheckerStack';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
let mockPage: WebPageProps | undefined;
jest.mock('@/ui/media/WebPage', () => ({
  WebPage(props: WebPageProps) {
    mockPage = props;
    return null;
  },
}));

const baseUrl = 'https://checker.test';

beforeEach(() => {
  Object.assign(envConfig, { NHS_111_COVID_19_SYMPTOM_CHECKER_BASE_URL: baseUrl });
  mockPage = undefined;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
/**
 * Reads `mockPage` at the time of the call, so it uses the handlers of the latest render.
 */
const tell = (event: (page: WebPageProps) => void) => act(async () => event(mockPage!));
const hasFailed = () => screen.queryByText(/^We’re unable to load/) !== null;

function open() {
  const store = openReportSection(NHSSymptomCheckerStack);
  act(() => void store.dispatch(actions.setToken('secret')));
  return store;
}

test('the checker is told who asks, and shows once there is a token for this opening', () => {
  const store = openReportSection(NHSSymptomCheckerStack);
  expect(mockPage).toBeUndefined();
  act(() => void store.dispatch(actions.setToken('a b&c')));
  const { assessment_id } = store.getState().nhsWebView;
  // The token is encoded, and `caregiver_id` is absent because fields without a value are left
  // out.
  expect(mockPage?.uri).toBe(
    `${baseUrl}/orvane/start?care_recipient_id=edith&assessment_id=${assessment_id}&visit_id=v1&token=a%20b%26c`,
  );
});

test('the first page has ten seconds, later ones may take their time', async () => {
  open();
  await tell((page) => page.onLoadStart?.());
  await wait(9_000);
  // The load ends after nine of the ten seconds, which stops the timer; the second start sets
  // none, so a minute does no harm.
  await tell((page) => page.onLoadEnd?.());
  await tell((page) => page.onLoadStart?.());
  await wait(60_000);
  expect(hasFailed()).toBe(false);
});

test('a first page that does not come is given up, unless the carer has left before', async () => {
  const store = open();
  await tell((page) => page.onLoadStart?.());
  // Leaving after four seconds has to cancel the timer, or the following minute would set the
  // error in the store.
  await wait(4_000);
  screen.unmount();
  await wait(60_000);
  expect(store.getState().nhsWebView).toMatchObject({ error: false, location: '' });
  expect(store.getState().nhsWebView.token).toBeUndefined();

  open();
  await tell((page) => page.onLoadStart?.());
  await wait(10_000);
  expect(hasFailed()).toBe(true);
});

test.each([
  [`${baseUrl}/Location/Find`, 500, false],
  [`${baseUrl}/Location/Find`, 404, true],
  [`${baseUrl}/Location/Find?near=me`, 500, true],
  [`${baseUrl}/question/1`, 500, true],
])('%s answers %i: given up %s', async (url, status, expected) => {
  open();
  await tell((page) => page.onHttpError?.({ url, status }));
  expect(hasFailed()).toBe(expected);
});

test.each([
  [`${baseUrl}/orvane/start?token=secret`, false],
  [`${baseUrl}/service/COVID-19`, false],
  [`${baseUrl}/question/1`, true],
])('at %s it can be submitted: %s', async (url, expected) => {
  open();
  await tell((page) => page.onNavigation?.({ url, title: '', loading: false, canGoBack: false }));
  expect(screen.queryByLabelText('Submit Covid-19 symptoms') !== null).toBe(expected);
});
