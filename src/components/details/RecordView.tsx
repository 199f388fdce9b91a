import type { ReactNode } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import type { GraphQuery } from '@/data/graphql/useGraphQuery';
import { useReturn } from '@/navigation/useReturn';
import { RefreshControl } from '@/platform/RefreshControl';

import { ScrollBody } from '../frame/ScrollBody';
import { LoadFailed } from '../lists/LoadFailed';
import { LoadFailedRow } from '../lists/LoadFailedRow';
import { EmptyView } from '../states/EmptyView';
import { LoadingData } from '../states/LoadingData';

interface Props<Data> {
  /** Comes from `useGraphQuery` or `useCallQuery`. */
  query: GraphQuery<unknown>;
  /** What the query's answer holds of the record. */
  record: Data | null | undefined;
  /** Said when the service has no such record. */
  emptyText?: string;
  /** Stands there in place of that text. */
  empty?: ReactNode;
  /** Scrolls with the record, and stays while there is none. */
  header?: ReactNode;
  contentContainerStyle?: ViewStyle;
  children: (record: Data) => ReactNode;
}

/** A page about one record, which is renewed when pulled down, and says when its load has failed. */
export function RecordView<Data>({
  query: { isLoading, error, reload },
  record,
  emptyText,
  empty,
  header,
  contentContainerStyle,
  children,
}: Props<Data>) {
  // The dialog that says why is up already.
  const hasFailed = Boolean(error) && !isAlreadyShown(error);
  useReturn(reload);

  function insteadOfRecord() {
    if (isLoading) return <LoadingData />;
    if (hasFailed) return <LoadFailed error={error} onRetry={reload} />;
    if (error) return null;
    return empty === undefined ? <EmptyView text={emptyText} /> : empty;
  }

  return (
    <ScrollBody
      contentContainerStyle={[styles.page, contentContainerStyle]}
      refreshControl={
        <RefreshControl
          refreshing={isLoading && record != null}
          onRefresh={reload}
          colors={[Colors.primaryKeyColor]}
          tintColor={Colors.primaryKeyColor}
        />
      }
    >
      {header}
      {record == null ? (
        insteadOfRecord()
      ) : (
        <>
          {hasFailed ? <LoadFailedRow onRetry={reload} /> : null}
          {children(record)}
        </>
      )}
    </ScrollBody>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } });
