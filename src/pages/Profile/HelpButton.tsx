/*
 * Draws a full-width row with a bold text and an icon at its end, the whole of which can be
 * pressed.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { TranslationKey } from '@/i18n/i18n';
import type { IconName } from '@/ui/drawings/iconPaths';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { besideLabel } from '@/ui/touch/besideLabel';
import { Touchable } from '@/ui/touch/Touchable';

interface Props {
  /**
   * A translation key, not a finished text: it is translated here.
   */
  text: TranslationKey;
  /** At its end. */
  icon?: IconName;
  onPress(): void;
  /**
   * Replaces the visible text for screen readers. The visible one then goes through `besideLabel`
   * into the value text, so that it need not be lost to them; leave this out where the text says
   * enough.
   */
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

/**
 * The text takes all the free width, which keeps the icon at the far end and lets a long
 * translation wrap before it.
 */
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
