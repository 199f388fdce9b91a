import { StyleSheet, View } from 'react-native';

import { PulseRipple } from '@/components/media/PulseRipple';
import { RetryButton } from '@/components/states/RetryButton';
import { Spinner } from '@/components/states/Spinner';
import { storePlace, type ListedStore } from '@/components/stores/StoreListItem';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

interface Props {
  store: ListedStore | null;
  isSearching: boolean;
  /** Given when it isn't known which store stands here. */
  onRetry?: () => void;
}

/** The store that is visited. */
export const AsmStoreBar = ({ store, isSearching, onRetry }: Props) => (
  <View style={styles.bar}>
    <PulseRipple size={5} color={Colors.red} />
    <View style={styles.texts}>
      {onRetry ? <Text color={Colors.red2}>Chưa tìm được cửa hàng quanh bạn</Text> : null}
      <Text color={Colors.dark} numberOfLines={1}>
        {store ? storePlace(store) : null}
      </Text>
    </View>
    {isSearching ? <Spinner size="small" accessibilityLabel="Đang tìm cửa hàng" /> : null}
    {onRetry ? <RetryButton onPress={onRetry} /> : null}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: pageInset,
    paddingVertical: 4,
    borderBottomWidth: 1,
    borderBottomColor: Colors.divider,
  },
  texts: { flex: 1 },
});
