import { setStringAsync } from 'expo-clipboard';
import { useTranslation } from 'react-i18next';
import { openMap, type Place } from '@/services/phone/openMap';
import { ThemedText } from '@/ui/text/ThemedText';
import { LinkButton } from './LinkButton';
import { outwardLink } from './outwardLink';

/** A postcode is read in one piece. */
const onOneLine = (address: string) => address.replace(/([A-Z]\d[A-Z\d]?) (\d[A-Z]{2})\b/g, '$1\u00a0$2');

/** A tap shows the place on a map, a long press copies the address. */
export function AddressText({ address, coordinates }: Place) {
  const label = useTranslation().t('spoken.address');
  const text = address || '-';
  const copy = () => void setStringAsync(text).catch(() => undefined);
  if (!address && !coordinates) {
    return (
      <ThemedText aria-label={`${label}, ${text}`} onLongPress={copy}>
        {text}
      </ThemedText>
    );
  }
  return (
    <LinkButton
      icon="Pin"
      text={onOneLine(text)}
      accessibilityLabel={label}
      clickHandler={() => openMap({ address, coordinates })}
      onLongPress={copy}
      style={outwardLink}
    />
  );
}
