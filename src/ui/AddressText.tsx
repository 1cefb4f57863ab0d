/*
 * Shows a place's address as a link that opens the map, or as plain text when there is nothing to
 * open.
 */
import { setStringAsync } from 'expo-clipboard';
import { openMap, type Place } from '@/services/openMap';
import { LinkButton } from './LinkButton';
import { outwardLink } from './outwardLink';
import { ThemedText } from './ThemedText';

const label = 'Address text';

/** A tap shows the place on a map, a long press copies the address. */
export function AddressText({ address, coordinates }: Place) {
  const text = address || '-';
  const copy = () => void setStringAsync(text).catch(() => undefined);
  // Coordinates alone are enough for the link, which then shows a dash; an empty address counts as
  // none.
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
      text={text}
      accessibilityLabel={label}
      clickHandler={() => openMap({ address, coordinates })}
      onLongPress={copy}
      style={outwardLink}
    />
  );
}
