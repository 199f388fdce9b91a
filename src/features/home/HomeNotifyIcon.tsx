import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

interface Props {
  count: number;
  onPress: () => void;
}

export const HomeNotifyIcon = ({ count, onPress }: Props) => (
  <View>
    <IconButton
      materialIcon="bell-outline"
      label={count > 0 ? `Thông báo, ${count} chưa đọc` : 'Thông báo'}
      size={30}
      color={Colors.charcoal_grey}
      onPress={onPress}
    />
    {count > 0 ? (
      <View style={styles.badge} pointerEvents="none">
        <Text face="bold" size={10} color={Colors.white} allowFontScaling={false}>
          {count > 99 ? '99+' : count}
        </Text>
      </View>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 2,
    right: 4,
    minWidth: 18,
    height: 18,
    paddingHorizontal: 3,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.red_F13642,
  },
});
