import { StyleSheet } from 'react-native';
import type { TranslationKey } from '@/i18n/i18n';
import { I18nText } from '@/ui/I18nText';
import type { IconName } from '@/ui/iconPaths';
import { SvgIcon } from '@/ui/SvgIcon';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';

interface Props {
  text: TranslationKey;
  /** At its end. */
  icon?: IconName;
  onPress(): void;
  accessibilityLabel?: string;
}

/** A way on from a section. */
export const HelpButton = ({ text, icon = 'ChevronRight', onPress, accessibilityLabel }: Props) => (
  <Touchable aria-label={accessibilityLabel} onPress={onPress} style={styles.row}>
    <I18nText i18n={text} fontWeight="bold" color="darkPurple" style={styles.text} />
    <SvgIcon name={icon} iconColour="darkPurple" />
  </Touchable>
);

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
