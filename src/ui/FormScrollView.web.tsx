/*
 * Gives forms on the web a plain scroll view with the shared form spacing, plus extra room when
 * there is a header.
 */
import { ScrollView } from 'react-native';
import type { FormScrollViewProps } from './FormScrollView';
import { formScrollStyles } from './formScrollStyles';
import { underButton } from './underButton';

export function FormScrollView({ hasHeader = false, contentContainerStyle, ...rest }: FormScrollViewProps) {
  // The caller's container style is laid last and wins.
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...rest}
      contentContainerStyle={[formScrollStyles.content, hasHeader && underButton, contentContainerStyle]}
    />
  );
}
