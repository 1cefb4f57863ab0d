import { StyleSheet, TextInput, type TextInputProps } from 'react-native';
import type { Ref } from 'react';
import { writeNumber } from '@/i18n/language/writeNumber';
import { theme } from '@/ui/theme';
import { keyboards, type KeyboardType } from './keyboards';

export interface LargeNumberFieldProps extends Omit<TextInputProps, 'keyboardType'> {
  keyboardType: Extract<KeyboardType, 'number' | 'decimal'>;
  ref?: Ref<TextInput>;
}

/** Longer ones are slips, and more than the phone's own code can hold. */
const longestNumber = 8;

/** A number that is read at arm's length while it is typed. It has no box: the page is all about it. */
export const LargeNumberField = ({ keyboardType, placeholder, style, ...rest }: LargeNumberFieldProps) => (
  <TextInput
    returnKeyType="done"
    // A new number takes the place of the old one; who only corrects it taps again.
    selectTextOnFocus
    maxLength={longestNumber}
    placeholderTextColor={theme.colors.gray}
    selectionColor={theme.colors.teal}
    maxFontSizeMultiplier={1}
    {...rest}
    placeholder={placeholder && writeNumber(placeholder)}
    keyboardType={keyboards[keyboardType]}
    style={[styles.field, style]}
  />
);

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
