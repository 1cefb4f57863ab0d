/*
 * Shows a picture in a round frame and falls back to `DefaultPerson`. A given `source` wins over
 * `uri`; only a `uri` goes through `optimizeImageURL`.
 */
import { useState } from 'react';
import { Image, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import type { KitProps } from '@/ui/kitProps';
import { theme } from '@/ui/theme';
import { DefaultPerson } from './DefaultPerson';
import { optimizeImageURL } from './optimizeImageURL';

export interface AvatarProps extends KitProps {
  source?: ImageSourcePropType;
  uri?: string;
  size?: number;
}

/** A round picture; the default person without one, or when it does not load. */
export function Avatar({
  source,
  uri,
  size = theme.imageSizes.med,
  accessibilityLabel,
  testID,
  style,
}: AvatarProps) {
  // Holds the address that failed, not a flag. When the `uri` changes, the two no longer match and
  // the new picture is tried without any reset.
  const [failed, setFailed] = useState<string>();
  const address = source ? undefined : uri;
  // Asks for twice the drawn size, to stay sharp on dense screens: a `size` of 48 requests 96. A
  // missing `uri` leaves this undefined, which draws the default person.
  const picture = source ?? (address ? { uri: optimizeImageURL(address, size * 2) } : undefined);
  return (
    <View
      testID={testID}
      role={accessibilityLabel ? 'img' : undefined}
      aria-label={accessibilityLabel}
      aria-hidden={!accessibilityLabel}
      style={[styles.frame, { width: size, height: size, borderRadius: size / 2 }, style]}
    >
      {picture === undefined || (address && failed === address) ? (
        <DefaultPerson size={size} />
      ) : (
        <Image source={picture} onError={() => setFailed(address)} style={{ width: size, height: size }} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: theme.colors.lightPurple },
});
