import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PersonPicture } from '@/ui/PersonPicture';
import { SvgIcon } from '@/ui/SvgIcon';
import { theme } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  name: string;
  /** Under the name. */
  additionalInfo?: ReactNode;
}

interface PersonProps extends Props {
  imageUrl?: string | null;
  pictureSize?: number;
}

const Row = ({ picture, name, additionalInfo }: Props & { picture: ReactNode }) => (
  <View style={styles.row}>
    {picture}
    <View style={styles.texts}>
      <ThemedText fontWeight="bold" color={theme.neutral[5]}>
        {name}
      </ThemedText>
      {additionalInfo}
    </View>
  </View>
);

/** A person, as pickers and headings name them. */
export const BaseContent = ({ imageUrl, pictureSize, ...texts }: PersonProps) => (
  <Row
    picture={
      <PersonPicture
        testID={imageUrl ? 'user-avatar' : 'default-user-avatar'}
        person={{ image_url: imageUrl }}
        size={pictureSize}
      />
    }
    {...texts}
  />
);

export const ShiftBaseContent = (texts: Props) => (
  <Row picture={<SvgIcon name="Shift" size="xl" iconColour="darkPurple" />} {...texts} />
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  texts: { flex: 1 },
});
