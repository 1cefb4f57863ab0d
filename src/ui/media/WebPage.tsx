import { useEffect, useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react';
import { Linking, Platform, StyleSheet, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';
import { forgetWebPages } from '@/services/ownModule';
import { captureException } from '@/services/vendors/errorReporting';
import type { KitProps } from '@/ui/kitProps';
import { theme } from '@/ui/theme';
import { guardScript, isAllowedPage } from './webOrigin';

export interface WebPageHandle {
  goBack(): void;
  reload(): void;
}

export interface WebPageState {
  url: string;
  title: string;
  loading: boolean;
  canGoBack: boolean;
}

export interface WebPageProps extends KitProps {
  uri: string;
  /** Pages of exactly this origin load here; the system opens every other address. */
  allowedOrigin: string;
  headers?: Record<string, string>;
  /** Runs before the content of every page that loads here. */
  scriptBeforeLoad?: string;
  onMessage?(text: string): void;
  onNavigation?(state: WebPageState): void;
  onLoadStart?(): void;
  onLoadEnd?(): void;
  onError?(description: string): void;
  onHttpError?(response: { url: string; status: number }): void;
  onScroll?(y: number): void;
  thirdPartyCookies?: boolean;
  /** Covers the page until it has loaded. */
  renderLoading(): ReactElement;
  ref?: Ref<WebPageHandle>;
}

const openOutside = (url: string) => {
  Linking.openURL(url).catch(() => undefined); // Nothing on the phone opens such an address.
};

const isOwnPage = (url: string, allowedOrigin: string) =>
  url === 'about:blank' || isAllowedPage(url, allowedOrigin);

/**
 * Says whether an address loads in the view, and hands any other to the system. What a page embeds is its own affair;
 * the script and the headers never reach it.
 */
function decide({ url, isTopFrame }: ShouldStartLoadRequest, allowedOrigin: string): boolean {
  if (isTopFrame === false || isOwnPage(url, allowedOrigin)) return true;
  // Android doesn't tell a page from what it embeds: a page is sent away when it starts to load.
  if (Platform.OS === 'android' && /^https?:/i.test(url)) return true;
  openOutside(url);
  return false;
}

export function WebPage({
  uri,
  allowedOrigin,
  headers,
  scriptBeforeLoad = '',
  onMessage,
  onNavigation,
  onLoadStart,
  onLoadEnd,
  onError,
  onHttpError,
  onScroll,
  thirdPartyCookies = false,
  renderLoading,
  accessibilityLabel,
  testID,
  style,
  ref,
}: WebPageProps) {
  const view = useRef<WebView>(null);
  // A phone that needs memory ends the page's own process, often in the background: the view stays white for good.
  const [round, setRound] = useState(0);
  const beginAnew = () => setRound(round + 1);
  // Android keeps them although the view is private.
  useEffect(() => () => void forgetWebPages().catch(captureException), []);
  useImperativeHandle(
    ref,
    () => ({ goBack: () => view.current?.goBack(), reload: () => view.current?.reload() }),
    [],
  );
  return (
    <WebView
      key={round}
      ref={view}
      testID={testID}
      accessibilityLabel={accessibilityLabel}
      source={{ uri, headers }}
      // The library compares beginnings, so it lets all pass and the rule above decides.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={(request) => decide(request, allowedOrigin)}
      injectedJavaScriptBeforeContentLoaded={guardScript(scriptBeforeLoad, allowedOrigin)}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly
      onMessage={({ nativeEvent }) => {
        if (isAllowedPage(nativeEvent.url, allowedOrigin)) onMessage?.(nativeEvent.data);
      }}
      onNavigationStateChange={({ url, title, loading, canGoBack }) =>
        onNavigation?.({ url, title, loading, canGoBack })
      }
      onLoadStart={({ nativeEvent: { url, canGoBack } }) => {
        if (!url || isOwnPage(url, allowedOrigin)) {
          onLoadStart?.();
          return;
        }
        view.current?.stopLoading();
        if (canGoBack) view.current?.goBack();
        openOutside(url);
      }}
      onLoadEnd={onLoadEnd && (() => onLoadEnd())}
      onError={({ nativeEvent }) => onError?.(nativeEvent.description)}
      onHttpError={({ nativeEvent }) =>
        onHttpError?.({ url: nativeEvent.url, status: nativeEvent.statusCode })
      }
      onContentProcessDidTerminate={beginAnew}
      onRenderProcessGone={beginAnew}
      onScroll={onScroll && (({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y))}
      thirdPartyCookiesEnabled={thirdPartyCookies}
      // The app signs each page in: nothing that a page keeps is needed later, nor may the next carer find it.
      incognito
      startInLoadingState
      renderLoading={() => <View style={[StyleSheet.absoluteFill, styles.cover]}>{renderLoading()}</View>}
      textZoom={100}
      bounces={false}
      overScrollMode="never"
      style={[styles.page, style]}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 }, cover: { backgroundColor: theme.colors.white } });
