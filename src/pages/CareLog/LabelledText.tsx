/*
 * Stacks a muted label above its text and makes the two one accessible element, so that a screen
 * reader reads them together.
 */
import { View, StyleSheet } from 'react-native';
import { ThemedText } from '@/ui/text/ThemedText';
import { theme } from '@/ui/theme';

interface Props {
  label: string;
  text: string;
  /**
   * Takes the regular style off the text; the label keeps it.
   */
  isBold?: boolean;
}

/** Instructions, or a carer's words, below what they are about. */
export const LabelledText = ({ label, text, isBold = false }: Props) => (
  <View accessible style={styles.block}>
    <ThemedText regular color="darkGray">
      {label}
    </ThemedText>
    <ThemedText regular={!isBold} fontWeight="bold">
      {text}
    </ThemedText>
  </View>
);

const styles = StyleSheet.create({ block: { marginTop: theme.space.xs } });
