import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Text } from '../Text';
import { Title } from '../Title';
import { roundedValue } from '../utils/numbers';

interface TextValueSpaceBetweenProps {
  text: string;
  value?: string | number | null;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** One line of a detail card: what it is, and its value at the right. */
export const TextValueSpaceBetween = ({
  text,
  value,
  containerStyle,
  textStyle,
  valueStyle,
}: TextValueSpaceBetweenProps) => (
  <View accessible style={[styles.row, containerStyle]}>
    <Text size={FontSizes.medium} color={Colors.gray_text_rgba} style={[styles.text, textStyle]}>
      {text}
    </Text>
    <Title numberOfLines={5} style={[styles.value, valueStyle]}>
      {roundedValue(value)}
    </Title>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 15,
    borderBottomWidth: 1,
    borderBottomColor: Colors.pinkishGrey30,
  },
  text: { flexShrink: 1 },
  value: { maxWidth: '60%', flexShrink: 0, textAlign: 'right' },
});
