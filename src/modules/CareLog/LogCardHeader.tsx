import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { getDateTime } from '@/i18n/deviceDates';
import { Heading } from '@/ui/Heading';
import { theme, type FontSizeName } from '@/ui/theme';
import { ThemedText } from '@/ui/ThemedText';

interface Props {
  imageComponent: ReactNode;
  header: string;
  subheader: string;
  /** Stands in for a missing header. */
  timestamp: string;
  fontSize?: FontSizeName;
}

/** Who was visited, and by whom. */
export const LogCardHeader = ({ imageComponent, header, subheader, timestamp, fontSize = 'h5' }: Props) => (
  <View style={styles.row}>
    {imageComponent}
    <View style={styles.texts}>
      {header ? (
        <Heading fontSize={fontSize}>{header}</Heading>
      ) : (
        <ThemedText color="darkGray">{getDateTime(timestamp)}</ThemedText>
      )}
      <ThemedText regular fontSize={fontSize === 'h5' ? 'medium' : 'p'} color="darkGray">
        {subheader}
      </ThemedText>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: theme.space.sm },
  texts: { flex: 1 },
});
