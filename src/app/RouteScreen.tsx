import type { ComponentType } from 'react';

import { loadable } from '@/components/loadable';
import { LoginScreen } from '@/features/account/signIn/LoginScreen';
import type { RouteName } from '@/store/nav/RouteParams';

import { LateSpinner } from './LateSpinner';
import { routeTable } from './routeTable';
import { SplashScreen } from './SplashScreen';

const loadables = Object.entries(routeTable).map(([name, load]) => [
  name,
  loadable(load, () => <LateSpinner />),
]);

/** The two screens that the app can start with come with it; the code of all others when they are first opened. */
const screens: Record<RouteName, ComponentType> = {
  ...Object.fromEntries(loadables),
  Splash: () => <SplashScreen />,
  Login: () => <LoginScreen />,
};

export function RouteScreen({ routeName }: { routeName: string }) {
  const Screen = screens[routeName as RouteName];
  return <Screen />;
}
