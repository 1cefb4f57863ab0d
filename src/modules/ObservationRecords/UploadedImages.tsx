/*
 * Shows the photos of a record as one pressable row, with a small pile and their number, and opens
 * the gallery on a press. The pile shows two at most, while the text and the gallery cover all of
 * them. The pile asks `optimizeImageURL` for size 48; the gallery passes no size.
 */
import { useContext } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '@/navigation/navigationService';
import { MainStackScreen } from '@/navigation/routes';
import { files } from '@/services/disk/files';
import { CareRecipientIdContext } from '@/services/vendors/useScreenView';
import type { KitProps } from '@/ui/kitProps';
import { optimizeImageURL } from '@/ui/lists/optimizeImageURL';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';
import { Touchable } from '@/ui/touch/Touchable';
import { ThumbnailStack } from './ThumbnailStack';

interface Props extends Pick<KitProps, 'style'> {
  /** Their addresses. */
  uris: readonly string[];
}

/** The photos of a record, which open large. */
export function UploadedImages({ uris, style }: Props) {
  const { t } = useTranslation();
  // Turns null into undefined, so the gallery gets either an id or nothing.
  const careRecipientId = useContext(CareRecipientIdContext) ?? undefined;
  // The addresses are worked out at the press. `addressToday` comes last here; for the pile
  // `ThumbnailStack` applies it, so the row hands over addresses that are only optimised.
  const open = () =>
    NavigationService.navigate(MainStackScreen.GALLERY, {
      careRecipientId,
      images: uris.map((uri) => ({ source: { uri: files.addressToday(optimizeImageURL(uri)) } })),
    });
  // `count` lets i18next choose between singular and plural. The text is both shown and given to
  // screen readers as the value.
  const text = t('event_details_care_log.media_item.photo_added', { count: uris.length });
  return (
    <Touchable
      accessibilityLabel={t('spoken.view_image')}
      aria-valuetext={text}
      onPress={open}
      style={[styles.row, style]}
    >
      <ThumbnailStack uris={uris.map((uri) => optimizeImageURL(uri, 48))} size={theme.imageSizes.med} />
      <View style={styles.text}>
        <ThemedText color="darkPurple">{text}</ThemedText>
      </View>
    </Touchable>
  );
}

/**
 * The minimum height keeps the row large enough to press.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: theme.touchTarget,
    marginTop: theme.space.xs,
    flexDirection: 'row',
    alignItems: 'center',
    gap: theme.space.sm,
  },
  text: { flexShrink: 1 },
});
