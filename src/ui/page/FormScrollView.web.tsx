import { useEffect } from 'react';
import { ScrollView, type ViewStyle } from 'react-native';
import type { FormScrollViewProps } from './FormScrollView';
import { formScrollStyles } from './formScrollStyles';
import { underButton } from './underButton';

/** What the browser scrolls into sight stays clear of the floating button. */
const clearOfButton = { scrollPaddingBottom: underButton.paddingBottom } as ViewStyle;

/** The browser keeps the focused field in sight, but for the moment when the keyboard takes the lower half of the window. */
const showFocusedField = () => document.activeElement?.scrollIntoView({ block: 'nearest' });

export function FormScrollView({
  hasHeader = false,
  style,
  contentContainerStyle,
  ...rest
}: FormScrollViewProps) {
  useEffect(() => {
    window.addEventListener('resize', showFocusedField);
    return () => window.removeEventListener('resize', showFocusedField);
  }, []);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...rest}
      style={[hasHeader && clearOfButton, style]}
      contentContainerStyle={[formScrollStyles.content, hasHeader && underButton, contentContainerStyle]}
    />
  );
}
