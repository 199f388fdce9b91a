import { act, screen } from '@testing-library/react-native';
import BatchedBridge from 'react-native/Libraries/BatchedBridge/BatchedBridge';
import WebViewModule from 'react-native-webview/lib/NativeRNCWebViewModule';

/*
 * What the native half of Android's web view tells the app, field by field as its `RNCWebViewClient.java` and
 * `RNCWebView.java` write it, and on the same way: past React, by a module that they call.
 */

interface NativeModule {
  onShouldStartLoadWithRequest: (event: object) => void;
  onMessage: (event: object) => void;
}

const called = () =>
  (BatchedBridge as unknown as { getCallableModule: (name: string) => NativeModule }).getCallableModule(
    'RNCWebViewMessagingModule',
  );

/** The page that is shown, as the native half was asked for it. */
export const nativePage = () => screen.UNSAFE_root.find(({ props }) => 'newSource' in props);

/** What each event carries. */
const pageEvent = (url: string) => ({
  target: 7,
  url,
  loading: true,
  title: '',
  canGoBack: false,
  canGoForward: false,
});

const toThisPage = (nativeEvent: object) => ({
  nativeEvent,
  messagingModuleName: nativePage().props.messagingModuleName as string,
});

interface Request {
  isForMainFrame?: boolean;
  isRedirect?: boolean;
}

/** The web view is about to go somewhere. Whether the app lets it. */
export function askToLoad(url: string, { isForMainFrame = true, isRedirect = true }: Request = {}): boolean {
  const answer = jest.spyOn(WebViewModule, 'shouldStartLoadWithLockIdentifier');
  const asked = { ...pageEvent(url), lockIdentifier: 1, isTopFrame: isForMainFrame, isRedirect };
  act(() => called().onShouldStartLoadWithRequest(toThisPage(asked)));
  return answer.mock.lastCall![0];
}

/** The page posts something to the app. */
export const postMessage = (data: string) =>
  act(() => called().onMessage(toThisPage({ ...pageEvent('https://talvenoria.example'), data })));
