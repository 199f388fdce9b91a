import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import { Icon } from '../icons/Icon';
import { SpokenText } from '../SpokenText';
import { RetryButton } from '../states/RetryButton';

interface Props {
  text?: string;
  onRetry: () => void;
}

/** Says beside what is there that more of it could not be loaded. */
export const LoadFailedRow = ({ text = 'Lỗi kết nối', onRetry }: Props) => (
  <View style={styles.row}>
    <Icon materialIcon="wifi-off" size={20} color={Colors.red2} />
    <SpokenText face="medium" style={styles.text}>
      {text}
    </SpokenText>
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
