import { parseJson } from '@/utils/parseJson';
import { secureStorage } from './secureStorage';

/** Stands in a client's home and shows the codes that prove a carer's presence; its secret tells the app the same codes. */
export interface OtpDevice {
  id: string;
  secret: string;
}

type DevicesByClient = Partial<Record<string, OtpDevice>>;

const itemKey = 'otpDevices';

/** The item as it lies in the secure storage; undefined while that is not known for certain. */
let storedText: string | null | undefined;

const parse = (text: string | null) => (parseJson(text ?? '') ?? {}) as DevicesByClient;

/** The devices of all clients, in one item of the secure storage. */
export const otpDevices = {
  async read(): Promise<DevicesByClient> {
    storedText = undefined;
    storedText = await secureStorage.getItem(itemKey);
    return parse(storedText);
  },

  /** Writes only what differs. */
  async write(devices: DevicesByClient): Promise<void> {
    const text = Object.keys(devices).length ? JSON.stringify(devices) : null;
    if (text === storedText) return;
    storedText = undefined;
    await (text === null ? secureStorage.deleteItem(itemKey) : secureStorage.setItem(itemKey, text));
    storedText = text;
  },

  async forget(): Promise<void> {
    storedText = undefined;
    await secureStorage.deleteItem(itemKey);
    // A write that began before may have ended meanwhile.
    storedText = undefined;
  },
};
