import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { Text } from '@/components/Text';
import { Title } from '@/components/Title';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { LabelledValues, type LabelledValue } from './LabelledValues';

interface Props {
  /** Above the title: whom the card is about, or its `StatusChip`s. */
  header?: ReactNode;
  /** What the title names. */
  caption?: string;
  title?: string | null;
  values: readonly LabelledValue[];
  columns?: 2 | 3;
  /** Below the values. */
  children?: ReactNode;
  /** The one thing to be done about it. */
  action?: { text: string; onPress: () => void };
  /** For a card that opens as a whole. */
  onPress?: () => void;
}

/** A subject, a class or a registration in a list, whoever looks at it. */
export const TrainingCard = ({
  header,
  caption,
  title,
  values,
  columns,
  children,
  action,
  onPress,
}: Props) => (
  <Card
    onPress={onPress}
    style={styles.card}
    foot={
      action ? (
        <Button {...action} color={Colors.blue_5} style={styles.button} textStyle={styles.buttonText} />
      ) : null
    }
  >
    {header ? <View style={styles.header}>{header}</View> : null}
    {title ? (
      <View>
        {caption ? (
          <Text size={FontSizes.micro} color={Colors.warm_grey}>
            {caption}
          </Text>
        ) : null}
        <Title>{title}</Title>
      </View>
    ) : null}
    <LabelledValues values={values} columns={columns} />
    {children}
  </Card>
);

const styles = StyleSheet.create({
  card: { gap: 10 },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
  button: { minHeight: 44, marginVertical: 0 },
  buttonText: { color: Colors.blue },
});
