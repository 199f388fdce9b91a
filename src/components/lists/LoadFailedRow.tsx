import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import { Icon } from '../icons/Icon';
import { RetryButton } from '../states/RetryButton';
import { Text } from '../Text';

/** Says beside what is there that more of it could not be loaded. */
export const LoadFailedRow = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.row} role="alert">
    <Icon materialIcon="wifi-off" size={20} color={Colors.red2} />
    <Text face="medium" style={styles.text}>
      Lỗi kết nối
    </Text>
    <RetryButton onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: pageInset,
    paddingVertical: 8,
  },
  text: { flex: 1 },
});
