/*
 * Chooses at most one banner from the network state and gives `BannerDisplay` its words, colours
 * and icons. The offline and sync banners also build a popup with drawings and pass it to the
 * `showGenericPopup` they receive as a prop. Nothing here holds state: what is shown follows from
 * the props alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { NetworkStateValues } from '@/domain/networkState';
import type { TranslationKey } from '@/i18n/i18n';
import type { NetworkStateState } from '@/state/networkState/networkStateTypes';
import type { showGenericPopup as showGenericPopupAction } from '@/state/popup/popupActions';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { I18nText } from '@/ui/text/I18nText';
import { theme } from '@/ui/theme';
import { BannerDisplay } from './BannerDisplay';
import { CloudOffline, CloudUpload, OrvaneFlyingRight, OrvaneLookingDown } from './drawings';
import { SvgSpinner } from './SvgSpinner';

/**
 * Derived from the action's own first parameter, so a change to the popup's shape surfaces here as
 * a type error.
 */
type ShowPopup = (popup: Parameters<typeof showGenericPopupAction>[0]) => void;

interface PopupProps {
  title: TranslationKey;
  content: TranslationKey;
  /** Drawings, from top to bottom. */
  children: ReactNode;
}

const Explanation = ({ title, content, children }: PopupProps) => (
  <View style={styles.explanation}>
    {children}
    <I18nText i18n={title} fontWeight="bold" fontSize="h5" textAlign="center" />
    <I18nText i18n={content} textAlign="center" />
  </View>
);

/**
 * The settings that both popups share; they differ in the button's text and the content. The
 * visible heading travels inside `children`, because `Explanation` places it beneath the drawings.
 */
const popup = (confirmText: string, children: ReactNode) => ({
  title: '',
  dismissText: '',
  showCancelIcon: true,
  dismissOnTouchOutside: true,
  confirmText,
  children,
});

interface BannerProps {
  showGenericPopup: ShowPopup;
}

export function OfflineBanner({ showGenericPopup }: BannerProps) {
  const { t } = useTranslation();
  // Runs on press, so the button's text is translated then. `Explanation` gets translation keys
  // instead and leaves them to `I18nText`.
  const explain = () =>
    showGenericPopup(
      popup(
        t('network_status.low_connectivity_popup.confirm_button'),
        <Explanation
          title="network_status.low_connectivity_popup.title"
          content="network_status.low_connectivity_popup.content"
        >
          <CloudOffline />
          <OrvaneLookingDown />
        </Explanation>,
      ),
    );
  return (
    <BannerDisplay
      text={t('network_status.offline')}
      communicationType="offline"
      textColor="white"
      backgroundColor="black"
      leftIcon={<SvgIcon name="Offline" size="md" iconColour="white" />}
      rightIcon={<SvgIcon name="Info" size="md" iconColour="white" />}
      onTouch={explain}
    />
  );
}

export function SyncBanner({ showGenericPopup }: BannerProps) {
  const { t } = useTranslation();
  const explain = () =>
    showGenericPopup(
      popup(
        t('network_status.syncing_popup.confirm_button'),
        <Explanation
          title="network_status.syncing_popup.title"
          content="network_status.syncing_popup.content"
        >
          <CloudUpload />
          <OrvaneFlyingRight />
        </Explanation>,
      ),
    );
  return (
    <BannerDisplay
      text={t('network_status.syncing')}
      communicationType="syncing"
      textColor="charcoal"
      backgroundColor={theme.warning[3]}
      leftIcon={<SvgSpinner spinnerColour={theme.neutral[5]} />}
      rightIcon={<SvgIcon name="Info" size="md" iconColour="charcoal" />}
      onTouch={explain}
    />
  );
}

/**
 * It passes no `onTouch`, so `BannerDisplay` draws no button and this banner needs no popup
 * action.
 */
export function LowSignalBanner() {
  const { t } = useTranslation();
  return (
    <BannerDisplay
      text={t('network_status.low_connectivity')}
      communicationType="trying to connect"
      textColor="charcoal"
      backgroundColor={theme.warning[3]}
      leftIcon={<SvgSpinner spinnerColour={theme.neutral[5]} />}
    />
  );
}

/** The most telling banner for the state of the connection, or none. */
export default function NetworkStatusBanner({
  syncingEvents,
  networkStatus,
  showGenericPopup,
}: NetworkStateState & BannerProps) {
  // Offline must be tested first: with `syncingEvents` also true, the black banner wins.
  // `deviceStatusbarColorOverride` uses the same order, so another order here would let the system
  // bar and the strip disagree in colour.
  if (networkStatus === NetworkStateValues.Offline)
    return <OfflineBanner showGenericPopup={showGenericPopup} />;
  // Each case renders a different component, so going from one to another unmounts the old
  // `BannerDisplay`, which reports its banner as hidden, and mounts a new one, which reports its
  // own as displayed.
  if (syncingEvents) return <SyncBanner showGenericPopup={showGenericPopup} />;
  return networkStatus === NetworkStateValues.TryingToConnect ? <LowSignalBanner /> : null;
}

const styles = StyleSheet.create({ explanation: { alignItems: 'center', gap: theme.space.med } });
