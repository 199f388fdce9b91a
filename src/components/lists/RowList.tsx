import {
  useLayoutEffect,
  useRef,
  useState,
  type ComponentProps,
  type ReactElement,
  type ReactNode,
} from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { isAlreadyShown } from '@/data/AlreadyShownError';
import { useReturn } from '@/navigation/useReturn';
import { RefreshControl } from '@/platform/RefreshControl';
import { useFieldsInSight } from '@/platform/useFieldsInSight';

import { useFilterNews } from '../filters/filterNews';
import type { MaterialIconName } from '../icons/Icon';
import { EmptyView } from '../states/EmptyView';
import { LoadingData } from '../states/LoadingData';
import { Spinner } from '../states/Spinner';
import { Title } from '../Title';
import { useOnChange } from '../utils/useOnChange';
import type { ListSource } from './ListSource';
import { LoadFailed } from './LoadFailed';
import { LoadFailedRow } from './LoadFailedRow';

export interface RowListProps<Row> {
  source: ListSource<Row>;
  renderItem: (row: Row, index: number) => ReactNode;
  /** Said when the service holds no rows. */
  emptyText?: string;
  emptyIcon?: MaterialIconName;
  /** Drawn in place of the icon and the text. */
  empty?: ReactElement;
  /** The day, or whatever else rows have in common: they stand together below it, where the first of them is. */
  headingOf?: (row: Row) => string | null | undefined;
  /** Stands above the rows and scrolls away with them. */
  header?: ReactElement;
  /** Stands below the last row. */
  footer?: ReactElement;
  /** The latest row is the last one: it stays in sight, with what stands below it. */
  showsEnd?: boolean;
  contentContainerStyle?: ComponentProps<typeof FlatList>['contentContainerStyle'];
}

interface ListItemProps<Row> {
  row: Row;
  index: number;
  heading?: string | null;
  render: RowListProps<Row>['renderItem'];
  /** Given to the last row of all. */
  onDrawn?: (row: Row) => void;
}

/** The list redraws its cells at every step of a scroll; a component of its own keeps what a row has drawn. */
function ListItem<Row>({ row, index, heading, render, onDrawn }: ListItemProps<Row>) {
  useLayoutEffect(() => onDrawn?.(row), [row, onDrawn]);
  return (
    <>
      {heading ? (
        <Title role="heading" style={styles.heading}>
          {heading}
        </Title>
      ) : null}
      {render(row, index)}
    </>
  );
}

function groupRows<Row>(rows: readonly Row[], headingOf: (row: Row) => string | null | undefined) {
  const groups = new Map<string, Row[]>();
  for (const row of rows) {
    const heading = headingOf(row) ?? '';
    const group = groups.get(heading);
    if (group) group.push(row);
    else groups.set(heading, [row]);
  }
  return [...groups.values()].flat();
}

/**
 * Rows from edge to edge that load on as they are scrolled, renew when pulled down, and say when a load has failed.
 */
export function RowList<Row>({
  source,
  renderItem,
  emptyText,
  emptyIcon,
  empty,
  headingOf,
  header,
  footer,
  showsEnd = false,
  contentContainerStyle,
}: RowListProps<Row>) {
  const list = useRef<FlatList<Row>>(null);
  const height = useRef(0);
  const lastDrawn = useRef<Row>(undefined);
  /** The first row of the list that was scrolled. */
  const [scrolled, setScrolled] = useState<Row>();
  const { keyOf, loading, failure, isLoaded, refresh, retry, loadNext } = source;
  const rows = headingOf ? groupRows(source.rows, headingOf) : source.rows;
  // The dialog that says why is up already.
  const failed = failure && !isAlreadyShown(failure.error) ? failure : null;

  function insteadOfRows() {
    if (loading) return <LoadingData />;
    if (failed) return <LoadFailed error={failed.error} onRetry={retry} />;
    return isLoaded && !failure ? (empty ?? <EmptyView icon={emptyIcon} text={emptyText} />) : null;
  }

  /** Rows that were there before the first page, such as an earlier choice, have its load below them too. */
  function belowRows() {
    if (loading && loading !== 'refresh') return <Spinner style={styles.next} />;
    return failed && failed.of !== 'refresh' ? <LoadFailedRow hasInset onRetry={retry} /> : null;
  }

  function headingAt(index: number) {
    const [before, row] = [rows[index - 1], rows[index]];
    const heading = row && headingOf?.(row);
    return before && headingOf?.(before) === heading ? null : heading;
  }

  useReturn(() => source.renew?.());
  useFilterNews(() => source.renew?.());

  const hasRows = rows.length > 0;
  const [firstRow, lastRow] = [rows[0], rows.at(-1)];
  const firstKey = firstRow && keyOf(firstRow);
  useOnChange(firstKey, (_, keyBefore) => {
    const isPushedDown = keyBefore != null && rows.some((row) => keyOf(row) === keyBefore);
    // Who has just created something sees it, however far the list was scrolled.
    if (isPushedDown && !showsEnd) list.current?.scrollToOffset({ offset: 0, animated: false });
  });
  const noteDrawn = (row: Row) => {
    lastDrawn.current = row;
  };
  return (
    <>
      {/* In sight, however far the list is scrolled: its rows are those of before. */}
      {hasRows && failed?.of === 'refresh' ? <LoadFailedRow hasInset onRetry={retry} /> : null}
      <FlatList
        ref={list}
        testID="paged-list"
        // Browsers scroll with keys what has the focus.
        tabIndex={0}
        style={styles.list}
        contentContainerStyle={[styles.content, !hasRows && styles.stretched, contentContainerStyle]}
        data={rows}
        keyExtractor={(row, index) => String(keyOf(row) ?? `#${index}`)}
        renderItem={({ item, index }) => (
          <ListItem
            row={item}
            index={index}
            heading={headingAt(index)}
            render={renderItem}
            onDrawn={item === lastRow ? noteDrawn : undefined}
          />
        )}
        onLayout={({ nativeEvent }) => {
          height.current = nativeEvent.layout.height;
        }}
        onContentSizeChange={(_, rowsHeight) => {
          if (showsEnd) list.current?.scrollToEnd();
          // Nobody can scroll to the end of a page that leaves room for the next. Its rows are drawn a few at a time.
          if (hasRows && lastDrawn.current === lastRow && rowsHeight < height.current) loadNext();
        }}
        onScroll={() => setScrolled(firstRow)}
        onEndReached={() => loadNext()}
        // Half a screen before its end, the next page is asked for; but none for who only looks at the first rows.
        onEndReachedThreshold={hasRows && scrolled === firstRow ? 0.5 : 0}
        // Few rows at a time, so that each fits into a frame: a thousand rows scroll smoothly on a weak phone.
        maxToRenderPerBatch={4}
        windowSize={7}
        refreshControl={
          <RefreshControl
            refreshing={loading === 'refresh'}
            onRefresh={refresh}
            colors={[Colors.primaryKeyColor]}
            tintColor={Colors.primaryKeyColor}
          />
        }
        keyboardShouldPersistTaps="handled"
        {...useFieldsInSight(list)}
        ListHeaderComponent={header}
        ListEmptyComponent={insteadOfRows()}
        ListFooterComponent={
          hasRows ? (
            <>
              {belowRows()}
              {footer}
              <View style={styles.clearance} />
            </>
          ) : null
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { paddingVertical: 5 },
  stretched: { flexGrow: 1 },
  next: { padding: 16 },
  // The last row can be scrolled clear of a floating button.
  clearance: { height: 70 },
  heading: { paddingHorizontal: pageInset, paddingTop: 16, paddingBottom: 8 },
});
