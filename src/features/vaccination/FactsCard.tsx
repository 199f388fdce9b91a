import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  title?: string;
  /** What is known, by what it is called. */
  facts: Record<string, string | null | undefined>;
}

export const FactsCard = ({ title, facts }: Props) => (
  <Card style={styles.card}>
    {title ? (
      <Text role="heading" face="demiBold" size={FontSizes.medium} color={Colors.blue}>
        {title}
      </Text>
    ) : null}
    {Object.entries(facts).map(([text, value]) => (
      <TextValueSpaceBetween key={text} containerStyle={styles.fact} text={text} value={value} />
    ))}
  </Card>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: 0 },
  fact: { paddingVertical: 6, borderBottomWidth: 0 },
});
