import { Drawer as DrawerLayout } from 'react-native-drawer-layout';

import { LayerHost } from '@/components/layers/LayerHost';
import { loadable } from '@/components/loadable';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCurrentRouteName, screensOf, type RouteRecord } from '@/store/nav/router';

import { RouteScreen } from './RouteScreen';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenLayers } from './ScreenLayers';
import { RouteContext } from '@/navigation/useRoute';

function renderScreen(route: RouteRecord, isOnTop: boolean) {
  return (
    <RouteContext value={{ route, isOnTop }}>
      <ScreenBoundary>
        <LayerHost>
          <RouteScreen routeName={route.routeName} />
        </LayerHost>
      </ScreenBoundary>
    </RouteContext>
  );
}

const Drawer = loadable(async () => (await import('./drawer/Drawer')).Drawer);

/**
 * A stack of screens inside the side drawer, drawn from the store's `nav` slice. What breaks while a screen closes
 * is caught around them all: its own boundary is gone by then.
 */
export function AppNavigator() {
  const nav = useAppSelector((state) => state.nav);
  const dispatch = useAppDispatch();
  const routes = screensOf(nav);
  const top = routes.at(-1)!;
  const isHome = top.routeName === 'Home';

  return (
    <DrawerLayout
      open={getCurrentRouteName(nav) === 'DrawerOpen'}
      onOpen={() => dispatch({ type: 'Navigation/NAVIGATE', routeName: 'DrawerOpen' })}
      onClose={() => dispatch({ type: 'Navigation/NAVIGATE', routeName: 'DrawerClose' })}
      swipeEnabled={isHome}
      drawerType="front"
      renderDrawerContent={() => (isHome ? <Drawer /> : null)}
    >
      <RouteContext value={{ route: top, isOnTop: true }}>
        <ScreenBoundary routeKey={top.key}>
          <ScreenLayers
            routes={routes}
            renderScreen={renderScreen}
            onDismissed={(key) => dispatch({ type: 'Navigation/BACK', key })}
          />
        </ScreenBoundary>
      </RouteContext>
    </DrawerLayout>
  );
}
