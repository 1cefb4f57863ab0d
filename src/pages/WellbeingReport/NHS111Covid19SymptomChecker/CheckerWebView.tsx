/*
 * Shows the checker's web page and turns what happens in it into store updates. Each navigation is
 * stored as the current location, and a load that fails, or a first load that takes longer than
 * ten seconds, sets the error flag. The parent owns `isFirstLoad` and learns through `onLoaded`
 * that a load has ended.
 */
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { setError, setLocation } from '@/state/nhsWebView/nhsWebViewActions';
import { WebPage } from '@/ui/media/WebPage';
import { LoadingState } from './LoadingState';

const longestFirstLoadInMs = 10_000;

interface Props {
  baseUrl: string;
  uri: string;
  /** Not once the checker has been there: what loads after that may take its time. */
  isFirstLoad: boolean;
  onLoaded(): void;
}

/** The checker's own pages. */
export function CheckerWebView({ baseUrl, uri, isFirstLoad, onLoaded }: Props) {
  const dispatch = useDispatch();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const fail = () => void dispatch(setError(true));
  const stopTimer = () => {
    clearTimeout(timer.current);
    timer.current = undefined;
  };
  // Without this cleanup a pending timer would set the error after the page has been left.
  useEffect(() => stopTimer, []);

  return (
    <WebPage
      uri={uri}
      allowedOrigin={baseUrl}
      thirdPartyCookies
      accessibilityLabel="NHS coronavirus symptom checker"
      onNavigation={({ url }) => dispatch(setLocation(url))}
      onLoadStart={() => {
        // `??=` keeps a timer that is already running, so further load starts do not extend the
        // ten seconds.
        if (isFirstLoad) timer.current ??= setTimeout(fail, longestFirstLoadInMs);
      }}
      onLoadEnd={() => {
        onLoaded();
        stopTimer();
      }}
      onError={fail}
      onHttpError={({ url, status }) => {
        // The checker lives without it.
        const isHarmless = status === 500 && url === `${baseUrl}/Location/Find`;
        if (!isHarmless) fail();
      }}
      renderLoading={() => <LoadingState />}
    />
  );
}
