import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Touchable } from '@/components/Touchable';
import { actions } from '@/store/actions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';

import { HomeBar } from './HomeBar';
import { storeLine } from './store/storeLine';

interface Props {
  /** Why the phone's position is not known; stands in place of the store. */
  error: string | null;
  isUpdating: boolean;
  onPressUpdateStore: () => void;
}

export function HomeNavbar({ error, isUpdating, onPressUpdateStore }: Props) {
  const store = useAppSelector((state) => state.user.store);
  const dispatch = useAppDispatch();
  return (
    <>
      <HomeBar
        onPressNotify={() => dispatch(actions.navChangeScreen({ screenName: 'NOTIFICATION_NEW_SCREEN' }))}
      />
      <View style={styles.band}>
        <Text face="medium" color={Colors.whiteColor} numberOfLines={2} style={styles.store}>
          {error ?? storeLine(store)}
        </Text>
        <Touchable
          label="Cập nhật cửa hàng"
          disabled={isUpdating}
          onPress={onPressUpdateStore}
          style={styles.area}
        >
          <View style={styles.update}>
            {isUpdating ? (
              <ActivityIndicator size="small" color={Colors.primaryKeyColor} />
            ) : (
              <Text face="demiBold" size={FontSizes.micro} color={Colors.primaryKeyColor}>
                CẬP NHẬT
              </Text>
            )}
          </View>
        </Touchable>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  band: {
    minHeight: 44,
    paddingLeft: 12,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.primaryKeyColor,
  },
  store: { flex: 1 },
  area: { minHeight: 44, paddingHorizontal: 12, justifyContent: 'center' },
  update: {
    minWidth: 75,
    minHeight: 31,
    paddingHorizontal: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: Colors.white,
  },
});
