import { WebView } from 'react-native-webview';

import type { WebPageProps } from './WebPage.types';

/** A page from outside. It has no way to the app, and leads to other pages only, not to other apps. */
export const WebPage = ({ source, onError }: WebPageProps) => (
  <WebView
    source={source}
    // What this list leaves out, the library hands to other apps. So it leaves out nothing, and the next line refuses.
    originWhitelist={['*']}
    onShouldStartLoadWithRequest={({ url }) => /^(https?|about):/i.test(url)}
    setSupportMultipleWindows={false}
    startInLoadingState
    onError={onError}
  />
);
