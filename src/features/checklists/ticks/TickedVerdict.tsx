/*
 * Shows a recorded tick as a card with the criterion's name and its note. The coloured edge and
 * the checkbox both follow from db_status.
 */
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';

import type { Verdict } from '../CheckKind';
import { RecordedNote } from '../detail/RecordedNote';

/** Failed, passed, and not applicable. */
const edges = [Colors.red2, Colors.blue, Colors.white];

/**
 * db_status is the index into edges: 0 is red, 1 blue, 2 white, and null or undefined falls back
 * to 2. Just 1 gets the checked icon, so the edge alone tells failed from not applicable.
 */
export function TickedVerdict({ verdict }: { verdict: Verdict }) {
  const { db_status, description, storeQualityControlQuestion, question } = verdict;
  return (
    <Card style={[styles.card, { borderLeftColor: edges[db_status ?? 2] }]}>
      <View style={styles.head}>
        <Text color={Colors.dark} style={styles.name}>
          {storeQualityControlQuestion?.name ?? question}
        </Text>
        <Icon
          icon={db_status === 1 ? 'checkbox-checked' : 'checkbox-unchecked'}
          color={Colors.gray_187_187_187}
        />
      </View>
      <RecordedNote note={description} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { borderLeftWidth: 5 },
  head: { flexDirection: 'row', gap: 10 },
  name: { flex: 1 },
});
