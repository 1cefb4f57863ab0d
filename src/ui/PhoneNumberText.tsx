import { StyleSheet } from 'react-native';
import { callNumber } from '@/services/openUrl';
import { theme, type FontSizeName } from './theme';
import { ThemedText } from './ThemedText';
import { usePhoneNumbers } from './usePhoneNumbers';

interface PhoneNumberTextProps {
  number?: string | null;
  fontSize?: FontSizeName;
}

/** A tap calls the number, when it is one. */
export function PhoneNumberText({ number, fontSize }: PhoneNumberTextProps) {
  const text = number || '-';
  const canBeCalled = !!usePhoneNumbers()?.parsePhoneNumber(text).isValid;
  return (
    <ThemedText
      aria-label="Phone number"
      aria-valuetext={text}
      fontSize={fontSize}
      color={canBeCalled ? theme.brand[4] : 'charcoal'}
      onPress={canBeCalled ? () => void callNumber(text) : undefined}
      style={canBeCalled && styles.target}
    >
      {text}
    </ThemedText>
  );
}

const reach = (theme.touchTarget - theme.lineHeights.p) / 2;

// Takes little more room than its line.
const styles = StyleSheet.create({
  target: { paddingVertical: reach, marginVertical: theme.space.xxs - reach },
});
