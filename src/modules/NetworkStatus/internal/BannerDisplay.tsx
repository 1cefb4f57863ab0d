/*
 * Draws one strip with an icon, a text and, if the caller passes `onTouch`, a button at its end.
 * Besides drawing, it hands the text to `useAnnouncement` and reports to analytics when the strip
 * appears, when it goes and when its button is pressed. These events carry the same `banner_type`,
 * so they can be matched.
 */
import { useTranslation } from 'react-i18next';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import AnalyticsService from '@/services/vendors/analytics';
import { ThemedText } from '@/ui/text/ThemedText';
import { resolveColour, theme, type Colour } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { useAnnouncement } from '@/ui/touch/useAnnouncement';
import { Ticker } from './Ticker';

interface Props {
  text: string;
  /** Opens what explains the banner; without it there is no button. */
  onTouch?(): void;
  communicationType: string;
  textColor: Colour;
  backgroundColor: Colour;
  leftIcon: ReactNode;
  /**
   * Drawn inside the button, so it shows only together with `onTouch`.
   */
  rightIcon?: ReactNode;
}

const track = (event: string, properties: Record<string, string>) =>
  void AnalyticsService.trackV2(event, properties);

/** The strip that all network banners share. */
export function BannerDisplay(props: Props) {
  const { t } = useTranslation();
  const { text, onTouch, communicationType, textColor, backgroundColor, leftIcon, rightIcon } = props;

  useAnnouncement(text);
  useEffect(() => {
    const banner = { banner_type: communicationType };
    // Belongs to this run of the effect, so the cleanup measures its own banner. A new
    // `communicationType` ends one banner and starts the next; a new text alone does neither.
    const shownAt = performance.now();
    track('Network banner displayed', banner);
    return () => {
      // Milliseconds become seconds, as text because `track` takes string values: 2500 ms gives
      // "2.500".
      const duration_seconds = ((performance.now() - shownAt) / 1000).toFixed(3);
      track('Network banner hidden', { ...banner, duration_seconds });
    };
  }, [communicationType]);

  const explain = () => {
    track('Network banner pop-up viewed', { banner_type: communicationType });
    onTouch?.();
  };
  return (
    <View
      role="status"
      aria-live="polite"
      style={[styles.strip, { backgroundColor: resolveColour(backgroundColor) }]}
    >
      {leftIcon}
      <View style={styles.text}>
        <Ticker>
          <ThemedText fontSize="medium" color={textColor}>
            {text}
          </ThemedText>
        </Ticker>
      </View>
      {onTouch && (
        <Touchable aria-label={t('spoken.more_information')} hitSlop={12} onPress={explain}>
          {rightIcon}
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    paddingHorizontal: theme.space.med,
    paddingVertical: theme.space.xs,
  },
  text: { flex: 1 },
});
