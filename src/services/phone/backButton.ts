import { BackHandler } from 'react-native';

/** The phone's back button: the latest handler that answers true has dealt with the press. */
export const onBackButton = (handler: () => boolean): { remove(): void } =>
  BackHandler.addEventListener('hardwareBackPress', handler);
