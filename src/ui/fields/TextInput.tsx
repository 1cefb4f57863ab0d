import { useState } from 'react';
import { StyleSheet, type TextInputProps as PlatformProps } from 'react-native';
import { theme } from '@/ui/theme';
import { keyboards, type KeyboardType } from './keyboards';
import { NamedTextInput } from './NamedTextInput';
import { useAutoFocus } from './useAutoFocus';

export interface TextInputProps extends Omit<PlatformProps, 'keyboardType'> {
  keyboardType?: KeyboardType;
}

export function TextInput({ keyboardType = 'default', onFocus, onBlur, style, ...rest }: TextInputProps) {
  const [focused, setFocused] = useState(false);
  const field = useAutoFocus(rest.autoFocus);
  return (
    <NamedTextInput
      // A placeholder goes with the first letter; the field keeps its name.
      accessibilityLabel={rest['aria-label'] ?? rest.placeholder}
      placeholderTextColor={theme.colors.darkGray}
      maxFontSizeMultiplier={rest.multiline ? undefined : theme.maxFontScale}
      {...rest}
      ref={field}
      keyboardType={keyboards[keyboardType]}
      onFocus={(event) => {
        setFocused(true);
        onFocus?.(event);
      }}
      onBlur={(event) => {
        setFocused(false);
        onBlur?.(event);
      }}
      style={[styles.input, rest.multiline && styles.lines, style, focused && styles.focused]}
    />
  );
}

const styles = StyleSheet.create({
  input: {
    minHeight: theme.controlHeight,
    // In a row it makes room for what stands beside it.
    minWidth: 0,
    paddingHorizontal: 14,
    paddingVertical: 13,
    textAlignVertical: 'top',
    backgroundColor: theme.colors.white,
    borderColor: theme.colors.gray,
    borderWidth: theme.borderWidths.default,
    borderRadius: theme.radii.card,
    color: theme.colors.charcoal,
    fontFamily: theme.fonts.fontCircularStdBook,
    fontSize: theme.fontSizes.p,
  },
  lines: { lineHeight: theme.lineHeights.p },
  // The border takes its room from the padding, so that the text stands still. The browser has a ring of its own.
  focused: {
    paddingHorizontal: 13,
    paddingVertical: 12,
    borderColor: theme.colors.teal,
    borderWidth: theme.borderWidths.double,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});
