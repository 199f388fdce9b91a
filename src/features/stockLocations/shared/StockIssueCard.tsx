import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/Card';
import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { joinKnown } from '@/components/utils/joinKnown';
import { Colors } from '@/config/theme/Colors';

import { SolvedChip } from './SolvedChip';

interface Props {
  /** What was found wrong, if anything. */
  issue?: string;
  isSolved?: boolean;
  product?: string | null;
  location?: string | null;
  time?: string | null;
  onPress: () => void;
}

/** A product's place that was checked. */
export const StockIssueCard = ({ issue, isSolved = false, product, location, time, onPress }: Props) => (
  <Card onPress={onPress} style={styles.card}>
    <View style={styles.texts}>
      {issue || isSolved ? (
        <View style={styles.head}>
          <Text face="demiBold" color={Colors.red2}>
            {issue}
          </Text>
          {isSolved ? <SolvedChip /> : null}
        </View>
      ) : null}
      <Title>{joinKnown([product, location])}</Title>
      <Text color={Colors.warm_grey}>{time}</Text>
    </View>
    <Icon materialIcon="chevron-right" size={24} color={Colors.warm_grey} />
  </Card>
);

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
});
