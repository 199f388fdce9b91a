import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { TapGuard } from '@/components/layers/Coverable';
import { LayerHost } from '@/components/layers/LayerHost';
import { RouteContext } from '@/navigation/useRoute';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { screensOf, type RouteRecord } from '@/store/nav/router';

import { useEdgeSwipe } from './drawer/useEdgeSwipe';
import { RouteScreen } from './RouteScreen';
import { ScreenBoundary } from './ScreenBoundary';
import { ScreenLayers } from './ScreenLayers';

function renderScreen(route: RouteRecord, isOnTop: boolean) {
  return (
    <RouteContext value={{ route, isOnTop }}>
      <ScreenBoundary>
        <TapGuard isCovered={!isOnTop}>
          <LayerHost>
            <RouteScreen routeName={route.routeName} />
          </LayerHost>
        </TapGuard>
      </ScreenBoundary>
    </RouteContext>
  );
}

/**
 * The stack of screens, drawn from the store's `nav` slice; home opens the side drawer above it. What breaks while a
 * screen closes is caught around them all: its own boundary is gone by then.
 */
export function AppNavigator() {
  const nav = useAppSelector((state) => state.nav);
  const dispatch = useAppDispatch();
  const routes = screensOf(nav);
  const top = routes.at(-1)!;
  const isHome = top.routeName === 'Home';
  const openDrawer = useCallback(
    () => dispatch({ type: 'Navigation/NAVIGATE', routeName: 'DrawerOpen' }),
    [dispatch],
  );
  const edgeSwipe = useEdgeSwipe(isHome ? openDrawer : null);

  return (
    <View style={styles.fill} {...edgeSwipe}>
      <RouteContext value={{ route: top, isOnTop: true }}>
        <ScreenBoundary routeKey={top.key}>
          <ScreenLayers
            routes={routes}
            renderScreen={renderScreen}
            onDismissed={(key) => dispatch({ type: 'Navigation/BACK', key })}
          />
        </ScreenBoundary>
      </RouteContext>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
