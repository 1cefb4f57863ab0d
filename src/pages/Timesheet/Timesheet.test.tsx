/*
 * Runs the timesheet page with the real reducer, header and popup, and replaces only the web page
 * and the token request. The first opening must show the last month; the steps after it send
 * messages from the page, pick days in the popup and compare the address and token each time. The
 * steps build on one another, so their order matters.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import '@/i18n/i18n';
import AnalyticsService from '@/services/vendors/analytics';
import envConfig from '@/services/envConfig';
import { captureException } from '@/services/vendors/errorReporting';
import rootReducer from '@/state/rootReducer';
import { defaultScreenOptions } from '@/ui/header/headerOptions';
import { PopupLayer } from '@/ui/popups/PopupLayer';
import { HeaderColors } from '@/ui/theme';
import type { WebPageProps } from '@/ui/media/WebPage';
import Timesheet from './Timesheet';

/**
 * Holds the props of the latest render, through which the test reads the address and plays the
 * page's messages. Jest lifts `jest.mock` above the imports and lets its factories use outer
 * variables only when their names start with `mock`.
 */
let mockPage: WebPageProps;
/**
 * Numbers the tokens, so an expected 'token 2' also proves that exactly two reads took place.
 */
let mockReads = 0;
jest.mock('@/services/vendors/errorReporting');
jest.mock('@/ui/media/WebPage', () => ({
  WebPage: (props: WebPageProps) => {
    mockPage = props;
    return null;
  },
}));
jest.mock('@/services/requests/session', () => ({
  ...jest.requireActual('@/services/requests/session'),
  getTokenForPage: async () => ({ access_token: `token ${++mockReads}` }),
}));

const Stack = createNativeStackNavigator();

afterEach(() => jest.useRealTimers());

test('the last month, then the days that the carer picks; each page opens with a token of its own', async () => {
  // The 31st is chosen on purpose: February has no such day, so a month back is clamped to 28
  // February.
  jest.useFakeTimers({ now: Date.parse('2026-03-31T12:00:00+01:00') });
  Object.assign(envConfig, { BILLING_API_URL: 'https://billing.example' });
  const track = jest.spyOn(AnalyticsService, 'trackV2').mockResolvedValue(undefined);
  render(
    <Provider store={createStore(rootReducer)}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={defaultScreenOptions}>
          <Stack.Screen name="Timesheet" component={Timesheet} />
        </Stack.Navigator>
      </NavigationContainer>
      <PopupLayer />
    </Provider>,
  );
  // Lets the token's promise resolve, after which the web page is rendered in place of the loading
  // page.
  const settle = () => act(async () => undefined);
  const opened = () => [mockPage.uri.split('?')[1], mockPage.headers?.Authorization];
  await settle();
  expect(opened()).toEqual(['from=2026-02-28&until=2026-03-31', 'Bearer token 1']);

  const title = () => screen.getByText('Feb 28 - Mar 31');
  const say = (message: string) => act(() => mockPage.onMessage!(message));
  say('{"type":"headerRecolour","recolourHeader":true}');
  expect(title()).toHaveStyle({ color: HeaderColors.whiteOnBlue.textColor });
  // The first parses to null, on which reading `type` throws; the second is a syntax error. The
  // third is valid but about something else, hence two reports and not three, and a header that
  // stays blue.
  ['null', 'no JSON', '{"type":"other"}'].forEach(say);
  expect(captureException).toHaveBeenCalledTimes(2);
  expect(title()).toHaveStyle({ color: HeaderColors.whiteOnBlue.textColor });

  const pick = async (...days: string[]) => {
    fireEvent.press(screen.getByLabelText('Select dates'));
    days.forEach((day) => fireEvent.press(screen.getByTestId(`calendar.day_2026-03-${day}`)));
    fireEvent.press(screen.getByText('Continue'));
    await settle();
  };
  // Pressed backwards, the days still come out in order. The new address also turns the header
  // white again, as the blue belonged to the previous page.
  await pick('09', '02');
  expect(opened()).toEqual(['from=2026-03-02&until=2026-03-09', 'Bearer token 2']);
  expect(screen.getByText('Mar 2 - Mar 9')).toHaveStyle({ color: HeaderColors.blueOnWhite.textColor });
  // Confirming without a press hands back the same days: the address stays, no token is read and
  // no change is tracked.
  await pick();
  expect(mockReads).toBe(2);
  // A press on a complete range begins a new one. Without a second day the page returns to the
  // last month, and reads a third token although that address was open before.
  await pick('05');
  expect(opened()).toEqual(['from=2026-02-28&until=2026-03-31', 'Bearer token 3']);
  // Only the pick of 2 to 9 March was tracked, 8 days with both ends counted.
  expect(track.mock.calls).toEqual([
    ['Mobile timesheet viewed'],
    ['Mobile timesheet date range modified', { number_of_days_in_date_range: 8 }],
  ]);
});
