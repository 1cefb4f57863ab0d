/*
 * Shows one picture, or two as a pile with the second laid over the first. Each address goes
 * through `files.addressToday` at render, while the test ids keep the address as given.
 */
import { StyleSheet, View } from 'react-native';
import { files } from '@/services/disk/files';
import { PlaceholderImage } from '@/ui/drawings/PlaceholderImage';
import { theme } from '@/ui/theme';

interface Props {
  /** Addresses of pictures; those after the second only count. */
  uris: readonly string[];
  size?: number;
}

/**
 * Used for the offset and for the margin of the pile: the second picture is positioned absolutely
 * and takes no room, so the margin makes up for its overhang.
 */
const shift = theme.space.xxs;

export function ThumbnailStack({ uris, size = theme.imageSizes.icon }: Props) {
  // An empty first address hides the pile even if a second one follows.
  if (!uris[0]) return null;
  const picture = { width: size, height: size };
  return (
    <View testID="thumbnail-image-container" style={uris[1] ? styles.pile : undefined}>
      {uris.slice(0, 2).map((uri, index) => (
        <PlaceholderImage
          key={index}
          testID={`thumbnail-image-${uri}`}
          source={{ uri: files.addressToday(uri) }}
          style={[styles.picture, picture, index > 0 && styles.above]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  pile: { marginRight: shift },
  picture: { borderRadius: theme.radii.rounded },
  above: {
    position: 'absolute',
    top: shift,
    left: shift,
    borderColor: theme.colors.white,
    borderWidth: theme.borderWidths.double,
  },
});
