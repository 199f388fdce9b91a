import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

interface Props {
  text: string;
  /** Explains the text, once that is pressed. */
  tip: string;
}

/** What a column or a value is called. A press says what is meant by it, the next one takes that away. */
export function TipLabel({ text, tip }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Touchable accessibilityState={{ expanded: isOpen }} onPress={() => setIsOpen(!isOpen)}>
      <View style={styles.label}>
        <Text face="demiBold">{text}</Text>
        <Icon materialIcon={isOpen ? 'chevron-up' : 'chevron-down'} size={18} color={Colors.warm_grey} />
      </View>
      {isOpen ? (
        <Text size={FontSizes.micro} color={Colors.warm_grey}>
          {tip}
        </Text>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  label: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
});
