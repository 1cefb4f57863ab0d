import { useCameraPermissions } from 'expo-camera';
import { useEffect } from 'react';
import { AppState, Linking } from 'react-native';

interface CameraAccess {
  state: 'unknown' | 'granted' | 'refused';
  /** Asks again or, when the system no longer asks, opens the app's system settings. */
  grant(): Promise<void>;
}

/** Asks for the camera once, when it never was, and reads the answer again whenever the carer comes back. */
export function useCameraAccess(): CameraAccess {
  const [permission, request, read] = useCameraPermissions();
  const neverAsked = permission?.status === 'undetermined';

  useEffect(() => {
    if (neverAsked) void request();
  }, [neverAsked, request]);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'active') void read();
    });
    return () => subscription.remove();
  }, [read]);

  const grant = async () => {
    // Only the system knows whether it may still ask. It answers at once when it may not.
    const { granted, canAskAgain } = await request();
    if (!granted && !canAskAgain) await Linking.openSettings();
  };
  if (!permission || neverAsked) return { state: 'unknown', grant };
  return { state: permission.granted ? 'granted' : 'refused', grant };
}
