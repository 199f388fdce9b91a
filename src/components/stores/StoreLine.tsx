import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { Icon } from '../icons/Icon';
import { RetryButton } from '../states/RetryButton';
import { Spinner } from '../states/Spinner';
import { Text } from '../Text';
import { storePlace, type ListedStore } from './StoreListItem';

interface Props {
  store: ListedStore | null;
  isSearching: boolean;
  /** The phone could not tell where it is. */
  hasNoPosition: boolean;
  /** Given when a new search may help. */
  onRetry?: () => void;
}

/** The store that a form is about, once it is known: without a position, the one that it goes to all the same. */
export function StoreLine({ store, isSearching, hasNoPosition, onRetry }: Props) {
  const problem = hasNoPosition ? 'Lỗi định vị cửa hàng' : store ? null : 'Không tìm thấy cửa hàng';
  return (
    <View style={styles.line}>
      <Icon icon="place" size={18} color={Colors.warm_grey} />
      {isSearching ? (
        <Spinner size="small" accessibilityLabel="Đang tìm cửa hàng" />
      ) : (
        <>
          <View style={styles.text}>
            {problem ? <Text color={Colors.red2}>{problem}</Text> : null}
            {store ? <Text color={Colors.primaryKeyColor}>{storePlace(store)}</Text> : null}
          </View>
          {onRetry ? <RetryButton onPress={onRetry} /> : null}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
