import { StyleSheet } from 'react-native';

import { Card } from '@/components/Card';
import { TextValueSpaceBetween } from '@/components/details/TextValueSpaceBetween';
import { Text } from '@/components/Text';
import { FontSizes } from '@/config/theme/Fonts';

interface Props {
  title: string;
  lines: readonly (readonly [label: string, value: string])[];
}

/** Some figures that belong together. */
export const FigureCard = ({ title, lines }: Props) => (
  <Card>
    <Text role="heading" face="bold" size={FontSizes.medium}>
      {title}
    </Text>
    {lines.map(([label, value], index) => (
      <TextValueSpaceBetween
        key={label}
        text={label}
        value={value}
        containerStyle={index === lines.length - 1 && styles.last}
      />
    ))}
  </Card>
);

const styles = StyleSheet.create({ last: { borderBottomWidth: 0 } });
