import { requireOptionalNativeModule } from 'expo';

import { forgetWebCookies } from './forgetWebCookies';

const urlCache = requireOptionalNativeModule<{ clear: () => void }>('UrlCache');

/** Takes from the phone what it has kept of services by itself: their cookies, and on an iPhone whole answers. */
export function forgetServiceTraces() {
  forgetWebCookies();
  urlCache?.clear();
}
