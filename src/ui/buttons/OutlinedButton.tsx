/*
 * Draws a bordered button whose text stays centred with or without an icon. The icon comes as a
 * path for `LineDrawing`, not as a name, and an empty box of the same size balances it on the
 * other side of the text. `Touchable` takes the press and whatever props are not handled here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LineDrawing } from '@/ui/drawings/LineDrawing';
import type { KitProps } from '@/ui/kitProps';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { besideLabel } from '@/ui/touch/besideLabel';
import { Touchable } from '@/ui/touch/Touchable';

export interface OutlinedButtonProps extends KitProps {
  onPress(): void;
  /** Of `iconPaths` or the like. */
  icon?: string;
  children: ReactNode;
  /**
   * Also turns the white ground grey and drops the shadow; the caller's `style` is applied later
   * still and can override both.
   */
  disabled?: boolean;
}

/** An extra way, beside what the page is for. */
export function OutlinedButton({
  onPress,
  icon,
  children,
  disabled = false,
  style,
  ...rest
}: OutlinedButtonProps) {
  // `disabled` and `onPress` follow the spread, so nothing in `rest` can replace them. An empty
  // `icon` string counts as none, and then the balancing box is left out too.
  return (
    <Touchable
      aria-valuetext={besideLabel(rest.accessibilityLabel, children)}
      {...rest}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, disabled && styles.disabled, style]}
    >
      {icon ? <LineDrawing path={icon} size={theme.imageSizes.icon} colour={theme.colors.darkGray} /> : null}
      <ThemedText fontWeight="bold" color="darkGray" textAlign="center" style={styles.text}>
        {children}
      </ThemedText>
      {icon ? <View style={styles.icon} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: theme.controlHeight,
    paddingHorizontal: theme.space.med,
    paddingVertical: theme.space.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.lightGray,
    borderWidth: theme.borderWidths.double,
    borderRadius: theme.radii.card,
    boxShadow: theme.shadow,
  },
  disabled: { backgroundColor: theme.colors.lightGray, boxShadow: 'none' },
  // Once more at the end, empty, so that the text stands in the middle.
  icon: { width: theme.imageSizes.icon, height: theme.imageSizes.icon },
  text: { flex: 1 },
});
