import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Linking, StyleSheet, View } from 'react-native';
import { theme } from '@/ui/theme';
import { isAllowedPage, originOf } from './webOrigin';
import type { WebPageProps } from './WebPage';

/** What a page in the frame tells of itself when it opens; a text is a message for the app. */
interface PageOpened {
  url: string;
  title?: string;
  canGoBack?: boolean;
}

const isPageOpened = (data: unknown): data is PageOpened =>
  typeof data === 'object' && data !== null && 'url' in data && typeof data.url === 'string';

/** The journeys' services have the app's own origin, so their addresses begin with the path. */
const besideTheApp = (address: string) => new URL(address, window.location.href).href;

/**
 * The same page in a frame. A browser lets nobody send headers with a frame or run a script in it, so a page that
 * needs headers is fetched with them and shown from its text, and any other page posts `PageOpened` to its parent as it
 * opens, and runs the script that it gets back. Whether a later page was answered with an error, a frame doesn't tell.
 */
export function WebPage({
  uri: address,
  allowedOrigin: ownAddress,
  headers,
  scriptBeforeLoad,
  renderLoading,
  accessibilityLabel,
  testID,
  style,
  ref,
  ...events
}: WebPageProps) {
  const uri = besideTheApp(address);
  const allowedOrigin = besideTheApp(ownAddress);
  const frame = useRef<HTMLIFrameElement>(null);
  const [page, setPage] = useState<{ src: string } | { srcDoc: string }>();
  const [isLoading, setIsLoading] = useState(true);
  const [visit, setVisit] = useState(0);

  const latest = useRef({ events, headers, scriptBeforeLoad });
  useEffect(() => {
    latest.current = { events, headers, scriptBeforeLoad };
  });

  useImperativeHandle(
    ref,
    () => ({ goBack: () => window.history.back(), reload: () => setVisit((count) => count + 1) }),
    [],
  );

  useEffect(() => {
    const stop = new AbortController();
    const { events: tell, headers: wanted } = latest.current;
    const load = async () => {
      if (!isAllowedPage(uri, allowedOrigin)) return Linking.openURL(uri);
      setPage(undefined);
      setIsLoading(true);
      tell.onLoadStart?.();
      tell.onNavigation?.({ url: uri, title: '', loading: true, canGoBack: false });
      const response = await fetch(uri, { headers: wanted, signal: stop.signal });
      if (!response.ok) tell.onHttpError?.({ url: uri, status: response.status });
      setPage(wanted ? { srcDoc: await response.text() } : { src: uri });
    };
    load().catch((error: unknown) => {
      if (stop.signal.aborted) return;
      // On phones the web view says so itself.
      setPage({ srcDoc: '<p>This page could not be loaded.</p>' });
      latest.current.events.onError?.(String(error));
    });
    return () => stop.abort();
  }, [uri, allowedOrigin, visit]);

  useEffect(() => {
    const receive = ({ data, source, origin }: MessageEvent<unknown>) => {
      const isOurPage = origin === originOf(allowedOrigin) || origin === 'null';
      if (!isOurPage || !source || source !== frame.current?.contentWindow) return;
      const { events: tell, scriptBeforeLoad: script } = latest.current;
      if (typeof data === 'string') tell.onMessage?.(data);
      if (!isPageOpened(data) || origin === 'null') return;
      tell.onNavigation?.({ title: '', canGoBack: false, ...data, loading: false });
      if (script) frame.current.contentWindow?.postMessage({ script }, origin);
    };
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, [allowedOrigin]);

  return (
    <View testID={testID} style={[styles.page, style]}>
      {page && (
        <iframe
          key={visit}
          ref={frame}
          title={accessibilityLabel ?? uri}
          {...page}
          sandbox={`allow-scripts allow-forms${'src' in page ? ' allow-same-origin' : ''}`}
          onLoad={() => {
            setIsLoading(false);
            events.onLoadEnd?.();
          }}
          style={{ flex: 1, border: 0 }}
        />
      )}
      {isLoading && <View style={[StyleSheet.absoluteFill, styles.loading]}>{renderLoading()}</View>}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, loading: { backgroundColor: theme.colors.white } });
