import { use } from 'react';
import { StatusBar } from 'react-native';

import { RouteContext } from '@/navigation/useRoute';

/** Clock and battery are dark where a screen is white at its top, but not on those that lie above it. */
export function DarkStatusBar() {
  const { isOnTop = true } = use(RouteContext) ?? {};
  return isOnTop ? <StatusBar barStyle="dark-content" /> : null;
}
