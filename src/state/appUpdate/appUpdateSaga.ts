/*
 * Looks for updates at a fresh start and at each return to the front, in two steps. The first
 * downloads a new script, at most once in thirty minutes, and notes it in the state; a mandatory
 * one is installed as soon as no form is open. The second shows at most one popup, for the
 * downloaded script or for a newer version in the store. A fresh start also tells analytics how
 * the last install went, and it offers store updates that a mere return passes over.
 */
import { call, fork, put, select, takeEvery } from 'typed-redux-saga';
import { AgencyPermissions } from '@/domain/permissions';
import { i18n } from '@/i18n/i18n';
import { getVersion } from '@/services/buildIdentity';
import envConfig, { textSetting } from '@/services/envConfig';
import { downloadUpdate, getUpdateNews, type SyncStatus } from '@/services/phone/appUpdates';
import { noFormOpen } from '@/services/phone/openForms';
import { openUrl } from '@/services/phone/openUrl';
import AnalyticsService from '@/services/vendors/analytics';
import { isShowCodePushUpdateModalEnabled } from '@/services/vendors/featureFlags';
import { traceSaga } from '@/services/vendors/tracing';
import { msPerMinute } from '@/utils/timeUnits';
import type { ActionOf } from '../actionOf';
import { setCodePushUpdateDownloaded, types } from '../app/appActions';
import { isCodePushUpdateDownloaded, isNetworkAvailable } from '../app/appSelectors';
import { isGranted } from '../permissions/permissionsSelectors';
import { showGenericPopup } from '../popup/popupActions';
import type { RootState } from '../rootState';
import { installUpdate, updateOffer } from './appUpdateSteps';
import { findStoreUpdate, storeLatestVersions } from './storeUpdate';

const pauseInMs = 30 * msPerMinute;

/**
 * The spread turns missing properties into {}, so the event does not carry undefined.
 */
const track = (event: string, properties?: object) =>
  AnalyticsService.track(`Code Push - ${event}`, { ...properties });
const reportCodePushSyncStatus = (status: SyncStatus) => track(status);

/**
 * A failure here is only logged, so that the search for updates after it still runs.
 */
async function checkCurrentVersion() {
  try {
    const news = await getUpdateNews();
    if (!news) return;
    const { hasFailed, isMandatory } = news;
    void track(hasFailed ? 'Install failed' : 'Update installed', { isMandatory });
  } catch (error) {
    console.warn(error);
  }
}

/**
 * Minus infinity lets the first look through, whatever the clock says. It is kept outside the
 * saga, so a saga started anew still observes the pause.
 */
let lastCheckAt = -Infinity;

/** The restart would take what is being typed. */
function* installBetweenForms() {
  yield* call(noFormOpen);
  yield* call(installUpdate);
}

function* checkForCodePushUpdate() {
  // The clock may have been set back meanwhile.
  if (Math.abs(Date.now() - lastCheckAt) < pauseInMs) return;
  const update = yield* call(downloadUpdate, reportCodePushSyncStatus);
  // Set only once the download call has returned: when that throws, the next return to the app
  // tries again without the pause.
  lastCheckAt = Date.now();
  if (!update) return;
  yield* put(setCodePushUpdateDownloaded(true));
  // Forked, since an open form can hold up the install for long and the check for popups should
  // not wait for it.
  if (update.isMandatory) yield* fork(installBetweenForms);
}

const offerStorePage = (isRequired: boolean) =>
  showGenericPopup({
    title: i18n.t(isRequired ? 'native_update.required_title' : 'native_update.title'),
    subtitle: i18n.t(isRequired ? 'native_update.required_message' : 'native_update.message'),
    confirmText: i18n.t('native_update.confirm_text'),
    dismissText: i18n.t('native_update.dismiss_text'),
    dismissOnTouchOutside: false,
    onConfirm: () => void openUrl(textSetting('STORE_PAGE_URL')),
  });

function* checkForNativeUpdate(isRequiredOnly: boolean) {
  if (!(yield* select(isGranted, AgencyPermissions.CHECK_FOR_APP_UPDATES))) return;
  if (yield* select(isNetworkAvailable)) {
    // Without an answer what was published earlier counts.
    yield* call(() => storeLatestVersions().catch(() => undefined));
  }
  // The last argument is how many days a version must have been out before it is offered: one
  // published three days ago is passed over in prod but offered elsewhere. A required update does
  // not wait for it.
  const update = yield* call(findStoreUpdate, getVersion(), envConfig.ENV === 'prod' ? 7 : 1);
  if (update === 'required' || (update && !isRequiredOnly)) yield* put(offerStorePage(update === 'required'));
}

const isAskingAlready = (state: RootState) => state.popup.displayGenericPopup;

function* checkForUpdatesReadyToInstall(isFreshStart: boolean) {
  try {
    // The app also comes to the front when the phone's own question is answered, in the middle of a check-in.
    if (yield* select(isAskingAlready)) return;
    // A downloaded script goes before the store. When the flag switches its popup off, the store
    // is looked at even so.
    const isDownloaded = yield* select(isCodePushUpdateDownloaded);
    if (isDownloaded && isShowCodePushUpdateModalEnabled())
      yield* put(showGenericPopup(updateOffer(installUpdate)));
    else yield* checkForNativeUpdate(!isFreshStart);
  } catch {
    // The next start of the app looks again.
  }
}

function* onFreshStart() {
  yield* call(checkCurrentVersion);
  // Must come before the check for popups: it marks the update in the state and that check reads
  // the mark, so a script fetched now is offered in the same start.
  yield* checkForCodePushUpdate();
  yield* checkForUpdatesReadyToInstall(true);
}

/** Back in the app, the carer is only disturbed for an update that can't wait. */
function* onResume({ appState }: ActionOf<'APP_STATE_UPDATE'>) {
  if (appState !== 'active') return;
  yield* checkForCodePushUpdate();
  yield* checkForUpdatesReadyToInstall(false);
}

/** New versions: of the script over the air, of the whole app from the store. */
export function* appUpdateSaga() {
  if (envConfig.ENV === 'ci') {
    console.warn('appUpdateSaga disabled in DEV mode');
    return;
  }
  yield* takeEvery(types.REINITIALIZE_APP, traceSaga('onFreshStart', onFreshStart));
  yield* takeEvery(types.APP_STATE_UPDATE, traceSaga('onResume', onResume));
}
