/*
 * Wraps the Intercom calls that the app uses, so that the rest of the code need not know the
 * library.
 */
import Intercom, { IntercomContent } from '@intercom/intercom-react-native';
import { getDevicePushTokenAsync } from 'expo-notifications';

export const initialize = (key: string, appId: string) => Intercom.initialize(key, appId);

/**
 * The hash must be set before the login, which it vouches for.
 */
export async function logIn(userId: string, hash?: string) {
  if (hash) await Intercom.setUserHash(hash);
  await Intercom.loginUserWithUserAttributes({ userId });
}

export const logOut = () => Intercom.logout();

export async function registerForPush() {
  const { data } = await getDevicePushTokenAsync();
  await Intercom.sendTokenToIntercom(data);
}

export const openMessenger = () => Intercom.present();

export const close = () => Intercom.hideIntercom();

export const showSurvey = (id: string) => Intercom.presentContent(IntercomContent.surveyWithSurveyId(id));

/**
 * The composer needs some user, so whoever is not logged in becomes an unidentified one first.
 */
export async function openMessageComposer() {
  if (!(await Intercom.isUserLoggedIn())) await Intercom.loginUnidentifiedUser();
  await Intercom.presentMessageComposer();
}
