import { useEffect, useState, type ComponentType } from 'react';

import { routeTable, type RouteName } from './routeTable';
import { SplashScreen } from './SplashScreen';

/** The splash is there from the start. */
const loaded = new Map<string, ComponentType>([['Splash', SplashScreen]]);

/**
 * A route's screen. Its code is loaded when the route is first opened, and drawn as soon as it is there:
 * React's own `lazy` would hold it back for up to 300 ms.
 */
export function RouteScreen({ routeName }: { routeName: string }) {
  const [Screen, setScreen] = useState(() => loaded.get(routeName));

  useEffect(() => {
    if (Screen) return;
    void routeTable[routeName as RouteName]().then((LoadedScreen) => {
      loaded.set(routeName, LoadedScreen);
      setScreen(() => LoadedScreen);
    });
  }, [Screen, routeName]);

  return Screen ? <Screen /> : null;
}
