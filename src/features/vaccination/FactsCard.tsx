import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { Facts } from '@/components/details/Facts';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  title?: string;
  /** What is known, by what it is called. */
  facts: Record<string, string | null | undefined>;
}

export const FactsCard = ({ title, facts }: Props) => (
  <Card>
    {title ? (
      <Text role="heading" face="demiBold" size={FontSizes.medium} color={Colors.blue}>
        {title}
      </Text>
    ) : null}
    <Facts facts={Object.entries(facts)} lineStyle={styles.fact} />
  </Card>
);

const styles = StyleSheet.create({
  fact: { paddingVertical: 6, borderBottomWidth: 0 },
});
