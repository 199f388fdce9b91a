import 'dayjs/locale/vi';

import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useState } from 'react';
import { StatusBar, StyleSheet, Text, View } from 'react-native';

import { Underlay } from '@/components/layers/Underlay';
import { loadable } from '@/components/loadable';
import { ROOT_LINK } from '@/config/settings';
import { Fonts } from '@/config/theme/Fonts';
import { CoversContext } from '@/navigation/useBackPress';
import { leaveApp, onHardwareBack } from '@/platform/hardwareBack';
import { systemAlert } from '@/platform/systemAlert';
import { useInsets } from '@/platform/useInsets';
import { isOverlayRaised } from '@/store/app/isOverlayRaised';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getCurrentRouteName, isSigningInAgain, screensOf } from '@/store/nav/router';

import { AppNavigator } from './AppNavigator';
import { loadRouteTable } from './loadRouteTable';
import { ScreenBoundary } from './ScreenBoundary';
import { useIsPainted } from './useIsPainted';

dayjs.locale('vi');

const Overlays = loadable(async () => (await import('./overlays/Overlays')).Overlays);
const SignedInOverlays = loadable(async () => {
  // A notification may name a route that this release doesn't have.
  await loadRouteTable();
  return (await import('./overlays/SignedInOverlays')).SignedInOverlays;
});

/** The screens, what lies above them all, and the phone's back button. */
export function RootContainer() {
  const nav = useAppSelector((state) => state.nav);
  const isSignedIn = useAppSelector(({ user, nav }) => Boolean(user.token) && !isSigningInAgain(nav));
  const modeDev = useAppSelector((state) => state.user.modeDev);
  const isBusy = useAppSelector(({ app }) => isOverlayRaised(app));
  /** How many sheets and dialogs lie over all screens. */
  const [covers, setCovers] = useState(0);
  const dispatch = useAppDispatch();
  const { top } = useInsets();
  const isPainted = useIsPainted();
  const topKey = screensOf(nav).at(-1)?.key;

  const onBackPress = useEffectEvent((): boolean => {
    const current = getCurrentRouteName(nav);
    if (current === 'Login') return false;
    if (current === 'Home') {
      systemAlert('Xác nhận', 'Bạn có muốn thoát ứng dụng?', [
        { text: 'HUỶ', style: 'cancel' },
        { text: 'OK', onPress: leaveApp },
      ]);
      return true;
    }
    dispatch({ type: 'Navigation/BACK' });
    return true;
  });

  useEffect(() => onHardwareBack(() => onBackPress(), 'app'), []);

  return (
    <View style={styles.fill}>
      <StatusBar barStyle="light-content" animated />
      <Underlay isCovered={isBusy} style={styles.fill}>
        <Underlay isCovered={covers > 0 || getCurrentRouteName(nav) === 'DrawerOpen'} style={styles.fill}>
          <AppNavigator />
        </Underlay>
        <CoversContext value={setCovers}>
          <ScreenBoundary isOverlay routeKey={topKey}>
            {isSignedIn ? <SignedInOverlays /> : null}
          </ScreenBoundary>
        </CoversContext>
      </Underlay>
      {modeDev ? (
        <View style={[styles.banner, { top }]} pointerEvents="none">
          <Text style={styles.bannerText}>Dev Mode{ROOT_LINK.API_URL}</Text>
        </View>
      ) : null}
      <ScreenBoundary isOverlay routeKey={topKey}>
        {isPainted ? <Overlays /> : null}
      </ScreenBoundary>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  banner: { position: 'absolute', left: 0, right: 0, padding: 4, backgroundColor: 'rgba(0,0,0,0.5)' },
  bannerText: { color: 'white', textAlign: 'center', fontFamily: Fonts.regular },
});
