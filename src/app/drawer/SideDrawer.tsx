import { StatusBar, StyleSheet } from 'react-native';
import { Drawer as DrawerLayout } from 'react-native-drawer-layout';

import { Coverable } from '@/components/layers/Coverable';
import { noteTap } from '@/platform/lastTap';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCurrentRouteName, screensOf } from '@/store/nav/router';

import { Drawer } from './Drawer';

/** Lies over the screens and lets them be touched while it is closed, so that it can join after the first of them. */
export function SideDrawer() {
  const nav = useAppSelector((state) => state.nav);
  const isOpen = getCurrentRouteName(nav) === 'DrawerOpen';
  const isHome = screensOf(nav).at(-1)?.routeName === 'Home';
  const dispatch = useAppDispatch();
  return (
    <Coverable
      isCovered={!isOpen}
      style={[StyleSheet.absoluteFill, { pointerEvents: isOpen ? 'auto' : 'none' }]}
    >
      {isOpen ? <StatusBar barStyle="light-content" /> : null}
      <DrawerLayout
        open={isOpen}
        onOpen={() => dispatch({ type: 'Navigation/NAVIGATE', routeName: 'DrawerOpen' })}
        onClose={() => {
          // It tells late, and also of what its own menu has closed: the next tap may have come by then.
          if (!isOpen) return;
          // The tap beside it isn't the kit's.
          noteTap();
          dispatch({ type: 'Navigation/NAVIGATE', routeName: 'DrawerClose' });
        }}
        drawerType="front"
        overlayAccessibilityLabel="Đóng trình đơn"
        renderDrawerContent={() => (isHome ? <Drawer /> : null)}
      >
        {null}
      </DrawerLayout>
    </Coverable>
  );
}
