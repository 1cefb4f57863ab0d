/*
 * Asks for the camera permission whenever the screen gains focus and, once it is granted, lays a
 * darkened frame with a clear window over the camera. A refusal is told to the parent and nothing
 * is drawn. Each code passes through a latch that lets one through and then waits for a render in
 * which `scanned` is false. While the parent looks the code up, the window darkens too and shows a
 * loading indicator.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCameraPermissions } from 'expo-camera';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import envConfig, { textSetting } from '@/services/envConfig';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import { useUncovered } from '@/ui/buttons/pressableParts';
import { QRIcon } from '@/ui/drawings/QRIcon';
import type { KitProps } from '@/ui/kitProps';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { I18nText } from '@/ui/text/I18nText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { ScanningCamera } from './ScanningCamera';

export interface QRScannerProps extends KitProps {
  /** While true, what the camera reads is ignored. */
  scanned: boolean;
  /** What was read is being looked up. */
  isChecking: boolean;
  /**
   * After one call, further codes are dropped until a render finds `scanned` false.
   */
  onScan(content: string): void;
  onUserUnableToScan(): void;
  /**
   * Told from an effect, after the render that found the refusal.
   */
  onCameraPermissionDenied(): void;
}

/** The page's head hangs into the picture with its round corners. */
const leastTop = theme.radii.sheet + theme.space.xs;

/** The camera behind a dark sheet with a square window for the code. */
export function QRScanner({
  scanned,
  isChecking,
  onScan,
  onUserUnableToScan,
  onCameraPermissionDenied,
  accessibilityLabel,
  testID,
  style,
}: QRScannerProps) {
  // Read at each return to the screen: the camera may have been allowed meanwhile.
  const [permission, , readPermission] = useCameraPermissions({ get: false });
  // The stable callback keeps the effect from running again at every render, and `void` drops the
  // promise, because a focus effect may return nothing but a cleanup function.
  useFocusEffect(useCallback(() => void readPermission(), [readPermission]));
  const tellDenied = useEffectEvent(onCameraPermissionDenied);
  useEffect(() => {
    // Until the first answer the permission is null, which counts as neither granted nor refused:
    // only a definite `false` is told.
    if (permission?.granted === false) tellDenied();
  }, [permission]);

  // Two codes may be read before the first has redrawn the screen.
  const isArmed = useRef(!scanned);
  // No dependency list on purpose: the latch has to open again after a read even if `scanned` was
  // false before and still is.
  useEffect(() => {
    isArmed.current = !scanned;
  });
  const read = (content: string) => {
    if (!isArmed.current) return;
    // Shut before `onScan` runs. A ref changes at once, whereas `scanned` reaches this component
    // only with the next render.
    isArmed.current = false;
    onScan(content);
  };

  const wayOn = useUncovered();
  const { width, height } = useWindowDimensions();
  // The way on for whoever can't scan stays in sight.
  const isLow = useIsLow();
  // A window of 390 by 844 gives a side of 273. On a low one of 800 by 360, 70% of the width would
  // be 560 and taller than the window itself, so the height limits the side to 115.
  const side = Math.round(isLow ? Math.min(width * 0.7, height * 0.32) : width * 0.7);
  // Stays below the hooks, which must run in the same order at every render; the effect above
  // still tells the parent.
  if (permission?.granted === false) return null;
  return (
    <View testID={testID} aria-label={accessibilityLabel} style={[styles.screen, style]}>
      {permission && (
        <>
          <ScanningCamera onRead={read} />
          <View style={[styles.dark, { height: Math.max(Math.round(height * 0.045), leastTop) }]} />
          <View style={{ flexDirection: 'row', height: side }}>
            <View style={[styles.dark, styles.fill]} />
            <View style={[styles.window, { width: side }, isChecking && styles.dark]}>
              {isChecking ? <LoadingIndicator size="large" color="white" /> : null}
            </View>
            <View style={[styles.dark, styles.fill]} />
          </View>
          <ScrollView style={[styles.dark, styles.fill]} contentContainerStyle={styles.below}>
            <I18nText
              i18n="presence_verification.qr.instructions"
              color="white"
              fontWeight="bold"
              fontSize={23}
              textAlign="center"
              maxFontSizeMultiplier={theme.maxFontScale}
              marginBottom="med"
            />
            {isLow ? null : <QRIcon />}
            <Touchable
              ref={wayOn}
              role="link"
              onPress={onUserUnableToScan}
              style={{
                paddingTop: isLow ? theme.space.sm : Math.round(height * 0.065),
                paddingBottom: theme.space.sm,
              }}
            >
              <I18nText
                i18n="presence_verification.qr.button"
                color="white"
                fontSize={19}
                textAlign="center"
                maxFontSizeMultiplier={theme.maxFontScale}
                underline
              />
            </Touchable>
            {envConfig.E2E_TESTING === true && (
              <Touchable onPress={() => read(textSetting('TEST_QR_CONTENT'))} style={styles.testControl}>
                <ThemedText color="white">Test QR code</ThemedText>
              </Touchable>
            )}
          </ScrollView>
        </>
      )}
    </View>
  );
}

/**
 * The strips around the window share one shade, so that they look like a single sheet with a hole
 * in it.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.black },
  fill: { flex: 1 },
  dark: { backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  window: {
    justifyContent: 'center',
    borderWidth: theme.borderWidths.default,
    borderColor: theme.colors.white,
    borderRadius: theme.radii.rounded,
  },
  below: { alignItems: 'center', paddingTop: theme.space.lg, paddingHorizontal: theme.space.med },
  testControl: { minHeight: theme.touchTarget, justifyContent: 'center' },
});
