import { createElement, type ComponentType } from 'react';

import { loadable } from '@/components/loadable';
import { LoginScreen } from '@/features/account/signIn/LoginScreen';
import type { RouteName } from '@/store/nav/RouteParams';

import { LateSpinner } from './LateSpinner';
import { loadRouteTable } from './loadRouteTable';

/** Sign-in comes with the app; the code of all others when they are first opened. */
const screens: { [Name in RouteName]?: ComponentType } = { Login: () => <LoginScreen /> };

const screenOf = (name: RouteName) =>
  (screens[name] ??= loadable(
    async () => (await loadRouteTable())[name](),
    () => <LateSpinner />,
  ));

/** Has the code of a screen come before it is drawn, so that it is there at once. */
export async function preloadScreen(name: RouteName) {
  if (!screens[name]) screens[name] = await (await loadRouteTable())[name]();
}

export const RouteScreen = ({ routeName }: { routeName: string }) =>
  createElement(screenOf(routeName as RouteName));
