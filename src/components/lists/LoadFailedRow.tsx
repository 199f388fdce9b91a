import { StyleSheet, View } from 'react-native';

import { Button } from '../buttons/Button';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { Colors } from '../theme/Colors';

/** Says beside what is there that more of it could not be loaded. */
export const LoadFailedRow = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.row} role="alert">
    <Icon materialIcon="wifi-off" size={20} color={Colors.red2} />
    <Text face="medium" style={styles.text}>
      Lỗi kết nối
    </Text>
    <Button text="Thử lại" outlined look="compact" color={Colors.primaryKeyColor} onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  text: { flex: 1 },
});
