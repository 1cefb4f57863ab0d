import { Linking } from 'react-native';

/** Hands an address to whatever the phone opens it with. Never fails: some phones can't dial. */
export const openUrl = (url: string): Promise<unknown> => Linking.openURL(url).catch(() => undefined);

/** To an older iPhone an address with a blank is none. */
export const callNumber = (number: string) => openUrl(`tel:${number.replace(/\s/g, '')}`);
