import { useImperativeHandle, useRef, type Ref } from 'react';
import { Platform, StyleSheet, type TextInput, type TextInputProps } from 'react-native';
import { writeNumber } from '@/i18n/language/writeNumber';
import { theme } from '@/ui/theme';
import { useChange } from '@/ui/timing/useChange';
import { keyboards, type KeyboardType } from './keyboards';
import { NamedTextInput } from './NamedTextInput';
import { select, selectTextOnFocus, tapEvent } from './select';

export interface LargeNumberFieldProps extends Omit<
  TextInputProps,
  'keyboardType' | 'value' | 'onChangeText' | 'onFocus' | 'onPress'
> {
  value: string;
  onChangeText(text: string): void;
  keyboardType: Extract<KeyboardType, 'number' | 'decimal'>;
  ref?: Ref<TextInput>;
}

/** An iPhone draws the caret in it, and what is selected much paler; Android takes it as it is. */
const selectionColor = Platform.OS === 'android' ? theme.colors.lightestTeal : theme.colors.teal;

/** Longer ones are slips, and more than the phone's own code can hold. */
const longestNumber = 8;

/**
 * A number that is read at arm's length while it is typed. It has no box: the page is all about it. What is typed takes the
 * place of the number that stood there.
 */
export function LargeNumberField({
  value,
  onChangeText,
  keyboardType,
  placeholder,
  style,
  ref,
  ...rest
}: LargeNumberFieldProps) {
  const field = useRef<TextInput>(null);
  useImperativeHandle(ref, () => field.current!);
  const typed = useRef<string>(undefined);
  const selectAll = () => {
    if (value) select(field, 0, value.length);
  };
  // A button may change the number while the keyboard is open.
  useChange(value, () => {
    if (value !== typed.current && field.current?.isFocused()) selectAll();
  });
  return (
    <NamedTextInput
      returnKeyType="done"
      maxLength={longestNumber}
      placeholderTextColor={theme.colors.gray}
      selectionColor={selectionColor}
      cursorColor={theme.colors.teal}
      maxFontSizeMultiplier={1}
      {...rest}
      {...{ [tapEvent]: selectAll }}
      selectTextOnFocus={selectTextOnFocus}
      ref={field}
      value={value}
      onChangeText={(text) => {
        typed.current = text;
        onChangeText(text);
      }}
      onFocus={selectAll}
      placeholder={placeholder && writeNumber(placeholder)}
      keyboardType={keyboards[keyboardType]}
      style={[styles.field, !value && styles.empty, style]}
    />
  );
}

const styles = StyleSheet.create({
  field: {
    minWidth: 0,
    padding: 0,
    color: theme.neutral[5],
    fontFamily: theme.fonts.fontCircularStdBold,
    fontSize: theme.fontSizes.h1,
    textAlign: 'center',
    // The caret shows where one types.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  // A dash for each digit, not one broken line.
  empty: { letterSpacing: 5 },
});
