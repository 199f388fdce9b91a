import type { Fact } from '@/components/details/Facts';
import { Text } from '@/components/Text';

/** What is known of a product, a line each; a line without a value shows that it is missing. */
export const FactLines = ({ facts }: { facts: readonly Fact[] }) =>
  facts.map(([label, value]) => (
    <Text key={label}>
      <Text face="demiBold">{label}</Text> {value}
    </Text>
  ));
