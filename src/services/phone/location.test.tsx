/*
 * Checks when the phone's position updates are started and ended, which positions are passed on,
 * and which permissions are precise enough. The source of updates is a mock that records each
 * start, so a test decides when a start succeeds, reports a position or fails. Time is faked and
 * the app's state is set by hand, so that pauses and trips to the background need no waiting.
 */
import { PermissionStatus } from 'expo';
import * as Location from 'expo-location';
import { AppState, Platform } from 'react-native';
import { askForLocation, watchPosition } from './location';
import { type PositionFix, startLocationUpdates } from './locationUpdates';

jest.mock('expo-location', () => ({
  getForegroundPermissionsAsync: jest.fn(),
  requestForegroundPermissionsAsync: jest.fn(),
}));
jest.mock('./locationUpdates', () => ({ startLocationUpdates: jest.fn() }));

const begin = Date.parse('2026-05-12T09:00:00Z');
const place = { latitude: 52, longitude: -1, accuracy: 20 };

/**
 * One recorded start: what the code under test handed over, and the means to answer it.
 */
interface Updates {
  report: (fix: PositionFix) => void;
  mayAsk: boolean;
  fail(): void;
  /** The phone has turned its location on. */
  arrive(): Promise<void>;
  end: jest.Mock;
}

let started: Updates[];
let setAppState: (state: 'active' | 'inactive' | 'background') => void;

beforeEach(() => {
  // Also fixes Date.now, so that the tests can give timestamps as distances from the beginning.
  jest.useFakeTimers({ now: begin });
  started = [];
  jest.mocked(startLocationUpdates).mockImplementation((report, mayAsk, fail) => {
    const end = jest.fn();
    // Stays pending until the test calls arrive, which leaves room for a screen that closes in
    // between.
    return new Promise((resolve) =>
      started.push({ report, mayAsk, fail, arrive: async () => resolve(end), end }),
    );
  });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    setAppState = listener;
    return { remove: jest.fn() } as never;
  });
});
afterEach(() => jest.useRealTimers());

it('ends updates that arrive after the screen has closed', async () => {
  const close = watchPosition(jest.fn());
  close();
  // Nobody could end the updates when the screen closed, as the function for it comes only now; it
  // has to be called at once.
  await started[0]!.arrive();
  expect(started[0]!.end).toHaveBeenCalledTimes(1);
});

it('is off in the background, and asks for the settings only once', async () => {
  const close = watchPosition(jest.fn());
  await started[0]!.arrive();
  // An iPhone is briefly inactive during a system question, for example; that must not end the
  // updates.
  setAppState('inactive');
  expect(started[0]!.end).not.toHaveBeenCalled();
  setAppState('background');
  expect(started[0]!.end).toHaveBeenCalledTimes(1);
  setAppState('active');
  // The second report finds the updates on already and must not start them twice, hence two starts
  // below, not three.
  setAppState('active');
  expect(started.map(({ mayAsk }) => mayAsk)).toEqual([true, false]);
  await started[1]!.arrive();
  close();
  expect(started[1]!.end).toHaveBeenCalledTimes(1);
});

it('goes on after an iPhone has given up, until the screen closes', async () => {
  const onFix = jest.fn();
  const close = watchPosition(onFix);
  await started[0]!.arrive();
  started[0]!.fail();
  expect(started[0]!.end).toHaveBeenCalledTimes(1);
  // As long as the pause after a failure; a shorter step would find only one start.
  jest.advanceTimersByTime(2000);
  expect(started.map(({ mayAsk }) => mayAsk)).toEqual([true, false]);
  started[1]!.report({ ...place, timestamp: begin + 2000 });
  expect(onFix).toHaveBeenCalledTimes(1);
  started[1]!.fail();
  // The second failure has just set a new timer. Closing has to clear it, or a third start would
  // follow.
  close();
  jest.advanceTimersByTime(2000);
  expect(started).toHaveLength(2);
});

it.each([
  ['the last positions of an hour ago', [-3_600_000, -3_599_000, 2000], 0, [2000]],
  ['a phone whose clock is ahead', [-90_000, -89_000], 1000, [-89_000]],
])('takes no remembered position: %s', (_, times, pause, expected) => {
  const onFix = jest.fn();
  watchPosition(onFix);
  for (const time of times) {
    started[0]!.report({ ...place, timestamp: begin + time });
    jest.advanceTimersByTime(pause);
  }
  expect(onFix.mock.calls.map(([{ timestamp }]) => timestamp - begin)).toEqual(expected);
});

it.each([
  ['ios', '18.2', 'full', true],
  ['ios', '18.2', 'reduced', false],
  ['android', 30, 'coarse', true],
  ['android', 31, 'coarse', false],
  ['android', 31, 'fine', true],
] as const)('on %s %s a position with %s accuracy will do: %s', async (os, version, accuracy, expected) => {
  jest.replaceProperty(Platform, 'OS', os as 'ios');
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version as string);
  const status: Location.LocationPermissionResponse = {
    status: PermissionStatus.GRANTED,
    granted: true,
    // Android says so after "Only this time", too.
    canAskAgain: false,
    expires: 'never',
    [os]: { accuracy },
  };
  // The first look finds nothing granted, so the result rests on the answer to the request.
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue({ ...status, granted: false });
  const request = jest.mocked(Location.requestForegroundPermissionsAsync).mockResolvedValue(status);
  expect(await askForLocation()).toBe(expected);
  expect(request).toHaveBeenCalled();
  // Gives Platform its own system and version back for the next case.
  jest.restoreAllMocks();
});
