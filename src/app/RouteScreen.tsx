import type { ComponentType } from 'react';

import { loadable } from '@/components/loadable';
import { LoginScreen } from '@/features/account/signIn/LoginScreen';
import type { RouteName } from '@/store/nav/RouteParams';

import { LateSpinner } from './LateSpinner';
import { routeTable } from './routeTable';

const loadables = Object.entries(routeTable).map(([name, load]) => [
  name,
  loadable(load, () => <LateSpinner />),
]);

/** Sign-in comes with the app; the code of all others when they are first opened. */
const screens: Record<RouteName, ComponentType> = {
  ...Object.fromEntries(loadables),
  Login: () => <LoginScreen />,
};

export function RouteScreen({ routeName }: { routeName: string }) {
  const Screen = screens[routeName as RouteName];
  return <Screen />;
}
