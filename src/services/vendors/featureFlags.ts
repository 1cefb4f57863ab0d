/*
 * Answers the app's questions about which features are on. Remote flags come from a client that
 * loads on demand; reads are synchronous and take the client's local snapshot, or the default
 * while no client is there. Other answers depend on the environment and a switch, or are fixed.
 * The user has to be set for values that are meant for particular users or agencies.
 */
import { Platform } from 'react-native';
import { getVersion } from '@/services/buildIdentity';
import envConfig from '@/services/envConfig';
import EventDispatcher from '@/services/EventDispatcher';
import { lateClient } from './lateClient';

type Client = typeof import('./clients/flagClient').flagClient;
type FlagUser = NonNullable<Parameters<Client['setDefaultUser']>[0]>;
type Value = boolean | number;

let isProductionArtificiallyEnabled = false;

export const isProductionToggled = () => isProductionArtificiallyEnabled;
export const setProductionToggled = (enabled: boolean) => {
  isProductionArtificiallyEnabled = enabled;
};

/**
 * True only outside production with the switch off; turning the switch on makes any build answer
 * like production.
 */
const isDisabledInProduction = () => envConfig.ENV !== 'prod' && !isProductionArtificiallyEnabled;

/**
 * The promise runs its function at once, so `startNow` is set before anything can call it.
 */
let startNow: () => void;
const needed = new Promise<void>((resolve) => (startNow = resolve));
const tell = lateClient(
  envConfig.CONFIG_CAT_KEY,
  async () => (await import('./clients/flagClient')).flagClient,
  needed,
);

/**
 * Stays undefined until the client has loaded, and without a key for good; flags then have their
 * defaults.
 */
let client: Client | undefined;
let flagUser: FlagUser | undefined;

/** Some flags are read only while the app opens, so this client does not wait for the first screen. */
export function getConfigCatClient(): void {
  // Lets the client load without waiting for the first screen. Calling it again loads nothing new,
  // but asks the service for fresh values.
  startNow();
  tell?.((loaded) => {
    client = loaded;
    return loaded.forceRefreshAsync();
  }).catch(() => undefined);
}

EventDispatcher.on('network-state-change', ({ networkState }) => {
  if (networkState !== 'online') return client?.setOffline();
  // Online comes first, since a client that is set offline makes no requests. The refresh then
  // saves waiting for the next poll.
  client?.setOnline();
  void client?.forceRefreshAsync();
});

/** Decides from now on which values are meant. */
export function setUserInConfigCat({ user }: { user: { id: string; agency_id?: string } }): void {
  // A user without an agency counts as one with an empty `agencyId`.
  const custom = { appVersion: getVersion(), os: Platform.OS, agencyId: user.agency_id ?? '' };
  flagUser = { identifier: user.id, custom };
}

/** What the remote service last said for the user; the default until it has said anything. */
const getConfigCatValue = <Flag extends Value>(key: string, defaultValue: Flag) =>
  client ? client.snapshot().getValue(key, defaultValue, flagUser) : defaultValue;

/**
 * These flags are read anew at each call, so an answer can change while the app runs. The second
 * argument counts when there is no client or the service does not know the flag.
 */
export const isDSCRRequirementsEnabled = () => getConfigCatValue('dscr_requirements', true);
export const isShowCodePushUpdateModalEnabled = () =>
  getConfigCatValue('show_codepush_update_modal_enabled', false);
export const isTokeninfoRefreshEnabled = () => getConfigCatValue('use_tokeninfo_to_refresh_user', false);
export const isNewToiletVisitFlowEnabled = () => getConfigCatValue('toilet_visit_flow', false);
export const getGeneralObservationImageLongestDimension = () =>
  getConfigCatValue('general_observation_image_longest_dimension', 0);
export const getGeneralObservationImageCompressionLevel = () =>
  getConfigCatValue('general_observation_image_compression_level', 0.9);
export const mediaUploadRetriesCount = () => getConfigCatValue('media_upload_retries_count', 120);
export const removeReduxReferencesForNonExistentMedia = () =>
  getConfigCatValue('remove_redux_references_for_non_existent_media', false);

/**
 * With `ENV` at `prod` this is true whatever the switch says; elsewhere it follows the switch.
 */
export const isProd = () => !isDisabledInProduction();
export const isCarePlanDownloadLimitEnabled = () => isDisabledInProduction();
export const isNewMobileLoginUiEnabled = () => isDisabledInProduction();

export const isEnhancedFluidObsEnabled = () => true;
export const isNetworkPerfMonitoringEnabled = () => true;
export const isRegionSelectingEnabled = () => true;
export const isSSOEnabled = () => true;
export const isReloginWithChangedPhoneNumberEnabled = () => true;
/**
 * Unlike its neighbours it returns a promise, which is truthy until it is awaited.
 */
export const isLowSignalBannerEnabled = async () => false;
