/*
 * Scans a QR code and compares it with the one kept in the client's settings. A match answers the
 * presence check at once; otherwise the client is fetched anew and compared again before the carer
 * is asked to retry or to force the check. Two other ways lead off the page: to the reasons, when
 * scanning is impossible, and to the permission prompt, when the camera is denied. `isScanned`
 * holds from a scan until the carer chooses to try again.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import { getFullname } from '@/domain/personNames';
import { PresenceVerificationMethod, QRCodeNotVerifiedReason } from '@/domain/presenceVerification';
import { SettingType } from '@/domain/settings';
import { useAsk } from '@/modules/Questions/useAsk';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import AnalyticsService from '@/services/vendors/analytics';
import { getCareRecipientSettingValue } from '@/state/careRecipientSettings/careRecipientSettingsSelectors';
import type { RootState } from '@/state/rootState';
import { getCurrentVisitRecipient } from '@/state/visit/visitSelectors';
import { QRScanner } from '@/ui/media/QRScanner';
import { PageContainer } from '@/ui/page/PageContainer';
import { PageHeading } from '@/ui/page/PageHeading';
import { theme } from '@/ui/theme';
import { QRPresenceVerificationScreen } from './qrScreens';
import { useBackToVisit } from './useBackToVisit';
import { useNewestClient } from './useNewestClient';
import { type PresencePageProps, usePresenceCheck } from './usePresenceCheck';

/** Without a code of the client's own no code is right. */
function isOwnCode(state: RootState, careRecipientId: string, content: string) {
  const setting = getCareRecipientSettingValue(state, careRecipientId, SettingType.QR_CHECK_IN);
  const expected = (setting as { qr_code_content?: string } | null | undefined)?.qr_code_content;
  // Compared exactly, with no trimming or change of case: 'abc1' does not match 'ABC1'.
  return !!expected && content === expected;
}

export function QRScanPage({ route: { params } }: PresencePageProps) {
  const { t } = useTranslation();
  const ask = useAsk();
  const { verificationType, careRecipientId } = params;
  const { isVisitActive, isAnswered, ids, direction, prepare, answer } = usePresenceCheck(
    PresenceVerificationMethod.QR,
    params,
  );
  const recipient = useSelector(getCurrentVisitRecipient);
  const [isScanned, setIsScanned] = useState(false);
  const [isChecking, setIsChecking] = useState(false);
  // `scan` needs the store itself: a value selected during render would still be the old one after
  // the fetch it waits for.
  const { getState } = useStore<RootState>();
  const fetchNewestClient = useNewestClient(careRecipientId);
  const isFocused = useIsFocused();
  useBackToVisit(careRecipientId);
  // Tracks a view on each return to the page, not just on mount. Without useCallback the effect
  // would run again after every render.
  useFocusEffect(
    useCallback(
      () => void AnalyticsService.trackV2('QR code screen viewed', { flow: verificationType }),
      [verificationType],
    ),
  );

  const track = (event: string) => void AnalyticsService.track(`${event} - Secure Check In`, ids);

  const scan = async (content: string) => {
    // Set before anything is awaited, so the scanner knows that a code is already being dealt
    // with.
    setIsScanned(true);
    const isRight = () => isOwnCode(getState(), careRecipientId, content);
    // The code may have been replaced since the client was last loaded. With 'A' stored and 'B'
    // scanned, the first comparison fails; if the fetch brings 'B' into the store, the second one
    // passes and no question is asked.
    if (!isRight()) {
      setIsChecking(true);
      await fetchNewestClient();
      setIsChecking(false);
    }
    if (isRight()) {
      // A right code ends here even if `answer` declines it; then there is just no success event.
      if (answer({ qr_verified: true, qr_timestamp: new Date().toISOString() }))
        track(`Submit - Successfully checked ${direction} with QR code`);
      return;
    }
    ask({
      title: t('presence_verification.qr.incorrect_title'),
      subtitle: t('presence_verification.qr.incorrect_subtitle'),
      confirmText: t('global.continue'),
      isHarmful: true,
      dismissText: t('presence_verification.qr.try_again'),
      dismissOnTouchOutside: true,
      // Records a proof that is not verified, together with what was scanned. The event follows
      // only if the proof was taken.
      onConfirm: () => {
        const isTaken = answer({
          qr_verified: false,
          qr_timestamp: new Date().toISOString(),
          qr_not_verified_reason: QRCodeNotVerifiedReason.INVALID_QR_CODE_SCANNED,
          qr_invalid_code: content,
        });
        // Without the content: it may be a password.
        if (isTaken) track(`Force check ${direction} with QR code`);
      },
      onDismiss: () => {
        track(`Retry QR code scan on check ${direction}`);
        // Hands the scanner back for another attempt.
        setIsScanned(false);
      },
    });
  };

  // The proof is prepared here but not yet given: the prompt dispatches it if the carer goes on
  // without the camera. It names the denied camera as the reason, so the page of reasons is not
  // needed.
  const askForCamera = () =>
    NavigationService.navigate(MainStackScreen.PERMISSION_PROMPT, {
      type: 'Camera',
      onContinueWithoutPermissionAction: prepare({
        qr_verified: false,
        qr_timestamp: new Date().toISOString(),
        qr_not_verified_reason: QRCodeNotVerifiedReason.ACCESS_TO_CAMERA_DENIED,
      }),
      onBackButtonPressed: MainStackScreen.VISIT_PAGE,
    });

  // Stands below the hooks, which have to run in the same order on each render.
  if (!isVisitActive) return null;
  return (
    <PageContainer>
      <PageHeading
        title={t('presence_verification.qr.title')}
        // Two clients of one home have a code each.
        subtitle={getFullname(recipient)}
        style={styles.heading}
      />
      {/* Off the screen, the camera is switched off. */}
      {isFocused && !isAnswered ? (
        <QRScanner
          scanned={isScanned}
          isChecking={isChecking}
          onScan={(content) => void scan(content)}
          onUserUnableToScan={() => {
            track(`Select unable to scan QR code on check ${direction}`);
            NavigationService.navigate(QRPresenceVerificationScreen.QR_UNABLE_TO_SCAN_REASON, params);
          }}
          onCameraPermissionDenied={askForCamera}
        />
      ) : null}
    </PageContainer>
  );
}

// The camera's picture goes on behind its round corners.
const styles = StyleSheet.create({ heading: { marginBottom: -theme.radii.sheet } });
