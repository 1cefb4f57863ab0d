import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { callNumber } from '@/services/phone/openUrl';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme, type FontSizeName } from '@/ui/theme';
import { LinkButton } from './LinkButton';
import { outwardLink } from './outwardLink';
import { usePhoneNumbers } from './usePhoneNumbers';

interface PhoneNumberTextProps {
  number?: string | null;
  fontSize?: FontSizeName;
  /** The country in which it is dialled, for a number that does not name its own. */
  region?: string | null;
}

/** A tap calls the number, when it is one. */
export function PhoneNumberText({ number, fontSize, region }: PhoneNumberTextProps) {
  const label = useTranslation().t('spoken.phone_number');
  const text = number || '-';
  const phoneNumbers = usePhoneNumbers();
  if (!phoneNumbers?.parsePhoneNumber(text, region ?? undefined).isValid) {
    return (
      <ThemedText
        aria-label={`${label}, ${text}`}
        fontSize={fontSize}
        // A link's room, so that nothing moves when it becomes one.
        style={!phoneNumbers && styles.undecided}
      >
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
      clickHandler={() => void callNumber(text, region ?? undefined)}
      style={outwardLink}
    />
  );
}

const styles = StyleSheet.create({ undecided: { marginVertical: theme.space.xxs } });
