import { Linking } from 'react-native';
import { loadPhoneNumbers } from './phoneNumbers';

/** Hands an address to whatever the phone opens it with. Never fails: some phones can't dial. */
export const openUrl = (url: string): Promise<unknown> => Linking.openURL(url).catch(() => undefined);

/** Texts and notices come from outside. Other kinds of addresses reach into the app, or into the phone. */
export const isWebsite = (address: string) => /^https?:\/\//i.test(address.trim());

/** Those of services, such as the doctor on call, are dialled without their country's code. */
const isShort = (number: string) => /^[1-9]\d{1,5}$/.test(number);

/**
 * Dials a number as it was understood: "+44 (0)7400 123456" as written reaches nobody. One that is not understood, such as
 * 111, is dialled as it stands, without the blanks that make it none to an older iPhone.
 */
export async function callNumber(number: string, region?: string) {
  const asWritten = number.replace(/\s/g, '');
  const phoneNumbers = await loadPhoneNumbers().catch(() => undefined);
  const { isValid, toDial } = phoneNumbers?.parsePhoneNumber(number, region) ?? {};
  await openUrl(`tel:${isValid && !isShort(asWritten) ? toDial : asWritten}`);
}
