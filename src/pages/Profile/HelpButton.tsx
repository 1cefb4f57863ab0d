import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/Touchable';

interface Props {
  /** The first stands at the left end, the last at the right. */
  children: ReactNode;
  onPress(): void;
  accessibilityLabel?: string;
  noBorder?: boolean;
}

export const HelpButton = ({ children, onPress, accessibilityLabel, noBorder = false }: Props) => (
  <Touchable
    aria-label={accessibilityLabel}
    onPress={onPress}
    style={[styles.row, !noBorder && styles.border]}
  >
    {children}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: theme.controlHeight,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.space.sm,
    paddingVertical: theme.space.xs,
  },
  border: { borderColor: theme.colors.lightGray, borderBottomWidth: theme.borderWidths.default },
});
