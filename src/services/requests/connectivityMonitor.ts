/*
 * Builds the connectivity monitor that the app shares and passes each state it tells on as an
 * app-wide event. Loading the module creates it, but bursts wait for monitoring to be started.
 */
import { textSetting } from '@/services/envConfig';
import eventDispatcher from '@/services/EventDispatcher';
import { NetworkConnectivityMonitor } from './NetworkConnectivityMonitor';
import { Pinger, PingMode } from './Pinger';

/** One host for all regions: what is asked is whether anything can be reached. */
const endpoint = textSetting('API_URL').replace(/^(https?:\/\/[^/]+)?.*$/, '$1/healthz');

/**
 * The share must be exceeded, not just met: a relaxed burst passes with two good probes of three,
 * an aggressive one only with all ten.
 */
export const networkConfig = {
  ping: {
    [PingMode.AGGRESSIVE]: {
      endpoint,
      timeout: 990,
      interval: 1000,
      timeBetweenPings: 60_000,
      maxProbeCount: 10,
      successThreshold: 90,
    },
    [PingMode.RELAXED]: {
      endpoint,
      timeout: 1000,
      interval: 3000,
      timeBetweenPings: 60_000,
      maxProbeCount: 3,
      successThreshold: 60,
    },
  },
};

export const connectivityMonitor = new NetworkConnectivityMonitor(new Pinger(networkConfig.ping));

connectivityMonitor.onChangeNetworkStatus((networkState) => {
  void eventDispatcher.dispatch('network-state-change', { networkState });
});
