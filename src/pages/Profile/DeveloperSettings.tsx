/*
 * Offers switches for testing, in two sections that are gated separately: the offline switch
 * appears with `E2E_TESTING`, the others wherever `ENV` is not `prod`. Each switch keeps its truth
 * somewhere else: the connection in the Redux store, the production flag in the feature flag
 * service, XRay in a React context. The small components here read that source, turn it into a
 * text and a value for `SettingSwitch`, and write the opposite back on a change.
 */
import { useContext, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import envConfig from '@/services/envConfig';
import { triggerRelogin } from '@/services/requests/session';
import { isProductionToggled, setProductionToggled } from '@/services/vendors/featureFlags';
import { changeConnectionStatus } from '@/state/app/appActions';
import type { RootState } from '@/state/rootState';
import { XRayContext } from '@/ui/fields/XRayContext';
import { I18nText } from '@/ui/text/I18nText';
import { HelpButton } from './HelpButton';
import { ProfileSection } from './ProfileSection';
import { SettingSwitch } from './SettingSwitch';

function OfflineToggle() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // A status that is not known yet, null or undefined, counts as offline, as the switch needs a
  // plain boolean.
  const isConnected = !!useSelector((state: RootState) => state.app.isConnected);
  // Writes to the store the status that the rest of the app reads; the phone's own connection is
  // left as it is. From online it dispatches `false` with type `unknown`, from offline `true` with
  // type `wifi`, so status and type always change together.
  const toggle = () =>
    dispatch(changeConnectionStatus({ status: !isConnected, type: isConnected ? 'unknown' : 'wifi' }));
  return (
    <SettingSwitch
      text={t(isConnected ? 'profile_page.offline_toggle.online' : 'profile_page.offline_toggle.offline')}
      accessibilityLabel="Toggle offline mode"
      value={isConnected}
      onChange={toggle}
    />
  );
}

function ProductionFeatureFlagToggle() {
  const { t } = useTranslation();
  // The function itself is passed, not its result, so React calls it for the first render only.
  // From then on this copy is what the switch shows.
  const [isOn, setIsOn] = useState(isProductionToggled);
  const toggle = () => {
    // The flag lives outside React, and setting it renders nothing. The local copy has to change
    // with it, or the switch would keep its old position.
    setProductionToggled(!isOn);
    setIsOn(!isOn);
  };
  return (
    <SettingSwitch
      text={t(`profile_page.production_ff_toggle.${isOn ? 'prod_enabled' : 'prod_disabled'}`)}
      accessibilityLabel="Toggle prod in-app feature flag"
      value={isOn}
      onChange={toggle}
    />
  );
}

/**
 * Holds no state of its own: the provider of `XRayContext` owns the value, and its change renders
 * this switch anew.
 */
function XRayToggle() {
  const { t } = useTranslation();
  const { isXRayEnabled, toggleXRay } = useContext(XRayContext);
  return (
    <SettingSwitch
      text={t(`profile_page.xray_toggle.${isXRayEnabled ? 'xray_enabled' : 'xray_disabled'}`)}
      accessibilityLabel="Toggle XRay"
      value={isXRayEnabled}
      onChange={toggleXRay}
    />
  );
}

/** In store builds there is none of this. */
export const DeveloperSettings = () => (
  <>
    {envConfig.E2E_TESTING ? (
      <ProfileSection title="profile_page.app_options">
        <I18nText i18n="profile_page.switch_online_offline" regular />
        <OfflineToggle />
      </ProfileSection>
    ) : null}
    {envConfig.ENV === 'prod' ? null : (
      <ProfileSection title="profile_page.toggle_production">
        <I18nText i18n="profile_page.toggle_production_explanation" regular />
        <I18nText i18n="profile_page.toggle_production_warning" fontWeight="bold" />
        <ProductionFeatureFlagToggle />
        <XRayToggle />
        <HelpButton text="profile_page.trigger_relogin" onPress={() => void triggerRelogin()} />
      </ProfileSection>
    )}
  </>
);
