import { type HttpError, isRefusal } from '@/services/HttpError';
import { callService } from '@/services/requests/http';
import { type Credentials, refreshToken, requestLogout } from '@/services/requests/oauth';
import { getRegionSpecificConfig, type Region, settings } from '@/services/requests/region';
import { deleteAuthenticationToken, readStoredToken } from '@/services/requests/session';
import { secureStorage } from '@/services/secrets/secureStorage';
import { inTurn } from '@/utils/inTurn';
import { parseJson } from '@/utils/parseJson';
import { recordsOf } from '@/utils/recordsOf';

/** What the services have to hear of a logout. Without a signal it waits, in the secure store alone. */
interface Goodbye {
  credentials: Credentials;
  /** Where the carer's notifications went. */
  deviceId: string | null;
  region: Region;
}

const access = inTurn();

/** What a full phone can't keep is told while the app is open. */
let unstored: Goodbye[] | undefined;

const read = async () =>
  unstored ?? recordsOf<Goodbye>(parseJson((await secureStorage.getItem('goodbyes')) ?? ''));

async function write(goodbyes: Goodbye[]) {
  unstored = goodbyes;
  if (goodbyes.length) await secureStorage.setItem('goodbyes', JSON.stringify(goodbyes));
  else await secureStorage.deleteItem('goodbyes');
  unstored = undefined;
}

const statusOf = (error: unknown) => (error as HttpError).status;

async function endNotifications({ credentials, deviceId, region }: Goodbye) {
  if (!deviceId) return;
  try {
    await callService({
      base: getRegionSpecificConfig('CAREGIVERS_API_URL', region),
      path: '/notifications/deregister',
      method: 'put',
      body: { device_token: deviceId },
      accessToken: credentials.access_token,
    });
    // The next carer may have registered the same phone meanwhile.
    await secureStorage.setItem('isDeviceIdRegistered', 'false');
  } catch (error) {
    if (!isRefusal(statusOf(error))) throw error;
  }
}

/** In this order: the logout ends what the other request is allowed by. */
async function tell(goodbye: Goodbye) {
  await endNotifications(goodbye);
  await requestLogout(goodbye.credentials, goodbye.region);
}

/** `renew` is called with what takes the place of tokens that have run out, before it is used. */
async function say(goodbye: Goodbye, renew: (renewed: Goodbye) => Promise<void>) {
  try {
    await tell(goodbye);
  } catch (error) {
    const { credentials, region } = goodbye;
    if (statusOf(error) !== 401 || !credentials.refresh_token) throw error;
    const { access_token, refresh_token } = await refreshToken(credentials, undefined, region);
    const renewed = { ...goodbye, credentials: { access_token, refresh_token } };
    await renew(renewed);
    await tell(renewed);
  }
}

export const goodbyes = {
  keep: ({ access_token, refresh_token }: Credentials, deviceId: string | null) =>
    access(async () => {
      const goodbye = {
        credentials: { access_token, refresh_token },
        deviceId,
        region: settings.getRegion(),
      };
      await write([...(await read()), goodbye]);
    }),

  /** Says what can be said now. A service that refuses it has ended that sign-in by itself. */
  say: () =>
    access(async () => {
      const waiting = await read();
      const left: Goodbye[] = [];
      for (const [index, goodbye] of waiting.entries()) {
        const later = waiting.slice(index + 1);
        let latest = goodbye;
        const renew = (renewed: Goodbye) => write([...left, (latest = renewed), ...later]);
        try {
          await say(goodbye, renew);
        } catch (error) {
          if (!isRefusal(statusOf(error)) && statusOf(error) !== 401) left.push(latest);
        }
        await write([...left, ...later]);
      }
      return { left: left.length, said: waiting.length - left.length };
    }),
};

/**
 * For a start with nobody signed in. An iPhone keeps the secrets of an app that was deleted: the next carer's sign-in would
 * only lay its token over that of a session which the services believe to be open.
 */
export async function endEarlierSession() {
  const token = await readStoredToken();
  if (!token) return;
  await goodbyes.keep(token, await secureStorage.getItem('deviceId'));
  await deleteAuthenticationToken();
}
