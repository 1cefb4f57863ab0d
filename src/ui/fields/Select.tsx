/*
 * Shows the current choice in a closed field, and opens a popup with a radio group to change it.
 * Only whether the popup is open is kept here; the chosen value is the parent's. A tap on a row
 * closes the popup and reports the value, while dismissing the popup reports nothing.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import type { KitProps } from '@/ui/kitProps';
import { Popup } from '@/ui/popups/Popup';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { BaseRadioItem } from './BaseRadioItem';
import { RadioGroup } from './RadioGroup';

export interface SelectItem {
  label: string;
  value: string;
}

export interface SelectProps extends KitProps {
  items: SelectItem[];
  value?: string;
  onChange(value?: string): void;
  /** Shown while nothing is chosen, and as the first row, which chooses nothing. */
  placeholder?: string;
}

/**
 * Stands for "no choice" inside the radio group, whose rows need a string. No item may use it as
 * its own value: it would be reported as undefined, and share its key with the placeholder's row.
 */
const nothing = '';

export function Select({
  items,
  value,
  onChange,
  placeholder,
  accessibilityLabel,
  testID,
  style,
}: SelectProps) {
  const [open, setOpen] = useState(false);
  // A value that matches no item counts as no choice: the field shows the placeholder, and the
  // placeholder's row is the checked one.
  const chosen = items.find((item) => item.value === value);
  const shown = chosen?.label ?? placeholder;
  // Without a placeholder there is no row for nothing, so a choice once made can be changed here
  // but not taken back.
  const rows = placeholder === undefined ? items : [{ label: placeholder, value: nothing }, ...items];

  const choose = (next: string) => {
    setOpen(false);
    // Turns the inner mark back into undefined, so the parent never sees it. With the items "a"
    // and "b" and a placeholder, the three rows report undefined, "a" and "b".
    onChange(next === nothing ? undefined : next);
  };

  return (
    <>
      <Touchable
        testID={testID}
        role="combobox"
        // While it is open, the list covers it.
        aria-expanded={false}
        aria-label={accessibilityLabel}
        aria-valuetext={shown}
        onPress={() => setOpen(true)}
        style={[styles.field, style]}
      >
        <ThemedText
          regular
          color={chosen ? 'charcoal' : 'darkGray'}
          maxFontSizeMultiplier={theme.maxFontScale}
          numberOfLines={1}
          style={styles.text}
        >
          {shown}
        </ThemedText>
        <SvgIcon name="ChevronDown" />
      </Touchable>
      <Popup
        show={open}
        hideButtons
        dismissOnTouchOutside
        onDismiss={() => setOpen(false)}
        accessibilityLabel={accessibilityLabel ?? placeholder}
      >
        <RadioGroup
          value={chosen?.value ?? nothing}
          onValueChange={choose}
          accessibilityLabel={accessibilityLabel ?? placeholder}
        >
          {rows.map((item) => (
            <BaseRadioItem key={item.value} value={item.value} accessibilityLabel={item.label}>
              <ThemedText style={styles.text}>{item.label}</ThemedText>
            </BaseRadioItem>
          ))}
        </RadioGroup>
      </Popup>
    </>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: theme.controlHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.xs,
    paddingHorizontal: 14,
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.gray,
    borderWidth: theme.borderWidths.default,
    borderRadius: theme.radii.card,
  },
  text: { flex: 1 },
});
