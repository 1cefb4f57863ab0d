import { useImperativeHandle, useRef, type Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import { writeNumber } from '@/i18n/language/writeNumber';
import { theme } from '@/ui/theme';
import { useChange } from '@/ui/timing/useChange';
import { keyboards, type KeyboardType } from './keyboards';
import { selectAll, selectTextOnFocus, tapEvent } from './selectAll';

export interface LargeNumberFieldProps extends Omit<
  TextInputProps,
  'keyboardType' | 'value' | 'onChangeText' | 'onFocus' | 'onPress'
> {
  value: string;
  onChangeText(text: string): void;
  keyboardType: Extract<KeyboardType, 'number' | 'decimal'>;
  ref?: Ref<TextInput>;
}

/** Longer ones are slips, and more than the phone's own code can hold. */
const longestNumber = 8;

/**
 * A number that is read at arm's length while it is typed. It has no box: the page is all about it. What is typed takes the
 * place of the number that stood there; a tap puts the caret only into what is being typed.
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
  const select = () => {
    if (value && value !== typed.current && field.current?.isFocused())
      selectAll(field.current, value.length);
  };
  // A button has changed the number while the keyboard was open.
  useChange(value, select);
  return (
    <TextInput
      returnKeyType="done"
      maxLength={longestNumber}
      placeholderTextColor={theme.colors.gray}
      selectionColor={theme.colors.teal}
      maxFontSizeMultiplier={1}
      {...rest}
      {...{ [tapEvent]: select }}
      selectTextOnFocus={selectTextOnFocus}
      ref={field}
      value={value}
      onChangeText={(text) => {
        typed.current = text;
        onChangeText(text);
      }}
      onFocus={() => {
        typed.current = undefined;
        select();
      }}
      placeholder={placeholder && writeNumber(placeholder)}
      keyboardType={keyboards[keyboardType]}
      style={[styles.field, style]}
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
});
