import { StyleSheet, View } from 'react-native';
import Pdf from 'react-native-pdf';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import type { KitProps } from '@/ui/kitProps';
import { theme } from '@/ui/theme';
import { useIsOpen } from '@/ui/timing/useIsOpen';

export interface PdfViewProps extends KitProps {
  /** Another one at each opening. */
  uri: string;
  /** Names the copy on the phone, so that the next opening replaces it. */
  documentId: string;
  /** The document did not load or cannot be shown. */
  onError(error: unknown): void;
}

export function PdfView({ uri, documentId, onError, accessibilityLabel, testID, style }: PdfViewProps) {
  const isOpen = useIsOpen();
  const fail = (error: unknown) => {
    // The download goes on after the page has closed.
    if (!isOpen.current) return;
    // Whoever has the address can read the document: it reaches no report.
    onError(new Error(String((error as Error | undefined)?.message ?? error).replaceAll(uri, 'document')));
  };
  return (
    <View testID={testID} accessibilityLabel={accessibilityLabel} style={[styles.fill, style]}>
      <Pdf
        source={{ uri, cacheFileName: `${encodeURIComponent(documentId)}.pdf` }}
        trustAllCerts={false}
        renderActivityIndicator={() => <LoadingIndicator size="large" />}
        onError={fail}
        style={[styles.fill, styles.ground]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  ground: { backgroundColor: theme.colors.lightestPurple },
});
