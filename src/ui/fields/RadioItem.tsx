/*
 * Draws a radio row with a title and, where there is one, a subtitle below it. The group around it
 * decides whether it is checked, which here only affects the look of the row; the value and the
 * press are passed on to `BaseRadioItem`.
 */
import { StyleSheet, View } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { BaseRadioItem } from './BaseRadioItem';
import { optionRow } from './optionRow';
import { useRadio } from './RadioGroup';

export interface RadioItemProps extends KitProps {
  value: string;
  title: string;
  subtitle?: string;
  /** Instead of the group's `onValueChange`. */
  onPress?(value: string): void;
}

/**
 * `rest` is spread after the title, so a caller's `accessibilityLabel` replaces it as the spoken
 * name, while `value`, `onPress` and `style` are set afterwards.
 */
export function RadioItem({ value, title, subtitle, onPress, style, ...rest }: RadioItemProps) {
  const { checked } = useRadio(value);
  return (
    <BaseRadioItem
      accessibilityLabel={title}
      aria-valuetext={subtitle}
      {...rest}
      value={value}
      onPress={onPress && (() => onPress(value))}
      style={[optionRow.row, checked && optionRow.checked, style]}
    >
      <View style={styles.texts}>
        <ThemedText fontSize="h5">{title}</ThemedText>
        {subtitle ? <ThemedText color="darkGray">{subtitle}</ThemedText> : null}
      </View>
    </BaseRadioItem>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: theme.space.xxxs },
});
