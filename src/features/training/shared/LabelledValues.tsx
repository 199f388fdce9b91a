import { StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useRoom } from '@/platform/useRoom';

export type LabelledValue = readonly [label: string, value: string | number | null | undefined];

interface Props {
  values: readonly LabelledValue[];
  /** How many stand side by side. */
  columns?: 1 | 2 | 3;
}

/** What is known of a record, each value below its name. */
export function LabelledValues({ values, columns = 2 }: Props) {
  const fitting = useRoom().isNarrow ? Math.min(columns, 2) : columns;
  return (
    <View style={styles.grid}>
      {values.map(([label, value]) => (
        <View key={label} accessible style={[styles.cell, { width: `${100 / fitting}%` }]}>
          <Text size={FontSizes.micro} color={Colors.warm_grey}>
            {label}
          </Text>
          <Text face="medium" color={Colors.dark}>
            {value}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  cell: { gap: 2, paddingRight: 8 },
});
