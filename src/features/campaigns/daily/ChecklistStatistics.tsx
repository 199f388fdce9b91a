/*
 * Shows a table with one row per store: its code, then finished out of total tasks for the store
 * managers and for the pharmacists. The rows come from a query on the given date, and heading and
 * rows share one Row component so that their columns line up.
 */
import { StyleSheet, View } from 'react-native';

import { listOfQuery } from '@/components/lists/listOfQuery';
import { RowList } from '@/components/lists/RowList';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useCallQuery } from '@/data/useCallQuery';

import { StatisticsApi } from './checklistApi';

/** How much of a day's work each store has done. */
export function ChecklistStatistics({ date }: { date: string }) {
  // The date is part of the query's variables, so another day asks for its own figures.
  const statistics = useCallQuery(StatisticsApi, { date });
  return (
    <View style={styles.page}>
      <RowList
        source={listOfQuery(statistics, statistics.data, ({ store_code }) => store_code)}
        empty={<View />}
        header={
          statistics.data?.length ? (
            <Row isHead cells={['STORE', 'STORE MANAGER', 'PHARMACIST']} />
          ) : undefined
        }
        contentContainerStyle={styles.table}
        renderItem={(store) => (
          <Row
            cells={[
              store.store_code,
              `${store.completed_store_manager_tasks}/${store.total_store_manager_tasks}`,
              `${store.completed_pharmacist_tasks}/${store.total_pharmacist_tasks}`,
            ]}
          />
        )}
      />
    </View>
  );
}

/**
 * accessible makes a row one element for screen readers, so a store's code is read together with
 * its figures. The index serves as key because the cells keep their order.
 */
const Row = ({ cells, isHead = false }: { cells: readonly string[]; isHead?: boolean }) => (
  <View accessible style={[styles.row, isHead && styles.head]}>
    {cells.map((cell, index) => (
      <Text key={index} face={isHead ? 'demiBold' : 'regular'} color={Colors.dark} style={styles.cell}>
        {cell}
      </Text>
    ))}
  </View>
);

/**
 * Rows leave out their top border, since the bottom border of the row above already draws that
 * line; the heading has none above it and adds its own.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  table: { paddingHorizontal: pageInset },
  row: {
    flexDirection: 'row',
    borderWidth: 1,
    borderTopWidth: 0,
    borderColor: Colors.greyBorder,
  },
  head: { borderTopWidth: 1, backgroundColor: Colors.iceBlue },
  cell: {
    flex: 1,
    paddingVertical: 12,
    paddingHorizontal: 6,
    textAlign: 'center',
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderLeftColor: Colors.greyBorder,
  },
});
