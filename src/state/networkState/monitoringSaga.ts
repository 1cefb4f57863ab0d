/*
 * Starts and stops the connectivity monitor as the app comes to the front or leaves it. Two
 * watchers follow the app's actions, and a third lets end-to-end tests set the connection by hand.
 * The watchers are set up first, then the present state of the app is handled once directly.
 */
import { AppState } from 'react-native';
import { call, takeEvery } from 'typed-redux-saga';
import envConfig from '@/services/envConfig';
import { connectivityMonitor } from '@/services/requests/connectivityMonitor';
import { traceSaga } from '@/services/vendors/tracing';
import type { ActionOf } from '../actionOf';
import { appStateUpdate, types } from '../app/appActions';

/**
 * Any state but 'active' is passed over here; stopping hangs on BACKGROUND_APP alone.
 */
function* startMonitoringNetwork({ appState }: ActionOf<'APP_STATE_UPDATE'>) {
  if (appState === 'active') yield* call([connectivityMonitor, 'startMonitoring']);
}

function* stopMonitoringNetwork() {
  // The pair of object and method name makes the monitor `this` inside the call.
  yield* call([connectivityMonitor, 'stopMonitoring']);
}

function* manualE2ENetworkOverride({ isConnected }: ActionOf<'CHANGE_CONNECTION_STATUS'>) {
  // Outside end-to-end tests this does nothing. Null is passed over too, while false goes through
  // as a real "not connected".
  if (!envConfig.E2E_TESTING || isConnected === null) return;
  yield* call([connectivityMonitor, '__setConnectionStatusManualOverride'], isConnected);
}

/** The monitor asks the services only while the app is in front. */
export function* monitoringSaga() {
  yield* takeEvery(types.APP_STATE_UPDATE, traceSaga('startMonitoringNetwork', startMonitoringNetwork));
  yield* takeEvery(types.BACKGROUND_APP, traceSaga('stopMonitoringNetwork', stopMonitoringNetwork));
  yield* takeEvery(
    types.CHANGE_CONNECTION_STATUS,
    traceSaga('manualE2ENetworkOverride', manualE2ENetworkOverride),
  );
  // A launch is no change of state, so nothing reports it.
  yield* startMonitoringNetwork(appStateUpdate(AppState.currentState));
}
