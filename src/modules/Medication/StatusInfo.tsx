/*
 * Draws the outcome of a dose as an icon beside a bold label. The table of icons drives both: its
 * keys are the outcomes a caller may pass, and each entry names a drawing and the one colour that
 * drawing and label share.
 */
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/ui/drawings/iconPaths';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { I18nText } from '@/ui/text/I18nText';
import { theme, type Colour } from '@/ui/theme';

/** Each has a shape of its own: colours alone don't tell everybody. */
const icons = {
  taken: ['DoseTaken', 'green'],
  partiallyTaken: ['DosePartiallyTaken', 'charcoal'],
  notTaken: ['DoseNotTaken', 'darkestRed'],
  notObserved: ['DoseNotObserved', 'darkGray'],
  warning: ['AlertIcon', 'red'],
} as const satisfies Record<string, [IconName, Colour]>;
/**
 * Derived from the table, so an outcome is added there alone.
 */
export type OutcomeIcon = keyof typeof icons;

/** What became of a dose. */
export function StatusInfo({ icon, label }: { icon: OutcomeIcon; label: string }) {
  const [name, colour] = icons[icon];
  return (
    <View style={styles.row}>
      <SvgIcon name={name} iconColour={colour} />
      <I18nText fontWeight="bold" color={colour} style={styles.label}>
        {label}
      </I18nText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.space.xxs, flexShrink: 1 },
  label: { flexShrink: 1 },
});
