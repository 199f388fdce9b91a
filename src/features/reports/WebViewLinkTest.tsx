import { Page } from '@/components/frame/Page';
import { WebPageView } from '@/components/html/WebPageView';
import { LINK_TEST_PAGE_URL } from '@/config/settings';
import { Colors } from '@/config/theme/Colors';
import { openAddress } from '@/platform/openAddress';

const LINK_CLICK_SCRIPT = `
window.onclick = function (event) {
  event.preventDefault();
  window.ReactNativeWebView.postMessage(event.target.href || '');
  event.stopPropagation();
};`;

/** For developers: a page whose links open outside the app. */
export const WebViewLinkTest = () => (
  <Page backgroundColor={Colors.white}>
    <WebPageView source={{ uri: LINK_TEST_PAGE_URL }} script={LINK_CLICK_SCRIPT} onMessage={openAddress} />
  </Page>
);
