/*
 * Lays out a picture beside two lines of text: the header, or the formatted timestamp in its
 * place, and the subheader below. On a page the header becomes a `PageTitle` and the subheader
 * grows from `medium` to `p`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getDateTime } from '@/i18n/times/agencyTimes';
import { Heading } from '@/ui/text/Heading';
import { PageTitle } from '@/ui/text/PageTitle';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

interface Props {
  imageComponent: ReactNode;
  /**
   * An empty string counts as missing: the timestamp is then drawn as grey text and not as a
   * heading, even where `isPageTitle` is set.
   */
  header: string;
  subheader: string;
  /** Stands in for a missing header. */
  timestamp: string;
  /** Of a page, instead of a card. */
  isPageTitle?: boolean;
}

const Header = ({ isPageTitle, children }: { isPageTitle: boolean; children: string }) =>
  isPageTitle ? <PageTitle>{children}</PageTitle> : <Heading fontSize="h5">{children}</Heading>;

/** Who was visited, and by whom. */
export const LogCardHeader = ({
  imageComponent,
  header,
  subheader,
  timestamp,
  isPageTitle = false,
}: Props) => (
  <View style={styles.row}>
    {imageComponent}
    <View style={styles.texts}>
      {header ? (
        <Header isPageTitle={isPageTitle}>{header}</Header>
      ) : (
        <ThemedText color="darkGray">{getDateTime(timestamp)}</ThemedText>
      )}
      <ThemedText regular fontSize={isPageTitle ? 'p' : 'medium'} color="darkGray">
        {subheader}
      </ThemedText>
    </View>
  </View>
);

/**
 * `texts` takes the width that the picture leaves, so a long name wraps beside it.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  texts: { flex: 1 },
});
