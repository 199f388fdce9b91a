import { useEffect, useState, type ComponentType } from 'react';

import { LoginScreen } from '@/features/account/signIn/LoginScreen';

import { routeTable, type RouteName } from './routeTable';
import { SplashScreen } from './SplashScreen';

const loaded = new Map<string, ComponentType>();

/** The two screens that the app can start with come with it. */
function findLoaded(routeName: string): ComponentType | undefined {
  if (routeName === 'Splash') return SplashScreen;
  if (routeName === 'Login') return LoginScreen;
  return loaded.get(routeName);
}

/**
 * A route's screen. Its code is loaded when the route is first opened, and drawn as soon as it is there:
 * React's own `lazy` would hold it back for up to 300 ms.
 */
export function RouteScreen({ routeName }: { routeName: string }) {
  const [Screen, setScreen] = useState(() => findLoaded(routeName));

  useEffect(() => {
    if (Screen) return;
    void routeTable[routeName as RouteName]().then((LoadedScreen) => {
      loaded.set(routeName, LoadedScreen);
      setScreen(() => LoadedScreen);
    });
  }, [Screen, routeName]);

  return Screen ? <Screen /> : null;
}
