/*
 * Puts a picture beside a name, with optional details under it. Row does the layout for both
 * exports, which differ only in the picture they hand it: a person's photo or the shift icon.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgIcon } from '@/ui/drawings/SvgIcon';
import { PersonPicture } from '@/ui/lists/PersonPicture';
import { useTitleSize } from '@/ui/screen/useTitleSize';
import { PageTitle } from '@/ui/text/PageTitle';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

interface Props {
  name: string;
  /** The name says what the page is about. */
  isTitle?: boolean;
  /** Under the name. */
  additionalInfo?: ReactNode;
}

interface PersonProps extends Props {
  /**
   * Without a url the picture is still drawn, but under the testID 'default-user-avatar'.
   */
  imageUrl?: string | null;
  pictureSize?: number;
}

const Row = ({ picture, name, isTitle, additionalInfo }: Props & { picture: ReactNode }) => {
  // Called even when the name is no title, since hooks have to run in the same order on each
  // render.
  const titleSize = useTitleSize();
  const Name = isTitle ? PageTitle : ThemedText;
  return (
    <View style={styles.row}>
      {picture}
      <View style={styles.texts}>
        <Name fontSize={isTitle ? titleSize : 'p'} fontWeight="bold">
          {name}
        </Name>
        {additionalInfo}
      </View>
    </View>
  );
};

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

/**
 * Both flex values matter for long names: the texts get the width beside the picture and wrap
 * there.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  texts: { flex: 1 },
});
