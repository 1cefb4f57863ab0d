import * as Location from 'expo-location';
import { AppState, Linking, Platform } from 'react-native';
import { captureException } from '@/services/vendors/errorReporting';
import { type PositionFix, startLocationUpdates } from './locationUpdates';

/** From here on Android lets people grant an approximate position, which tells no two streets apart. */
const firstAndroidWithApproximatePositions = 31;

function isPrecise({ granted, android, ios }: Location.LocationPermissionResponse): boolean {
  const isPreciseApart =
    Platform.OS === 'android' &&
    Number.parseInt(String(Platform.Version), 10) >= firstAndroidWithApproximatePositions;
  return granted && ios?.accuracy !== 'reduced' && (!isPreciseApart || android?.accuracy === 'fine');
}

/**
 * Whether the app may know the phone's precise position. Asks for it if need be: only the system knows whether it may
 * still show its question, and answers at once when it may not.
 */
export const askForLocation = async (): Promise<boolean> =>
  isPrecise(await Location.getForegroundPermissionsAsync()) ||
  isPrecise(await Location.requestForegroundPermissionsAsync());

export const getLocationProviderStatus = Location.getProviderStatusAsync;

/**
 * A phone may begin with positions of an hour ago, several at once. Where its clock is ahead, new ones look old too, but
 * take their time to come.
 */
function createFreshnessCheck() {
  const begin = Date.now();
  let previous = { takenAt: Infinity, receivedAt: begin };
  return ({ timestamp: takenAt }: PositionFix) => {
    const receivedAt = Date.now();
    const since = { taken: takenAt - previous.takenAt, received: receivedAt - previous.receivedAt };
    previous = { takenAt, receivedAt };
    return takenAt >= begin || (since.taken > 0 && since.taken <= 2 * since.received);
  };
}

const pauseAfterFailureInMs = 2000;

function turnOn(onFix: (fix: PositionFix) => void, mayShowUserSettingsDialog: boolean): () => void {
  let isOn = true;
  let end: (() => void) | undefined;
  let pause: ReturnType<typeof setTimeout>;
  const isFresh = createFreshnessCheck();
  const start = (mayAsk: boolean) => {
    const receive = (fix: PositionFix) => {
      if (isOn && isFresh(fix)) onFix(fix);
    };
    const startAgain = () => {
      end?.();
      end = undefined;
      clearTimeout(pause);
      if (isOn) pause = setTimeout(() => start(false), pauseAfterFailureInMs);
    };
    startLocationUpdates(receive, mayAsk, startAgain).then(
      (endUpdates) => {
        if (isOn) end = endUpdates;
        else endUpdates();
      },
      // Refused to turn the phone's location on: there is no position, which the screen says.
      () => undefined,
    );
  };
  start(mayShowUserSettingsDialog);
  return () => {
    isOn = false;
    clearTimeout(pause);
    end?.();
  };
}

/** Reports positions taken from now on until the answer is called. Pauses while the app is in the background. */
export function watchPosition(onFix: (fix: PositionFix) => void): () => void {
  let turnOff: (() => void) | undefined = turnOn(onFix, true);
  const appState = AppState.addEventListener('change', (state) => {
    if (state === 'background') {
      turnOff?.();
      turnOff = undefined;
    } else if (state === 'active') {
      // The system's question about the settings has put the app in the background: it is not asked again.
      turnOff ??= turnOn(onFix, false);
    }
  });
  return () => {
    appState.remove();
    turnOff?.();
  };
}

/** Only Android opens them directly; an iPhone shows them one step away from the app's own settings. */
export async function openWifiSettings(): Promise<void> {
  try {
    if (Platform.OS === 'android') await Linking.sendIntent('android.settings.WIFI_SETTINGS');
    else await Linking.openSettings();
  } catch (error) {
    captureException(error);
  }
}
