/*
 * Fetches the document into memory and shows it in a frame through an object URL, with a loading
 * indicator until the first one is there. One effect fetches and sets the address, a second one
 * releases it.
 */
import { i18n } from '@/i18n/i18n';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingIndicator } from '@/ui/buttons/LoadingIndicator';
import type { PdfViewProps } from './PdfView';

async function fetchDocument(uri: string, signal: AbortSignal): Promise<string> {
  const response = await fetch(uri, { signal });
  if (!response.ok) throw new Error(`The document's service answered ${response.status}`);
  return URL.createObjectURL(new Blob([await response.arrayBuffer()], { type: 'application/pdf' }));
}

/** The browser shows the document, but would not tell that it failed to load: so it is fetched first. */
export function PdfView({
  uri,
  onError,
  accessibilityLabel = i18n.t('spoken.document'),
  testID,
  style,
}: PdfViewProps) {
  const [address, setAddress] = useState<string>();
  // Calls the newest `onError` without being a dependency: a new callback from the parent doesn't
  // fetch the document again.
  const fail = useEffectEvent(onError);
  useEffect(() => {
    const stop = new AbortController();
    fetchDocument(uri, stop.signal).then(setAddress, (error: unknown) => {
      // Aborting rejects the fetch as well, and closing the page is no failure to tell.
      if (!stop.signal.aborted) fail(error);
    });
    return () => stop.abort();
  }, [uri]);
  // The browser keeps the blob until its URL is revoked.
  useEffect(() => (address ? () => URL.revokeObjectURL(address) : undefined), [address]);
  return (
    <View testID={testID} style={[styles.document, style]}>
      {address ? (
        <iframe title={accessibilityLabel} src={address} style={{ flex: 1, border: 0 }} />
      ) : (
        <LoadingIndicator />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ document: { flex: 1 } });
