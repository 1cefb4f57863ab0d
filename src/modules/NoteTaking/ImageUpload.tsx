/*
 * Shows a button for adding a photo and, below it, a removable card for each photo. It keeps no
 * list of its own: presses go to the caller's callbacks, and the cards follow the `images` passed
 * in.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { FormPhoto } from '@/domain/media';
import { RemovableObservationCard } from '@/modules/ObservationRecords/RemovableObservationCard';
import { OutlinedButton } from '@/ui/buttons/OutlinedButton';
import { iconPaths } from '@/ui/drawings/iconPaths';
import { theme } from '@/ui/theme';

interface Props {
  images: readonly FormPhoto[];
  onAddImage(): void;
  onDeleteImage(photo: FormPhoto): void;
  /** The note has been handed in: its photos stay as they are. */
  disabled: boolean;
}

export function ImageUpload({ images, onAddImage, onDeleteImage, disabled }: Props) {
  const { t } = useTranslation();
  // Every card has this title; `name` adds the position counted from one, so the second photo's
  // name ends in 2.
  const photoAdded = t('wellbeing_report.image_upload.photo_added');
  return (
    <>
      <OutlinedButton
        testID="button-add-picture"
        accessibilityLabel={t('spoken.add_photo')}
        icon={iconPaths.Camera}
        disabled={disabled}
        onPress={onAddImage}
        style={styles.add}
      >
        {t('wellbeing_report.image_upload.add_photo')}
      </OutlinedButton>
      {images.map((photo, index) => (
        <RemovableObservationCard
          key={photo.uri + index}
          thumbnails={[photo.uri]}
          title={photoAdded}
          name={`${photoAdded} ${index + 1}`}
          onPressCross={() => {
            // The card is not told about `disabled`, so the check stands here and a press on its
            // cross then does nothing.
            if (!disabled) onDeleteImage(photo);
          }}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({ add: { margin: theme.space.med } });
