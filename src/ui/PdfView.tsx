/*
 * Shows the PDF at a given address and fills the space its parent leaves. Loading and drawing are
 * the library's work; its errors go straight to the caller.
 */
import { StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';
import type { KitProps } from './kitProps';
import { theme } from './theme';

export interface PdfViewProps extends KitProps {
  uri: string;
  /** The document did not load or cannot be shown. */
  onError(error: unknown): void;
}

export function PdfView({ uri, onError, accessibilityLabel, testID, style }: PdfViewProps) {
  // Certificate checks are asked for explicitly, since the library accepts any certificate by
  // default. Both views need the flex, or the document has no height.
  return (
    <View testID={testID} accessibilityLabel={accessibilityLabel} style={[styles.fill, style]}>
      <Pdf source={{ uri }} trustAllCerts={false} onError={onError} style={[styles.fill, styles.ground]} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  ground: { backgroundColor: theme.colors.lightestPurple },
});
