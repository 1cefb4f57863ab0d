/*
 * Chooses between a loading sign and an `Avatar` for a person. It adds no fallback of its own:
 * without a photo, `Avatar` draws the default person.
 */
import { StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import type { KitProps } from '@/ui/kitProps';
import { theme } from '@/ui/theme';
import { Avatar } from './Avatar';

export interface PersonPictureProps extends KitProps {
  person?: { image_url?: string | null };
  size?: number;
  /** Shown instead of the person's photo. */
  iconSource?: ImageSourcePropType;
  isLoading?: boolean;
}

export function PersonPicture({
  person,
  size = theme.imageSizes.med,
  iconSource,
  isLoading = false,
  ...rest
}: PersonPictureProps) {
  // The sign is centred in a box of the picture's size, so nothing around it moves when the
  // picture comes.
  if (isLoading) {
    return (
      <View testID={rest.testID} style={[styles.loading, { width: size, height: size }, rest.style]}>
        <LoadingIndicator accessibilityLabel={rest.accessibilityLabel} />
      </View>
    );
  }
  // `Avatar` prefers `source`, which is how `iconSource` replaces the photo. A null `image_url`
  // becomes undefined to fit its `uri`.
  return <Avatar {...rest} source={iconSource} uri={person?.image_url ?? undefined} size={size} />;
}

const styles = StyleSheet.create({ loading: { alignItems: 'center', justifyContent: 'center' } });
