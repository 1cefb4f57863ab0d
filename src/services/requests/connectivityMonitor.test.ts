/*
 * Drives a real pinger and monitor on a fake clock, with the network and the device's reports
 * replaced. Before each test a fresh monitor is built whose states are collected in a list. A test
 * decides by number which probes succeed, moves the clock on, and compares the states and the
 * times at which probes began. The times follow from the app's own settings, so a change there
 * shifts the numbers here.
 */
import NetInfo from '@react-native-community/netinfo';
import { NetworkStateValues } from '@/domain/networkState';
import AnalyticsService from '@/services/vendors/analytics';
import { networkConfig } from './connectivityMonitor';
import { NetworkConnectivityMonitor } from './NetworkConnectivityMonitor';
import { Pinger, PingMode } from './Pinger';

const { Online, Offline, TryingToConnect } = NetworkStateValues;

let reportDevice: (state: { isConnected: boolean | null }) => void;

const params = {
  ...networkConfig.ping,
  [PingMode.AGGRESSIVE]: { ...networkConfig.ping.aggressive, endpoint: 'https://uk.test/healthz' },
  [PingMode.RELAXED]: { ...networkConfig.ping.relaxed, endpoint: 'https://uk.test/healthz' },
};

let states: string[];
let monitor: NetworkConnectivityMonitor;
/**
 * Probes are counted from 1 across all bursts of a test. "late" stands for a good answer that
 * comes after the time limit.
 */
let isReachable: (probe: number) => boolean | 'late';
let probes: number[];

beforeEach(() => {
  // The clock is faked before the monitor is built, because the monitor notes the time in its
  // constructor.
  jest.useFakeTimers({ now: 0 });
  states = [];
  probes = [];
  isReachable = () => true;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, options) => {
    expect([url, options?.method, options?.headers]).toEqual(['https://uk.test/healthz', 'HEAD', undefined]);
    probes.push(performance.now());
    const answer = isReachable(probes.length);
    // 1005 ms lies beyond both time limits, 990 and 1000, so the probe fails although its status
    // would be 200.
    if (answer === 'late') await new Promise((resolve) => setTimeout(resolve, 1005));
    return new Response(null, { status: answer ? 200 : 503 });
  });
  jest.spyOn(NetInfo, 'addEventListener').mockImplementation((listener) => {
    // Keeps the monitor's own handler, through which a test then plays the device. The monitor
    // subscribes when it is built, so this has to be in place by then.
    reportDevice = listener as typeof reportDevice;
    return () => undefined;
  });
  monitor = new NetworkConnectivityMonitor(new Pinger(params));
  monitor.onChangeNetworkStatus((state) => states.push(state));
});

afterEach(() => {
  monitor.stopMonitoring();
  jest.restoreAllMocks();
  jest.useRealTimers();
});

/**
 * These three return functions instead of acting at once, since the table below is built before
 * any monitor exists.
 */
const device = (isConnected: boolean | null) => () => reportDevice({ isConnected });
const request = (wasGood: boolean) => () => monitor.registerRequestPerformance(wasGood);
const override = (isOnline: boolean) => () => monitor.__setConnectionStatusManualOverride(isOnline);

// Monitoring is never started here, so no burst interferes and the lists hold changes only,
// without the state told at the start.
test.each<[string, (() => void)[], string[]]>([
  [
    'the device loses and finds its connection',
    [device(false), device(null), device(null)],
    [Offline, Online],
  ],
  ['a good device report does not end the search', [request(false), device(true)], [TryingToConnect]],
  [
    'a bad request, then no connection',
    [request(false), request(false), request(true), device(false)],
    [TryingToConnect, Offline],
  ],
  ['offline, a good request proves the opposite', [device(false), request(true)], [Offline, Online]],
  ['offline, a bad request proves nothing', [device(false), request(false)], [Offline]],
  [
    'forced offline nothing else counts',
    [override(false), device(true), request(true), override(true), device(false)],
    [Offline, Online, Offline],
  ],
])('%s', (_, signals, expected) => {
  signals.forEach((signal) => signal());
  expect(states).toEqual(expected);
});

test('bursts lead from online over the search to offline and back', async () => {
  // One good probe of three is 33 per cent, too few for the relaxed 60, so a search begins. Probes
  // 4 to 12 succeed and 13 fails: 90 per cent does not exceed 90, so the search ends offline. From
  // 14 on all succeed.
  isReachable = (probe) => (probe <= 3 ? probe === 1 : probe !== 13);
  monitor.startMonitoring();
  // The second start must change nothing, or the state would be told twice.
  monitor.startMonitoring();
  expect(states).toEqual([Online]);
  await jest.advanceTimersByTimeAsync(6100);
  expect(states).toEqual([Online, TryingToConnect]);
  expect(probes.slice(0, 4)).toEqual([0, 3000, 6000, 6000]); // the closer look begins at once

  // Nine good probes of ten are too few for a close look.
  await jest.advanceTimersByTimeAsync(9000);
  expect(states.slice(2)).toEqual([Offline]);
  expect(probes.slice(3, 13)).toEqual(Array.from({ length: 10 }, (_, probe) => 6000 + probe * 1000));
  // The relaxed burst that began at 15,000 ms ends well at 21,000. While offline, that contradicts
  // the state and starts a new search, whose ten good probes end at 30,000.
  await jest.advanceTimersByTimeAsync(6000);
  expect(states.slice(3)).toEqual([TryingToConnect]);
  await jest.advanceTimersByTimeAsync(9000);
  expect(states.slice(4)).toEqual([Online]);

  const soFar = probes.length;
  monitor.stopMonitoring();
  // Long enough for three more bursts, had the timer survived.
  await jest.advanceTimersByTimeAsync(200_000);
  expect(probes).toHaveLength(soFar);
});

test('a probe that is answered too late has failed, and a burst follows every minute', async () => {
  isReachable = (probe) => (probe > 3 ? true : 'late');
  monitor.startMonitoring();
  await jest.advanceTimersByTimeAsync(8000);
  expect(states).toEqual([Online, TryingToConnect]);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(states.at(-1)).toBe(Online);
  // The search ran from 7000 to 16,000 ms, and the relaxed burst after it began at once. This is
  // its first probe, so the next burst is due at 76,000, before the clock stops at 78,000.
  const [burst] = probes.slice(-1);
  await jest.advanceTimersByTimeAsync(60_000);
  expect(probes.at(-1)! - burst!).toBeGreaterThanOrEqual(59_000);
});

test('a change is told with its cause and the seconds since the last one', async () => {
  const tracked = jest.spyOn(AnalyticsService, 'trackV2');
  // The two waits lie on either side of the rounding limit: 1499 ms is told as 1 second, 1500 ms
  // as 2.
  await jest.advanceTimersByTimeAsync(1499);
  reportDevice({ isConnected: false });
  await jest.advanceTimersByTimeAsync(1500);
  reportDevice({ isConnected: true });
  expect(tracked.mock.calls.map(([, properties]) => properties)).toEqual([
    {
      new_network_status: 'offline',
      old_network_status: 'online',
      reason_for_network_status_change: 'device network change',
      seconds_since_last_network_status_change: 1,
    },
    expect.objectContaining({ seconds_since_last_network_status_change: 2 }),
  ]);
});

test('settings that cannot work are refused', () => {
  // Three probes 30,000 ms apart need 90,000 ms, more than the 60,000 between two bursts.
  const broken = { ...params.relaxed, interval: 30_000 };
  expect(() => new Pinger({ ...params, relaxed: broken })).toThrow(
    'interval * maxProbeCount must be less than timeBetweenPings',
  );
});
