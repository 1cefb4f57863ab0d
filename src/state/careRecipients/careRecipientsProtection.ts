import { otpDevices, type OtpDevice } from '@/services/secrets/otpDevices';
import { captureException } from '@/services/vendors/errorReporting';
import type { Protection } from '../persistence/makePersistedReducer';
import type { CareRecipientRecord } from './careRecipientsTypes';

/** Each client of the store as written: as long as the one is the same object, so is the other, and nothing is rewritten. */
const writtenForms = new WeakMap<CareRecipientRecord, CareRecipientRecord>();

function withoutSecret(resident: CareRecipientRecord): CareRecipientRecord {
  if (!resident.otp_device?.secret) return resident;
  let written = writtenForms.get(resident);
  if (!written) {
    const { secret, ...otp_device } = resident.otp_device;
    writtenForms.set(resident, (written = { ...resident, otp_device }));
  }
  return written;
}

type Devices = Awaited<ReturnType<typeof otpDevices.read>>;

const keptDevice = ({ id, otp_device }: CareRecipientRecord, kept: Devices) =>
  kept[id]?.id === otp_device?.id ? kept[id] : undefined;

function withSecret(resident: CareRecipientRecord, kept: Devices): CareRecipientRecord {
  const device = keptDevice(resident, kept);
  // Earlier versions left the secret in the record; the next write takes it out.
  if (!device || resident.otp_device?.secret) return resident;
  const whole = { ...resident, otp_device: { ...resident.otp_device, ...device } };
  writtenForms.set(whole, resident);
  return whole;
}

async function keepSecrets(residents: CareRecipientRecord[]) {
  // Where the secure storage could not be read at the start, its secrets outlive the records that lack them.
  const isIncomplete = residents.some(({ otp_device }) => otp_device?.id && !otp_device.secret);
  const kept = isIncomplete ? await otpDevices.read() : {};
  const devices = residents.flatMap((resident): [string, OtpDevice][] => {
    const { id, secret } = resident.otp_device ?? {};
    const device = id && secret ? { id, secret } : keptDevice(resident, kept);
    return device ? [[resident.id, device]] : [];
  });
  await otpDevices.write(Object.fromEntries(devices));
}

const residentsOf = ({ residents }: Record<string, unknown>) =>
  (Array.isArray(residents) ? residents : []) as CareRecipientRecord[];

/** Whoever knows a door code's secret can fake being there: it lies in the secure storage only. */
export const careRecipientsProtection: Protection = {
  async beforeWrite(record) {
    const residents = residentsOf(record);
    // The clients are written all the same: without signal a carer needs them more than the codes.
    await keepSecrets(residents).catch(captureException);
    return { ...record, residents: residents.map(withoutSecret) };
  },
  async afterRead(record) {
    const residents = residentsOf(record);
    if (!residents.some(({ otp_device }) => otp_device)) return record;
    const kept = await otpDevices.read().catch((error): Devices => {
      captureException(error);
      return {};
    });
    return { ...record, residents: residents.map((resident) => withSecret(resident, kept)) };
  },
};
