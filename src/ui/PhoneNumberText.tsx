import { StyleSheet } from 'react-native';
import { callNumber } from '@/services/openUrl';
import { LinkButton } from './LinkButton';
import { theme, type FontSizeName } from './theme';
import { ThemedText } from './ThemedText';
import { usePhoneNumbers } from './usePhoneNumbers';

interface PhoneNumberTextProps {
  number?: string | null;
  fontSize?: FontSizeName;
}

const label = 'Phone number';

/** A tap calls the number, when it is one. */
export function PhoneNumberText({ number, fontSize }: PhoneNumberTextProps) {
  const text = number || '-';
  if (!usePhoneNumbers()?.parsePhoneNumber(text).isValid) {
    return (
      <ThemedText aria-label={label} aria-valuetext={text} fontSize={fontSize}>
        {text}
      </ThemedText>
    );
  }
  return (
    <LinkButton
      icon="Phone"
      text={text}
      fontSize={fontSize}
      accessibilityLabel={label}
      aria-valuetext={text}
      clickHandler={() => void callNumber(text)}
      style={styles.link}
    />
  );
}

const reach = (theme.touchTarget - theme.lineHeights.p) / 2;

// Takes little more room than its line.
const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', marginVertical: theme.space.xxs - reach },
});
