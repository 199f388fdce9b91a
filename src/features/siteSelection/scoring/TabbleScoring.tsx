import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Line } from '@/components/details/Line';
import { WithFault } from '@/components/inputs/WithFault';
import { Text } from '@/components/Text';
import { formatNumber } from '@/components/utils/numbers';
import type { Edits } from '@/components/utils/useEdits';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { keyOf, type Criterion, type Findings } from './scoringQuery';
import { findingText, ScoringValue } from './ScoringValue';
import { startCase } from './startCase';

interface Props {
  /** The criteria of one group. */
  data: readonly Criterion[];
  findings: Edits<Findings>;
}

/** A group of criteria, with what a good site has and what this one has. */
export const TabbleScoring = ({ data, findings }: Props) => (
  <>
    <Row name={<Text {...titleLook}>List</Text>}>
      <Title>Std. points</Title>
      <Title>Site points</Title>
      <Title>Site check</Title>
    </Row>
    <Line />
    {data.map((criterion) => (
      <Finding key={keyOf(criterion)} criterion={criterion} {...findings} />
    ))}
    <Line />
    <Text face="bold" color={Colors.dark} style={styles.totals}>
      Totals
    </Text>
  </>
);

function Finding({ criterion, form, edit, movedOn }: { criterion: Criterion } & Edits<Findings>) {
  const key = keyOf(criterion);
  const name = startCase(criterion.field);
  return (
    <WithFault title={name} error={movedOn(key, findingText)}>
      <Row name={<Text color={Colors.dark}>{name}</Text>}>
        <Text color={Colors.dark}>{formatNumber(criterion.point_std || 0)}</Text>
        <Text color={Colors.dark}>{formatNumber(criterion.point_site || 0)}</Text>
        <ScoringValue
          criterion={criterion}
          value={form[key] ?? ''}
          onChange={(value) => edit({ [key]: value })}
        />
      </Row>
    </WithFault>
  );
}

const titleLook = { face: 'medium', color: Colors.gray_150_154_167 } as const;

const Title = ({ children }: { children: string }) => (
  <Text {...titleLook} size={FontSizes.micro} style={styles.title}>
    {children}
  </Text>
);

const Row = ({ name, children }: { name: ReactNode; children: ReactNode[] }) => (
  <View style={styles.row}>
    <View style={styles.name}>{name}</View>
    {children.map((cell, index) => (
      <View key={index} style={[styles.cell, index === children.length - 1 && styles.check]}>
        {cell}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2, minHeight: 44, paddingVertical: 4 },
  name: { width: 100 },
  cell: { flex: 1, alignItems: 'center' },
  check: { flex: 1.7 },
  totals: { paddingVertical: 8 },
  title: { textAlign: 'center' },
});
