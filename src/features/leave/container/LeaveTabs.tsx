import { StyleSheet, View } from 'react-native';

import { RetryButton } from '@/components/states/RetryButton';
import { Spinner } from '@/components/states/Spinner';
import { TabBar, type TabBarProps } from '@/components/tabs/TabBar';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import type { GraphQuery } from '@/data/graphql/useGraphQuery';

interface Props extends TabBarProps {
  /** Tells whether there are any tabs. */
  query: GraphQuery<unknown>;
}

/** The tabs of those who have them, on the lower edge of the card above. */
export function LeaveTabs({ query: { data, isLoading, error, reload }, ...tabs }: Props) {
  if (tabs.titles.length > 0) {
    return (
      <View style={styles.tabs}>
        <TabBar isPill {...tabs} />
      </View>
    );
  }
  if (data) return null;
  if (isLoading) return <Spinner style={styles.state} />;
  return error && !isAlreadyShown(error) ? (
    <View style={[styles.state, styles.failure]}>
      <Text color={Colors.warm_grey}>Lỗi kết nối máy chủ</Text>
      <RetryButton onPress={reload} />
    </View>
  ) : null;
}

const styles = StyleSheet.create({
  tabs: { alignSelf: 'center', width: '75%', marginTop: -30, marginBottom: 6 },
  state: { minHeight: 44 },
  failure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
});
