import { requireOptionalNativeModule } from 'expo';
import { openBrowserAsync } from 'expo-web-browser';
import { Linking } from 'react-native';

import { isSeen, onAppState } from './useIsForeground';

const page = requireOptionalNativeModule<{ bringBack: () => boolean; close: () => void }>('SignInPage');

/**
 * Android has the page beside the app. Whoever looks a code up in another app, and returns by the app's own icon, finds
 * the page as it was: `expo-web-browser` would take it for closed.
 */
export async function openSignInPage(address: string, wayBack: string): Promise<string | undefined> {
  let stop = () => {};
  const end = new Promise<string | undefined>((resolve) => {
    const redirect = Linking.addEventListener('url', ({ url }) => {
      if (url.startsWith(wayBack)) resolve(url);
    });
    const stopWatching = onAppState(() => {
      if (isSeen() && !page?.bringBack()) resolve(undefined);
    });
    stop = () => {
      redirect.remove();
      stopWatching();
    };
  });
  try {
    // One that was left open, as by the last employee's sign-out, would be shown in place of this one.
    page?.close();
    await openBrowserAsync(address);
    return await end;
  } finally {
    stop();
  }
}
