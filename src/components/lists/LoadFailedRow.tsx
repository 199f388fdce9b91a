import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import { Icon } from '../icons/Icon';
import { SpokenText } from '../SpokenText';
import { RetryButton } from '../states/RetryButton';

interface Props {
  text?: string;
  onRetry: () => void;
  /** Where nothing around it keeps it off the screen's edges. */
  hasInset?: boolean;
}

/** Says beside what is there that more of it could not be loaded. */
export const LoadFailedRow = ({ text = 'Lỗi kết nối', onRetry, hasInset = false }: Props) => (
  <View style={[styles.row, hasInset && styles.inset]}>
    <Icon materialIcon="wifi-off" size={20} color={Colors.red2} />
    <SpokenText face="medium" style={styles.text}>
      {text}
    </SpokenText>
    <RetryButton onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8 },
  inset: { paddingHorizontal: pageInset },
  text: { flex: 1 },
});
