import type { ComponentProps, ReactElement, ReactNode } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, View } from 'react-native';

import { isAlreadyShown } from '@/data/AlreadyShownError';
import { RefreshControl } from '@/platform/RefreshControl';

import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { Colors } from '../theme/Colors';
import type { ListSource } from './ListSource';
import { LoadFailed } from './LoadFailed';

interface Props<Row> {
  source: ListSource<Row>;
  renderItem: (row: Row, index: number) => ReactNode;
  /** Said when the service holds no rows. */
  emptyText?: string;
  emptyIcon?: ComponentProps<typeof Icon>['materialIcon'];
  /** Drawn in place of the icon and the text. */
  empty?: ReactElement;
  /** Stands above the rows and scrolls away with them. */
  header?: ReactElement;
  contentContainerStyle?: ComponentProps<typeof FlatList>['contentContainerStyle'];
}

/** Rows that load on as they are scrolled, renew when pulled down, and say when a load has failed. */
export function PagedList<Row>({
  source,
  renderItem,
  emptyText = 'Không có dữ liệu',
  emptyIcon = 'information-outline',
  empty,
  header,
  contentContainerStyle,
}: Props<Row>) {
  const { rows, keyOf, loading, failure, isLoaded, refresh, retry, loadNext } = source;
  // The dialog that says why is up already.
  const failed = failure && !isAlreadyShown(failure.error) ? failure : null;

  function instead() {
    if (loading) return <ActivityIndicator size="large" color={Colors.primaryKeyColor} />;
    if (failed) return <LoadFailed error={failed.error} onRetry={retry} />;
    if (!isLoaded || failure) return null;
    if (empty) return empty;
    return (
      <>
        <Icon materialIcon={emptyIcon} size={64} color={Colors.grayIcon} />
        <Text color={Colors.warm_grey} style={styles.empty}>
          {emptyText}
        </Text>
      </>
    );
  }

  return (
    <FlatList
      testID="paged-list"
      style={styles.list}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      data={rows}
      keyExtractor={(row, index) => String(keyOf(row) ?? `#${index}`)}
      renderItem={({ item, index }) => <>{renderItem(item, index)}</>}
      onEndReached={loadNext}
      onEndReachedThreshold={0.5}
      refreshControl={
        <RefreshControl
          refreshing={loading === 'refresh'}
          onRefresh={refresh}
          colors={[Colors.primaryKeyColor]}
          tintColor={Colors.primaryKeyColor}
        />
      }
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      ListHeaderComponent={
        <>
          {header}
          {rows.length > 0 && failed?.of === 'refresh' ? <LoadFailed isRow onRetry={retry} /> : null}
        </>
      }
      ListEmptyComponent={<View style={styles.instead}>{instead()}</View>}
      ListFooterComponent={
        rows.length === 0 ? null : loading === 'next' ? (
          <ActivityIndicator style={styles.next} color={Colors.primaryKeyColor} />
        ) : failed?.of === 'next' ? (
          <LoadFailed isRow onRetry={retry} />
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1 },
  instead: { flex: 1, minHeight: 240, padding: 24, gap: 12, alignItems: 'center', justifyContent: 'center' },
  empty: { textAlign: 'center' },
  next: { padding: 16 },
});
