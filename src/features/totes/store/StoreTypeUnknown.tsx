import { StyleSheet, View } from 'react-native';

import { PageSpinner } from '@/components/states/PageSpinner';
import { RetryButton } from '@/components/states/RetryButton';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import { RULES_UNKNOWN } from './storeTotes';

interface Props {
  hasStore: boolean;
  isLoading: boolean;
  onRetry: () => void;
}

/** Until it is known whether the store scans seals, a seal would be taken for a tote. */
export const StoreTypeUnknown = ({ hasStore, isLoading, onRetry }: Props) =>
  isLoading ? (
    <PageSpinner />
  ) : (
    <View style={styles.box}>
      <Text color={Colors.red2} style={styles.text}>
        {hasStore ? RULES_UNKNOWN : 'Vui lòng chọn cửa hàng trước khi nhập tote. Chạm "CẬP NHẬT" ở trên.'}
      </Text>
      {hasStore ? <RetryButton onPress={onRetry} /> : null}
    </View>
  );

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: 12, margin: pageInset },
  text: { flex: 1 },
});
