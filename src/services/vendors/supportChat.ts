import { Platform } from 'react-native';
import { textSetting } from '@/services/envConfig';
import { captureException } from './errorReporting';
import { lateClient } from './lateClient';

type Client = typeof import('./clients/supportChatClient');

const appId = textSetting('INTERCOM_APP_ID');
const key = textSetting(Platform.OS === 'ios' ? 'INTERCOM_IOS_KEY' : 'INTERCOM_ANDROID_KEY');

const client = lateClient(appId && key, async () => {
  const loaded = await import('./clients/supportChatClient');
  await loaded.initialize(key, appId);
  return loaded;
});

/** The chat is no part of the care: what fails there is reported, and the carer goes on. */
async function tell(task: (client: Client) => Promise<unknown>): Promise<void> {
  try {
    await client?.(task);
  } catch (error) {
    captureException(error);
  }
}

const isSomebodyThere = (error: unknown) =>
  /User already exists\.|We already have a registered user\./.test((error as Error)?.message);

/** The chat with the support team. */
export const supportChat = {
  logIn: (userId: string, hash?: string): Promise<void> =>
    tell(async (chat) => {
      try {
        await chat.logIn(userId, hash);
      } catch (error) {
        if (!isSomebodyThere(error)) throw error;
        await chat.logOut();
        await chat.logIn(userId, hash);
      }
    }),
  logOut: (): Promise<void> => tell((chat) => chat.logOut()),
  /** Has answers of the support team announced on this device. */
  registerForPush: (): Promise<void> => tell((chat) => chat.registerForPush()),
  openMessenger: (): Promise<void> => tell((chat) => chat.openMessenger()),
  /** Whatever of it lies over the app. */
  close: (): Promise<void> => tell((chat) => chat.close()),
  showSurvey: (id: string): Promise<void> => tell((chat) => chat.showSurvey(id)),
  /** Opens a new message, also for somebody without an account. */
  openMessageComposer: (): Promise<void> => tell((chat) => chat.openMessageComposer()),
};
