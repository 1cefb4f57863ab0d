/*
 * Runs the visits list and the choice of a plan inside a real navigator and test store, under a
 * clock fixed at nine in the morning of 12 May 2026, London time. Each test opens the screens
 * through one helper, then drives them by links, store actions or passing time, and checks the
 * selected day, the cards, the fetches asked for or the navigation. As time is faked, nothing that
 * waits on a timer happens until a test advances it.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ScheduledVisit } from '@/domain/scheduledVisits';
import { fromISO, getToday } from '@/i18n/times/dates';
import '@/i18n/i18n';
import { NavigationService } from '@/navigation/navigationService';
import { changeConnectionStatus } from '@/state/app/appActions';
import { loginSuccess } from '@/state/user/userActions';
import { getVisitsSuccess, selectDate, types } from '@/state/visits/visitsActions';
import { getSelectedDate } from '@/state/visits/visitsSelectors';
import { createTestStore } from '../../../test/createTestStore';
import SelectVisitPlan from './SelectVisitPlan';
import Visits from './Visits';

jest.mock('@/services/vendors/errorReporting');
// Jest lifts these mocks above the imports, so the screens already load the replaced modules. The
// summary hook gives an empty object, and the invalidation resolves without doing anything.
jest.mock('@/services/records/visitBookings', () => ({
  useVisitBookingsSummary: () => ({}),
  invalidateVisitBookings: async () => undefined,
}));

const Stack = createNativeStackNavigator();

beforeEach(() => jest.useFakeTimers({ now: Date.parse('2026-05-12T09:00:00+01:00') }));
afterEach(() => jest.useRealTimers());

/**
 * Logs in before rendering, because Visits draws nothing without a user id. The user has no
 * permissions.
 */
async function open() {
  const store = createTestStore();
  store.dispatch(loginSuccess({ identity: { user: { id: 'me' }, permissions: [] } }));
  const navigation = createNavigationContainerRef<Record<string, object | undefined>>();
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Visits" component={Visits} />
          <Stack.Screen name="SelectVisitPlan" component={SelectVisitPlan} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // An empty async act lets pending promises and the effects they cause settle before a test looks
  // at the screen.
  await act(async () => undefined);
  // Awaited, so that the effect that follows a link has run when the test reads the day.
  const go = (name: string, params: object) => act(async () => navigation.navigate(name, params));
  return { store, go, day: () => getSelectedDate(store.getState()) };
}

test('an open list follows each link to a day, however often, and the calendar over midnight', async () => {
  const { store, go, day } = await open();
  // The days are collected in turn and compared at once: first on opening, then after the first
  // link, after the repeated link and after midnight.
  const days = [day()];
  await go('Visits', { date: '2026-05-10' });
  days.push(day());
  // Goes back to today by hand. The next link has the same date as before, so it would have no
  // effect if the page had not cleared the parameter after following it.
  act(() => void store.dispatch(selectDate(getToday('Europe/London'))));
  await go('Visits', { date: '2026-05-10' });
  days.push(day());
  await go('Visits', { date: 'someday' });
  // Fifteen hours after 09:00 is midnight, when the 13th begins. The unreadable date before it
  // must neither fail nor keep the list from moving on.
  act(() => jest.advanceTimersByTime(15 * 3_600_000));
  days.push(day());
  expect(days).toEqual(['2026-05-12', '2026-05-10', '2026-05-10', '2026-05-13']);
});

test.each(['2026-07-20', '2026-02-25'])(
  'a link to a day beyond those to choose from shows its week: %s',
  async (date) => {
    const { go } = await open();
    await go('Visits', { date });
    act(() => jest.advanceTimersByTime(1000));
    // getByRole throws unless exactly one button matches, so this also checks that a single day is
    // selected and that it is enabled.
    const shown = screen.getByRole('button', { selected: true, disabled: false });
    // Number drops a leading zero, and the pattern is tied to the end of the text: the first date
    // needs a button ending in 20, the second one ending in 25.
    expect(shown).toHaveTextContent(new RegExp(`${Number(date.slice(-2))}$`));
  },
);

test('close to midnight, a visit on its other side can be begun', async () => {
  const { store } = await open();
  // The start doubles as the id, which keeps the four visits distinct. Only the fields the screens
  // need are given, hence the cast below.
  const visit = (start: string, end: string) => ({
    ...{ id: start, source: 'ORVANE', status: 'SCHEDULED', agency_id: 'a', care_recipient_id: 'ann' },
    ...{ is_time_critical: false, caregivers: [], caregiver_ids: [], linked_orvane_visit_id: null },
    ...{ start_at: `${start}:00+01:00`, end_at: `${end}:00+01:00` },
  });
  const visits = [
    visit('2026-05-12T21:00', '2026-05-12T22:00'),
    visit('2026-05-12T23:15', '2026-05-12T23:45'),
    visit('2026-05-13T00:30', '2026-05-13T01:00'),
    visit('2026-05-13T07:00', '2026-05-13T07:30'),
  ] as ScheduledVisit[];
  // Advances the clock from where the last call left it, so the minutes add up: 890 after 09:00
  // give 23:50, and 30 more give 00:20 on the 13th. It then selects the day, supplies its visits
  // and returns one boolean per card, true where it can be pressed.
  const canBegin = async (minutesLater: number, day: string) => {
    act(() => jest.advanceTimersByTime(minutesLater * 60_000));
    const date = fromISO(day, 'Europe/London');
    await act(async () => void store.dispatch(selectDate(date)));
    await act(async () => void store.dispatch(getVisitsSuccess(visits, [], date)));
    const cards = screen.getAllByLabelText('Select visit');
    return cards.map((card) => !card.props.accessibilityState?.disabled);
  };
  // At 23:50, and half an hour later.
  expect(await canBegin(14 * 60 + 50, '2026-05-13')).toEqual([true, false]);
  // At 00:20 the visit that ended at 23:45 the evening before can still be begun, while the one
  // that ended at 22:00 cannot.
  expect(await canBegin(30, '2026-05-12')).toEqual([false, true]);
});

test('a day chosen without a signal is fetched when it returns, unless it is known', async () => {
  const { store } = await open();
  const connect = (status: boolean) =>
    act(async () => void store.dispatch(changeConnectionStatus({ status, type: 'wifi' })));
  // The spy is set after opening, so fetches asked for while the screens mounted are not counted.
  const dispatch = jest.spyOn(store, 'dispatch');
  const asked = () => dispatch.mock.calls.filter(([{ type }]) => type === types.ATTEMPT_GET_VISITS).length;
  await connect(false);
  expect(asked()).toBe(0);
  await connect(true);
  expect(asked()).toBe(1);
  // Supplying a list, even an empty one, makes the day known. The count stays at 1 after the
  // second reconnection, as the calls add up over the whole test.
  await act(async () => void store.dispatch(getVisitsSuccess([], [], getToday('Europe/London'))));
  await connect(false);
  await connect(true);
  expect(asked()).toBe(1);
});

test('the choice of a plan closes when its visit is taken away', async () => {
  // The mock keeps the call from leaving the screen and records where it would have gone. The
  // store holds no visit with the id given below.
  const navigate = jest.spyOn(NavigationService, 'navigate').mockReturnValue(undefined);
  const { go } = await open();
  await go('SelectVisitPlan', { careRecipientId: 'ann', visitId: 'gone' });
  expect(navigate).toHaveBeenCalledWith('Home', { screen: 'Visits' });
});
