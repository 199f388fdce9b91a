import { ScrollView, StyleSheet, Text, View } from 'react-native';

import { useOverlayPermission } from '@/components/utils/useOverlayPermission';
import { Colors } from '@/config/theme/Colors';
import { Fonts, FontSizes } from '@/config/theme/Fonts';
import { useInsets } from '@/platform/useInsets';
import { PRIVACY_POLICY_URL } from '@/config/settings';
import { appVersion } from '@/platform/device';
import { openAddress } from '@/platform/openAddress';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { DrawerMenuItem } from './DrawerMenuItem';
import { DRAWER_MENUS, DRAWER_MENUS_OUTSIDER } from './drawerMenus';
import { DrawerUserHeader } from './DrawerUserHeader';
import { useSignOut } from './useSignOut';

export function Drawer() {
  const user = useAppSelector((state) => state.user);
  const isEnableOverlay = useAppSelector((state) => state.permissionOverlay.isEnableOverlay === true);
  const dispatch = useAppDispatch();
  const askToSignOut = useSignOut();
  const { bottom } = useInsets();

  const askPermissionDrawOverlay = useOverlayPermission();

  const doByType: Record<number, () => unknown> = {
    1: () => dispatch(actions.navProfile()),
    2: () => dispatch(actions.navChangeScreen({ screenName: 'NOTIFICATION_NEW_SCREEN' })),
    3: askToSignOut,
    4: () => dispatch(actions.navChangePass()),
    5: () => dispatch(actions.navDocumentEmployeeScreen()),
    6: () => dispatch(actions.navChangeScreen({ screenName: 'FAQ_CATEGORY_SCREEN' })),
    7: askPermissionDrawOverlay,
    8: () => dispatch(actions.navChangeScreen({ screenName: 'INFO_VACXIN_SCREEN' })),
    9: () => openAddress(PRIVACY_POLICY_URL),
  };

  function press(type: number) {
    dispatch({ type: 'Navigation/NAVIGATE', routeName: 'DrawerClose' });
    doByType[type]?.();
  }

  return (
    <View style={styles.root}>
      <DrawerUserHeader data={user} onPress={() => press(1)} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.menu}>
        {(user.is_outsider === 1 ? DRAWER_MENUS_OUTSIDER : DRAWER_MENUS).map((item) => (
          <DrawerMenuItem
            key={item.type}
            item={item}
            onPress={() => press(item.type)}
            isEnabled={isEnableOverlay}
          />
        ))}
      </ScrollView>
      <Text style={[styles.version, { marginBottom: bottom + 12 }]}>Version {appVersion}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, backgroundColor: Colors.white },
  menu: { paddingVertical: 8 },
  version: {
    textAlign: 'center',
    fontFamily: Fonts.light,
    fontSize: FontSizes.small,
    color: Colors.warm_grey,
  },
});
