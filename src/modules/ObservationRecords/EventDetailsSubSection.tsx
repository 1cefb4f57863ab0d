import { StyleSheet, View } from 'react-native';
import { ThemedText } from '@/ui/text/ThemedText';

interface Props {
  sectionName: string;
  sectionValue: string;
}

/** A question and what was answered, or a name and its value. */
export const EventDetailsSubSection = ({ sectionName, sectionValue }: Props) => (
  <View accessible style={styles.section}>
    <ThemedText fontWeight="bold">{sectionName}</ThemedText>
    <ThemedText regular color="darkGray">
      {sectionValue}
    </ThemedText>
  </View>
);

const styles = StyleSheet.create({ section: { marginTop: 10 } });
