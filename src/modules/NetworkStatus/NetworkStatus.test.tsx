/*
 * Runs the offline notice and the network banners against the real reducers, with fake timers and
 * a mocked feature flag. A test dispatches what happened, lets time pass and then reads the screen
 * or the store. Each test gets a store of its own, and what it dispatches before `open` is there
 * at the first render.
 */
import { exampleNote } from '../../../test/basics/exampleEvents';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import '@/i18n/i18n';
import { Provider, useDispatch, useSelector } from 'react-redux';
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { NetworkStateValues } from '@/domain/networkState';
import AnalyticsService from '@/services/vendors/analytics';
import { isLowSignalBannerEnabled } from '@/services/vendors/featureFlags';
import { changeConnectionStatus } from '@/state/app/appActions';
import { appReducer } from '@/state/app/appReducer';
import { eventsCollected, queueEventForCollection } from '@/state/eventSender/eventSenderActions';
import { eventSenderReducer } from '@/state/eventSender/eventSenderReducer';
import { requestMediaUpload } from '@/state/mediaSender/mediaSenderActions';
import { mediaSenderReducer } from '@/state/mediaSender/mediaSenderReducer';
import { updateNetworkState } from '@/state/networkState/networkStateActions';
import { networkReducer } from '@/state/networkState/networkStateReducer';
import { showGenericPopup } from '@/state/popup/popupActions';
import { popupReducer } from '@/state/popup/popupReducer';
import type { RootState } from '@/state/rootState';
import { sendShiftActualRefused, shiftCheckIn } from '@/state/shifts/shiftsActions';
import { shiftsReducer } from '@/state/shifts/shiftsReducer';
import { userReducer } from '@/state/user/userReducer';
import NetworkStatusBanner from './internal/NetworkStatusBanner';
import { NetworkStatus } from './NetworkStatus';
import { OfflineStatus } from './OfflineStatus';

// Jest lifts this above the imports, so the components load with the mocked flag. The rest of the
// module stays real.
jest.mock('@/services/vendors/featureFlags', () => ({
  ...jest.requireActual('@/services/vendors/featureFlags'),
  isLowSignalBannerEnabled: jest.fn(),
}));

/**
 * There is no middleware, so nothing is sent: a queued record waits until a test dispatches that
 * it was collected or refused.
 */
const newStore = () =>
  createStore(
    combineReducers({
      app: appReducer,
      eventSender: eventSenderReducer,
      mediaSender: mediaSenderReducer,
      networkState: networkReducer,
      popup: popupReducer,
      shifts: shiftsReducer,
      user: userReducer,
    }),
  );
let store: ReturnType<typeof newStore>;

const event = exampleNote();
const visitEvent = queueEventForCollection(event);
/**
 * It waits in the same queue but is no visit event, so the notice must not warn of lost visit
 * data.
 */
const otherEvent = queueEventForCollection({
  id: event.id,
  event_type: 'phone_passcode_set',
  timestamp: event.timestamp,
  caregiver_id: 'c1',
});
/**
 * The cast stands in for the fields of an upload that these tests don't need.
 */
const photo = requestMediaUpload({ file_id: 'f1' } as never);
const shiftTime = shiftCheckIn('s1', '2026-05-12T09:00:00.000+01:00');
/**
 * Takes its id from the check-in, so that the refusal meets the very record that waits.
 */
const refused = sendShiftActualRefused(shiftTime.actualId);
const connected = (status: boolean) => changeConnectionStatus({ status, type: 'wifi' });

/**
 * The async variant also lets promises settle, so even 0 ms is of use: it runs the timers that are
 * due and what follows from them.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

async function open(hasNetworkBanners: boolean, children = <OfflineStatus />) {
  jest.mocked(isLowSignalBannerEnabled).mockResolvedValue(hasNetworkBanners);
  render(<Provider store={store}>{children}</Provider>);
  // The flag arrives by a promise, and the notice may hide or show by it, so it has to settle
  // before a test looks.
  await pass(0);
}

beforeEach(() => {
  // Must come before the first render, or the delays would run on real timers.
  jest.useFakeTimers();
  store = newStore();
});
afterEach(() => jest.useRealTimers());

const offlineMode = 'Offline mode';
const saving = 'Saving visit data';
const willBePosted = "Visit data will be posted when you're back online.";
/**
 * This text has a typographic apostrophe and the one above a straight one. Each has to match its
 * translation to the letter.
 */
const willBeSaved = /^Visit data will be saved when you’re back online\./;
const shiftTimes = /^Your shift times are still being saved/;
const stay = 'Do not logout or uninstall the app while visit data is saving.';

// Each row gives the connection, the actions in their order and the texts to be seen; no texts
// means no notice. Visit data outranks shift times where both wait, and a refused shift time no
// longer waits.
test.each([
  [false, [], [offlineMode, willBePosted]],
  [false, [visitEvent], [offlineMode, willBeSaved]],
  [false, [photo], [offlineMode, willBeSaved]],
  [false, [otherEvent], [offlineMode, willBePosted]],
  [true, [visitEvent], [saving, stay]],
  [true, [photo], [saving, stay]],
  [true, [otherEvent], [saving, willBePosted]],
  [false, [shiftTime], [offlineMode, shiftTimes]],
  [false, [shiftTime, visitEvent], [offlineMode, willBeSaved]],
  [true, [shiftTime], ['Saving shift times', shiftTimes]],
  [true, [shiftTime, refused], []],
  [true, [], []],
])('connected %s, waiting %j', async (isConnected, waiting, texts) => {
  store.dispatch(connected(isConnected));
  waiting.forEach((action) => store.dispatch(action));
  await open(false);
  // Reaches the delay that holds while connected. Offline the notice is due from the start.
  await pass(3000);
  texts.forEach((text) => expect(screen.getByText(text)).toBeTruthy());
  // A row without texts checks nothing in the loop above, so the absence is tested here.
  expect(!!screen.queryByTestId('offline-status')).toBe(texts.length > 0);
});

