/*
 * Suggests turning on Wi-Fi for a more accurate position, with a link that opens the phone's Wi-Fi
 * settings.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { openWifiSettings } from '@/services/phone/location';
import { useIsLow } from '@/ui/screen/useStickyHead';
import { I18nText } from '@/ui/text/I18nText';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';

/** In a low window only its link: the map needs the room. */
export function WiFiBanner() {
  const { t } = useTranslation();
  // Decides three things together: whether the text is shown, whether the link is held to half the
  // width, and whether the banner shrinks around it.
  const isLow = useIsLow();
  return (
    <View style={[styles.banner, isLow && styles.low]}>
      {isLow ? null : (
        <I18nText
          i18n="presence_verification.geolocation.use_wifi_improve_accuracy"
          fontSize="medium"
          style={styles.text}
        />
      )}
      <Touchable
        accessibilityLabel={t('spoken.wifi_settings')}
        aria-valuetext={t('presence_verification.geolocation.turn_on_wifi')}
        onPress={() => void openWifiSettings()}
        style={[styles.link, !isLow && styles.besideText]}
      >
        <ThemedText color={theme.brand[4]} fontWeight="bold">
          {t('presence_verification.geolocation.turn_on_wifi')}
        </ThemedText>
      </Touchable>
    </View>
  );
}

/**
 * `besideText` keeps a long translation of the link from crowding out the text. `low` drops the
 * vertical padding, since the link's minimum height already gives the banner its size, and
 * 'flex-start' stops it from stretching across the map.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.med,
    paddingHorizontal: 14,
    paddingVertical: theme.space.xxs,
    backgroundColor: theme.brand[0],
    borderRadius: theme.radii.card,
    boxShadow: theme.shadowFloating,
  },
  text: { flex: 1 },
  link: { minHeight: theme.touchTarget, justifyContent: 'center' },
  besideText: { maxWidth: '50%' },
  low: { alignSelf: 'flex-start', paddingVertical: 0 },
});
