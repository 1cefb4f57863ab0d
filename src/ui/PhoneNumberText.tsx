import { callNumber } from '@/services/openUrl';
import { LinkButton } from './LinkButton';
import { outwardLink } from './outwardLink';
import type { FontSizeName } from './theme';
import { ThemedText } from './ThemedText';
import { usePhoneNumbers } from './usePhoneNumbers';

interface PhoneNumberTextProps {
  number?: string | null;
  fontSize?: FontSizeName;
  /** The country in which it is dialled, for a number that does not name its own. */
  region?: string | null;
}

const label = 'Phone number';

/** A tap calls the number, when it is one. */
export function PhoneNumberText({ number, fontSize, region }: PhoneNumberTextProps) {
  const text = number || '-';
  if (!usePhoneNumbers()?.parsePhoneNumber(text, region ?? undefined).isValid) {
    return (
      <ThemedText aria-label={`${label}, ${text}`} fontSize={fontSize}>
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
      clickHandler={() => void callNumber(text)}
      style={outwardLink}
    />
  );
}