test('what is sent at once does not move the screen; the way back online does not either', async () => {
  await open(false);
  act(() => void store.dispatch(visitEvent));
  // Well within the delay of 3000 ms, so the queued note must not have brought up the notice yet.
  await pass(900);
  expect(screen.queryByTestId('offline-status')).toBeNull();
  act(() => void store.dispatch(connected(false)));
  expect(screen.getByText(offlineMode)).toBeTruthy();
  // Lets the zero timer of the offline state mark the notice as due. Without it the notice would
  // vanish on the way back online and return three seconds later.
  await pass(0);
  act(() => void store.dispatch(connected(true)));
  expect(screen.getByText(saving)).toBeTruthy();
  // Once nothing waits the notice goes in the same render, with no timer to run first.
  act(() => void store.dispatch(eventsCollected([event])));
  expect(screen.queryByTestId('offline-status')).toBeNull();
});

test('what being offline means for a screen is said only while it is', async () => {
  store.dispatch(connected(false));
  store.dispatch(visitEvent);
  await open(false, <OfflineStatus message="Documents need a connection" />);
  expect(screen.getByText('Documents need a connection')).toBeTruthy();
  // The message goes with the offline state, and the warning about the waiting note takes its
  // place.
  act(() => void store.dispatch(connected(true)));
  expect(screen.getByText(stay)).toBeTruthy();
});

test('where the work comes first the explanation is folded, but not the warning that records would be lost', async () => {
  store.dispatch(connected(false));
  await open(false, <OfflineStatus isBrief />);
  expect(screen.queryByText(willBePosted)).toBeNull();
  // Nobody presses here: the waiting note alone turns the folded line into an open warning.
  act(() => void store.dispatch(visitEvent));
  expect(screen.getByText(willBeSaved)).toBeTruthy();
});

test('records count as waiting after three seconds, also while no banner is shown', async () => {
  await open(false, <NetworkStatus />);
  const isSyncing = () => store.getState().networkState.syncingEvents;
  act(() => void store.dispatch(visitEvent));
  await pass(2900);
  // Collected 100 ms before the delay ends, which cancels the timer. The 3000 ms that follow prove
  // that it doesn't fire late.
  act(() => void store.dispatch(eventsCollected([event])));
  await pass(3000);
  expect(isSyncing()).toBe(false);
  act(() => void store.dispatch(visitEvent));
  await pass(3000);
  expect(isSyncing()).toBe(true);
  act(() => void store.dispatch(eventsCollected([event])));
  expect(isSyncing()).toBe(false);
  // The flag is off, so nothing is drawn although syncingEvents was kept up to date throughout.
  expect(screen.toJSON()).toBeNull();
});

/** Loaded at once: the tests' platform has no `import()`. */
function Banners() {
  const state = useSelector((root: RootState) => root.networkState);
  const dispatch = useDispatch();
  return <NetworkStatusBanner {...state} showGenericPopup={(popup) => dispatch(showGenericPopup(popup))} />;
}

test('the network banners: the most telling one shows, explains itself and is counted', async () => {
  const tracked = jest.spyOn(AnalyticsService, 'trackV2');
  // With the flag off NetworkStatus only maintains syncingEvents, and the banner on the screen
  // comes from Banners alone.
  await open(
    false,
    <>
      <NetworkStatus />
      <Banners />
    </>,
  );
  const become = (state: NetworkStateValues) => act(() => void store.dispatch(updateNetworkState(state)));
  become(NetworkStateValues.TryingToConnect);
  await pass(0);
  expect(screen.getByText('Trying to connect...')).toBeTruthy();
  expect(screen.queryByLabelText('More information icon')).toBeNull();

  act(() => void store.dispatch(visitEvent));
  // The network state is still the same. Waiting records alone make the syncing banner take over.
  await pass(3000);
  expect(screen.getByText('Saving visit data...')).toBeTruthy();
  await pass(1250);
  // The note still waits, so this shows that being offline outranks syncing.
  become(NetworkStateValues.Offline);
  await pass(0);
  expect(screen.getByText('Offline')).toBeTruthy();
  fireEvent.press(screen.getByLabelText('More information icon'));
  expect(store.getState().popup).toMatchObject({ displayGenericPopup: true, confirmText: 'OK, got it!' });

  const [displayed, hidden] = ['Network banner displayed', 'Network banner hidden'];
  // Each change reports the old banner as hidden before the new one as displayed. The 3000 and
  // 1250 ms passed above become "3.000" and "1.250", and the offline banner has no end as it is
  // still up.
  expect(tracked.mock.calls).toEqual([
    [displayed, { banner_type: 'trying to connect' }],
    [hidden, { banner_type: 'trying to connect', duration_seconds: '3.000' }],
    [displayed, { banner_type: 'syncing' }],
    [hidden, { banner_type: 'syncing', duration_seconds: '1.250' }],
    [displayed, { banner_type: 'offline' }],
    ['Network banner pop-up viewed', { banner_type: 'offline' }],
  ]);
});
