import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { TranslationKey } from '@/i18n/i18n';
import { besideLabel } from '@/ui/besideLabel';
import type { IconName } from '@/ui/iconPaths';
import { SvgIcon } from '@/ui/SvgIcon';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';
import { Touchable } from '@/ui/Touchable';

interface Props {
  text: TranslationKey;
  /** At its end. */
  icon?: IconName;
  onPress(): void;
  accessibilityLabel?: string;
}

/** A way on from a section. */
export function HelpButton({ text, icon = 'ChevronRight', onPress, accessibilityLabel }: Props) {
  const { t } = useTranslation();
  return (
    <Touchable
      aria-label={accessibilityLabel}
      aria-valuetext={besideLabel(accessibilityLabel, t(text))}
      onPress={onPress}
      style={styles.row}
    >
      <ThemedText fontWeight="bold" color="darkPurple" style={styles.text}>
        {t(text)}
      </ThemedText>
      <SvgIcon name={icon} iconColour="darkPurple" />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: theme.touchTarget,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.space.sm,
  },
  text: { flex: 1 },
});
