import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/components/theme/Colors';
import { Fonts, FontSizes } from '@/components/theme/Fonts';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

export function HomeNavbar() {
  const store = useAppSelector((state) => state.user.store);
  const dispatch = useAppDispatch();
  const { top } = useSafeAreaInsets();
  return (
    <View style={{ paddingTop: top }}>
      <View style={styles.bar}>
        <Pressable
          role="button"
          aria-label="Menu"
          style={styles.button}
          onPress={() => dispatch({ type: 'Navigation/NAVIGATE', routeName: 'DrawerOpen' })}
        >
          <MaterialCommunityIcons name="menu" size={30} color={Colors.charcoal_grey} />
        </Pressable>
      </View>
      <View style={styles.band}>
        <Text style={styles.store} numberOfLines={1}>
          {store ? `${store.code} - ${store.address}, ${store.district}` : 'Không có cửa hàng trong khu vực'}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 56, flexDirection: 'row', alignItems: 'center' },
  button: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  band: {
    minHeight: 44,
    paddingHorizontal: 12,
    justifyContent: 'center',
    backgroundColor: Colors.primaryKeyColor,
  },
  store: { fontFamily: Fonts.medium, fontSize: FontSizes.small, color: Colors.whiteColor },
});
