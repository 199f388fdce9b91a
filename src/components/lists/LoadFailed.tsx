import { StyleSheet, View } from 'react-native';

import { ServiceError, UNKNOWN_ERROR } from '@/data/ServiceError';

import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { Colors } from '../theme/Colors';
import { Touchable } from '../Touchable';

interface Props {
  /** What the service said of it is shown too. */
  error?: unknown;
  onRetry: () => void;
  /** One line among rows that are there, instead of a page of its own. */
  isRow?: boolean;
}

const reasonOf = (error: unknown) =>
  error instanceof ServiceError && error.message !== UNKNOWN_ERROR ? error.message : null;

export function LoadFailed({ error, onRetry, isRow = false }: Props) {
  const reason = reasonOf(error);
  return (
    <View style={isRow ? styles.row : styles.page} role="alert">
      <Icon materialIcon="wifi-off" size={isRow ? 20 : 64} color={isRow ? Colors.red2 : Colors.grayIcon} />
      <Text face="medium" size={isRow ? 14 : 16} style={isRow && styles.text}>
        Lỗi kết nối
      </Text>
      {reason ? (
        <Text color={Colors.warm_grey} style={styles.reason}>
          {reason}
        </Text>
      ) : null}
      <Touchable onPress={onRetry} style={[styles.button, isRow && styles.small]}>
        <Text face="demiBold" size={isRow ? 14 : 16} color={Colors.primaryKeyColor}>
          Thử lại
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  text: { flex: 1 },
  reason: { textAlign: 'center' },
  button: {
    minWidth: 150,
    minHeight: 45,
    marginTop: 8,
    paddingHorizontal: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 30,
    borderWidth: 1,
    borderColor: Colors.primaryKeyColor,
    backgroundColor: Colors.white,
  },
  small: { minWidth: 0, marginTop: 0 },
});
