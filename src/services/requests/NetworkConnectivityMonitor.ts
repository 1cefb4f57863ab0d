/*
 * Keeps one of three states, online, offline or searching, and tells its listeners when it
 * changes. Device reports, ping bursts and verdicts on requests all end in one transition method,
 * which also sets the pace of the pinger. A ping or request that contradicts the state mostly
 * starts a search, and the next burst then decides. Device reports count from construction on,
 * bursts only while monitoring runs.
 */
import NetInfo from '@react-native-community/netinfo';
import { NetworkStateValues } from '@/domain/networkState';
import AnalyticsService from '@/services/vendors/analytics';
import { type Pinger, PingMode } from './Pinger';

const { Online, Offline, TryingToConnect } = NetworkStateValues;

export enum NetworkStateChangeReason {
  Ping = 'ping',
  DeviceNetworkChange = 'device network change',
  RequestPerformance = 'request performance',
  ManualOverride = 'manual override',
}

interface Subscription {
  unsubscribe(): void;
}

type Listener = (networkState: NetworkStateValues) => void;

/** Judges whether the services can really be reached: the device only knows that it is connected to something. */
export class NetworkConnectivityMonitor {
  private networkState = Online;
  private isMonitoring = false;
  private isManualOverride = false;
  /**
   * Null or undefined means that the device has not said. A bad request while offline starts a
   * search only if this is true.
   */
  private deviceIsConnected: boolean | null | undefined;
  private readonly networkChangeListeners: Listener[] = [];
  private timeSinceLastChange = performance.now();
  private pingerSubscription: Subscription = { unsubscribe: () => undefined };

  constructor(private readonly pinger: Pinger) {
    NetInfo.addEventListener(this.onDeviceNetworkChange);
  }

  /** Tells the listener of every change, and of the state whenever monitoring starts. */
  onChangeNetworkStatus(listener: Listener): Subscription {
    // Adding a listener does not call it: one that comes after monitoring began hears nothing
    // until the next change or start.
    this.networkChangeListeners.push(listener);
    return {
      unsubscribe: () => {
        const index = this.networkChangeListeners.indexOf(listener);
        if (index >= 0) this.networkChangeListeners.splice(index, 1);
      },
    };
  }

  startMonitoring() {
    if (this.isMonitoring) return;
    this.isMonitoring = true;
    this.pingerSubscription = this.pinger.onPing(this.onPing);
    // The mode is set before the start, because switching a running pinger would abandon its first
    // burst and begin another.
    this.pinger.switchMode(PingMode.RELAXED);
    this.pinger.start();
    this.updateListeners();
  }

  stopMonitoring() {
    this.pinger.stop();
    this.pingerSubscription.unsubscribe();
    this.isMonitoring = false;
  }

  /** A caller's verdict on one request to a service. */
  registerRequestPerformance(wasGood: boolean) {
    const reason = NetworkStateChangeReason.RequestPerformance;
    // During a search neither verdict counts, so a single lucky request cannot end it. After this
    // transition the next line returns, as the state is no longer offline.
    if (this.networkState === Online && !wasGood) this.transitionTo(TryingToConnect, reason);
    if (this.networkState !== Offline) return;
    if (wasGood) this.transitionTo(Online, reason);
    else if (this.deviceIsConnected) this.transitionTo(TryingToConnect, reason);
  }

  /** For automated runs of the app: "offline" holds until "online" is set. */
  __setConnectionStatusManualOverride(isOnline: boolean) {
    // Lifted first, or the transition below would be ignored; set again only afterwards, so that
    // "offline" itself still gets through.
    this.isManualOverride = false;
    this.transitionTo(isOnline ? Online : Offline, NetworkStateChangeReason.ManualOverride);
    this.isManualOverride = !isOnline;
  }

  private onDeviceNetworkChange = ({ isConnected }: { isConnected: boolean | null }) => {
    this.deviceIsConnected = isConnected;
    const reason = NetworkStateChangeReason.DeviceNetworkChange;
    // Null is not taken for a lost connection: it leads from offline to online just as true does,
    // and leaves a search alone.
    if (isConnected === false) this.transitionTo(Offline, reason);
    else if (this.networkState === Offline) this.transitionTo(Online, reason);
  };

  private onPing = (hasSucceeded: boolean) => {
    const reason = NetworkStateChangeReason.Ping;
    // Only a search lets a burst decide directly. Otherwise a failed burst while online, or a good
    // one while offline, starts a search, and a burst that agrees with the state changes nothing.
    if (this.networkState === TryingToConnect) this.transitionTo(hasSucceeded ? Online : Offline, reason);
    // One burst that speaks against the present state is only a reason to look more closely.
    else if (hasSucceeded !== (this.networkState === Online)) this.transitionTo(TryingToConnect, reason);
  };

  private transitionTo(next: NetworkStateValues, reason: NetworkStateChangeReason) {
    const previous = this.networkState;
    if (this.isManualOverride || next === previous) return;
    // Each switch restarts the bursts, so it happens only on entering or leaving a search. Going
    // straight from online to offline keeps the running schedule.
    if (next === TryingToConnect) this.pinger.switchMode(PingMode.AGGRESSIVE);
    else if (previous === TryingToConnect) this.pinger.switchMode(PingMode.RELAXED);
    // Must come before the next two calls, as both read the new state from the field.
    this.networkState = next;
    this.trackNetworkStateChange(previous, reason);
    this.updateListeners();
  }

  private trackNetworkStateChange(previous: NetworkStateValues, reason: NetworkStateChangeReason) {
    const now = performance.now();
    void AnalyticsService.trackV2('App network status changed', {
      new_network_status: this.networkState,
      old_network_status: previous,
      reason_for_network_status_change: reason,
      seconds_since_last_network_status_change: Math.round((now - this.timeSinceLastChange) / 1000),
    });
    this.timeSinceLastChange = now;
  }

  private updateListeners() {
    this.networkChangeListeners.forEach((listener) => listener(this.networkState));
  }
}
