import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { openWifiSettings } from '@/services/location';
import { I18nText } from '@/ui/I18nText';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

export function WiFiBanner() {
  const { t } = useTranslation();
  return (
    <View style={styles.banner}>
      <I18nText
        i18n="presence_verification.geolocation.use_wifi_improve_accuracy"
        fontSize="medium"
        style={styles.text}
      />
      <Touchable
        accessibilityLabel="Open wifi settings"
        aria-valuetext={t('presence_verification.geolocation.turn_on_wifi')}
        onPress={() => void openWifiSettings()}
        style={styles.link}
      >
        <ThemedText color={theme.brand[4]} fontWeight="bold">
          {t('presence_verification.geolocation.turn_on_wifi')}
        </ThemedText>
      </Touchable>
    </View>
  );
}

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
  link: { maxWidth: '50%', minHeight: theme.touchTarget, justifyContent: 'center' },
});
