/*
 * Draws a person as a pressable row and, for clients, can lay a download button over its end. Row
 * and button are siblings in one view: the row keeps an empty space of the button's width, and the
 * button is placed on top. The client's row is memoised, which helps only while the caller passes
 * the same onSelect each time.
 */
import { useTranslation } from 'react-i18next';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCallName, getFullname, type Named } from '@/domain/personNames';
import { PressableListItem } from '@/ui/lists/PressableListItem';
import { theme } from '@/ui/theme';
import { DownloadCarePlanButtonForCareRecipient } from './DownloadCarePlanButtonForCareRecipient';

interface Person extends Named {
  id: string;
  image_url?: string | null;
}

/**
 * Generic, so that onSelect gets back the caller's own type of person, with all its fields.
 */
interface Props<Shown extends Person> {
  person: Shown;
  onSelect(person: Shown): void;
  accessibilityLabel?: string;
  /** Keeps the chevron's place free. */
  right?: ReactNode;
}

export const PersonRow = <Shown extends Person>({ person, onSelect, ...rest }: Props<Shown>) => (
  <PressableListItem
    pictureUrl={person.image_url || 'NO_IMAGE'}
    label={getFullname(person)}
    onPress={() => onSelect(person)}
    {...rest}
  />
);

interface WrapperProps {
  careRecipient: Person;
  onSelect(careRecipient: Person): void;
  /** Not every client's tasks are on the phone. */
  isDownloadLimited: boolean;
}

/** A client; the button lies over the row's end, since no button may hold another. */
export const CareRecipientWrapper = memo(function CareRecipientWrapper({
  careRecipient,
  onSelect,
  isDownloadLimited,
}: WrapperProps) {
  const { t } = useTranslation();
  // The button comes after the row, so it lies on top and takes the press itself.
  return (
    <View>
      <PersonRow
        person={careRecipient}
        onSelect={onSelect}
        accessibilityLabel={t('spoken.select_client')}
        right={isDownloadLimited ? <View style={styles.room} /> : undefined}
      />
      {isDownloadLimited ? (
        <View style={styles.button}>
          <DownloadCarePlanButtonForCareRecipient
            careRecipientId={careRecipient.id}
            careRecipientName={getCallName(careRecipient)}
          />
        </View>
      ) : null}
    </View>
  );
});

/**
 * The room is as wide as a touch target, so label and button do not overlap.
 */
const styles = StyleSheet.create({
  room: { width: theme.touchTarget },
  button: {
    position: 'absolute',
    top: 0,
    right: theme.space.med + theme.space.xs,
    // The distance between two rows.
    bottom: theme.space.xs,
    justifyContent: 'center',
  },
});
