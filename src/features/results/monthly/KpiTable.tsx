import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

import type { KpiLine, StaffKpiRow } from './staffKpi';

/** One line below its KPI; what the service has left out leaves its column empty. */
const Line = ({ title, personal, store, compare_nt, compare_kv }: KpiLine) => (
  <View accessible style={styles.line}>
    <Text size={FontSizes.micro} color={Colors.warm_grey} style={[styles.name, styles.label]}>
      {title}
    </Text>
    {[personal, store, compare_nt, compare_kv].map((cell, column) => (
      <Text
        key={column}
        size={FontSizes.micro}
        color={cell?.color}
        style={[styles.cell, column < 2 ? styles.wide : styles.narrow]}
      >
        {cell?.value}
      </Text>
    ))}
  </View>
);

export const KpiTableHead = () => (
  <View style={[styles.line, styles.head]}>
    <Text face="demiBold" style={styles.name}>
      KPI
    </Text>
    {['Cá nhân', 'Nhà thuốc', 'So với NT', 'So với KV'].map((title, column) => (
      <Text
        key={title}
        face="demiBold"
        size={FontSizes.micro}
        style={[styles.cell, column < 2 ? styles.wide : styles.narrow]}
      >
        {title}
      </Text>
    ))}
  </View>
);

export const KpiRow = ({ title, actually, goal, percent }: StaffKpiRow) => (
  <View style={styles.row}>
    <Text face="bold">{title}</Text>
    {actually ? <Line {...actually} /> : null}
    {goal ? <Line title={goal.title} personal={{ value: goal.personal, color: Colors.green }} /> : null}
    {percent ? <Line {...percent} /> : null}
  </View>
);

const styles = StyleSheet.create({
  head: { marginHorizontal: pageInset, borderBottomWidth: 1, borderBottomColor: Colors.dark },
  row: { paddingVertical: 8, borderBottomWidth: 1, borderBottomColor: Colors.greyBorder },
  line: { flexDirection: 'row', alignItems: 'center', paddingVertical: 4 },
  name: { width: 90 },
  label: { paddingRight: 8, textAlign: 'right' },
  cell: { textAlign: 'center' },
  wide: { flex: 1 },
  narrow: { width: 50 },
});
