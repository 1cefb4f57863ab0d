/*
 * Replaces the web view with a component that draws nothing, records its props and counts its
 * mounts. The tests then play the phone's part by calling the recorded handlers, and check what
 * was opened outside, stepped back from, mounted again or forgotten.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect, useImperativeHandle, type Ref } from 'react';
import { Linking, Platform } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { forgetWebPages } from '@/services/ownModule';
import { WebPage } from './WebPage';

jest.mock('@/services/ownModule', () => ({ forgetWebPages: jest.fn(async () => undefined) }));
// Clears the recorded calls but keeps the implementations: `forgetWebPages` must go on returning a
// promise, since the page chains a `catch` to it.
beforeEach(() => void jest.clearAllMocks());

let mockProps: WebViewProps;
const mockView = { stopLoading: jest.fn(), goBack: jest.fn() };
const mockOpen = jest.fn();
jest.mock('react-native-webview', () => ({ WebView: (props: MockProps) => MockWebView(props) }));

type MockProps = WebViewProps & { ref: Ref<unknown> };

function MockWebView({ ref, ...props }: MockProps) {
  useImperativeHandle(ref, () => mockView);
  // Runs once per mount and not per render, so a changed `key` shows as another call.
  useEffect(() => mockOpen(), []);
  // Runs after every render, so that the tests call the latest handlers.
  useEffect(() => {
    mockProps = props;
  });
  return null;
}

const own = 'https://agency.test';

test.each(['ios', 'android'] as const)('on %s a page may embed others, and leads to none', (os) => {
  jest.replaceProperty(Platform, 'OS', os);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  render(<WebPage uri={own} allowedOrigin={own} renderLoading={() => <></>} />);
  // Only an iPhone tells what is a page of its own.
  const asks = (url: string, isTopFrame: boolean) =>
    mockProps.onShouldStartLoadWithRequest!({
      url,
      ...(os === 'ios' && { isTopFrame }),
    } as never);
  // A load starts only if the request was granted, and what a page embeds reports no start of its
  // own.
  const opens = (url: string, isTopFrame = true) => {
    if (asks(url, isTopFrame) && isTopFrame)
      mockProps.onLoadStart!({ nativeEvent: { url, canGoBack: true } } as never);
  };

  opens(`${own}/timesheet`);
  opens('https://video.test/embedded', false);
  expect(openURL).not.toHaveBeenCalled();
  opens('https://elsewhere.test/');
  opens('tel:+441632960170');
  expect(openURL.mock.calls).toEqual([['https://elsewhere.test/'], ['tel:+441632960170']]);
  // Android grants the web address at first, then stops it as it starts to load and steps back.
  // The `tel:` address is refused at the request on both systems, so it adds no step.
  expect(mockView.goBack).toHaveBeenCalledTimes(os === 'android' ? 1 : 0);
  jest.restoreAllMocks();
});

test.each(['onContentProcessDidTerminate', 'onRenderProcessGone'] as const)(
  'a page that the phone has ended opens again: %s',
  (ended) => {
    render(<WebPage uri={own} allowedOrigin={own} renderLoading={() => <></>} />);
    act(() => mockProps[ended as 'onLoad']!({} as never));
    // The first mount counts as one, the new `key` brings the second.
    expect(mockOpen).toHaveBeenCalledTimes(2);
  },
);

test('a page that takes the cookies of others leaves none behind', () => {
  render(<WebPage uri={own} allowedOrigin={own} thirdPartyCookies renderLoading={() => <></>} />);
  expect(mockProps).toMatchObject({ thirdPartyCookiesEnabled: true, incognito: true });
  // An iPhone would keep them with the app's own.
  expect(mockProps.sharedCookiesEnabled).toBeFalsy();
  // Forgetting belongs to the cleanup at unmount; while the page is open it must not happen.
  expect(forgetWebPages).not.toHaveBeenCalled();
  screen.unmount();
  expect(forgetWebPages).toHaveBeenCalledTimes(1);
});
