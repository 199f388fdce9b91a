import { useEffect, useState } from 'react';

import type { AppStore } from '@/data/createAppStore';
import type { RouteName } from '@/store/nav/RouteParams';
import { screensOf } from '@/store/nav/router';

import { preloadScreen } from './RouteScreen';

/** Whether the app can begin with a screen: a phone shows its own picture until something is drawn, and white after it. */
export function useFirstScreen({ getState }: Pick<AppStore, 'getState'>) {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    const { routeName } = screensOf(getState().nav).at(-1)!;
    preloadScreen(routeName as RouteName)
      .catch(() => {})
      .finally(() => setReady(true));
  }, [getState]);
  return isReady;
}
