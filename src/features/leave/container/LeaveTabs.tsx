import { StyleSheet, View } from 'react-native';

import { LoadFailedRow } from '@/components/lists/LoadFailedRow';
import { Spinner } from '@/components/states/Spinner';
import { TabBar, type TabBarProps } from '@/components/tabs/TabBar';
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
  if (isLoading) return <Spinner style={styles.spinner} />;
  return error && !isAlreadyShown(error) ? (
    <LoadFailedRow hasInset text="Lỗi kết nối máy chủ" onRetry={reload} />
  ) : null;
}

const styles = StyleSheet.create({
  tabs: { alignSelf: 'center', width: '75%', marginTop: -30, marginBottom: 6 },
  spinner: { minHeight: 44 },
});
