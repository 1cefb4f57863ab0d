import { Linking } from 'react-native';

/** The link that opened the app, if one did. */
export const takeLaunchLink = (): Promise<string | null> => Linking.getInitialURL();
