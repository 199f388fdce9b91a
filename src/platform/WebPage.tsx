import { useEffect, useState } from 'react';
import { WebView, type WebViewMessageEvent } from 'react-native-webview';
import type { ShouldStartLoadRequest } from 'react-native-webview/lib/WebViewTypes';

import { forgetWebCookies } from './forgetWebCookies';
import { mayKnowUser, pageRequest } from './pageRequest';
import type { WebPageProps } from './WebPage.types';

/** What the phone says of an address before it goes there. iPhones name the cause, Androids the redirect. */
type Asked = Pick<ShouldStartLoadRequest, 'url'> &
  Partial<Pick<ShouldStartLoadRequest, 'isTopFrame' | 'navigationType'>> & { isRedirect?: boolean };

/** A page from outside. It leads to other pages only, not to other apps, and reaches the app by messages alone. */
export function WebPage({
  source,
  credentials,
  script,
  onMessage,
  onLoadStart,
  onLoadEnd,
  onError,
}: WebPageProps) {
  const asked = 'uri' in source ? source.uri : '';
  const [detour, setDetour] = useState({ from: '', to: '' });
  const address = detour.from === asked ? detour.to : asked;
  const request = 'uri' in source ? pageRequest(address, credentials) : source;
  const carriesCredentials = 'headers' in request;
  const isPrivate = credentials !== undefined;

  useEffect(() => (isPrivate ? forgetWebCookies : undefined), [isPrivate]);

  /** A redirect would take the credentials along. Where they may not go, the page is asked for anew without them. */
  function mayLoad({ url, isTopFrame = true, isRedirect = true, navigationType }: Asked) {
    if (!/^https?:/i.test(url)) return /^about:/i.test(url);
    // A form that the page sends is no redirect, and would lose what is filled in.
    const mayTakeAlong = carriesCredentials && isTopFrame && isRedirect && navigationType !== 'formsubmit';
    if (!mayTakeAlong || mayKnowUser(url, credentials!)) return true;
    setDetour({ from: asked, to: url });
    return false;
  }

  return (
    <WebView
      source={request}
      // What this list leaves out, the library hands to other apps. So it leaves out nothing, and the next line refuses.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={mayLoad}
      setSupportMultipleWindows={false}
      incognito={isPrivate}
      mediaCapturePermissionGrantType="deny"
      injectedJavaScript={script && `${script}\ntrue;`}
      onMessage={onMessage && (({ nativeEvent }: WebViewMessageEvent) => onMessage(nativeEvent.data))}
      startInLoadingState
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onError={({ nativeEvent }) => onError(nativeEvent.description)}
      // Drawn fully opaque, Android's web view can bring the app down while its screen is being closed.
      style={{ opacity: 0.99 }}
    />
  );
}
