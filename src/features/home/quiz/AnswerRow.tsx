import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Touchable } from '@/components/Touchable';

interface Props {
  text: string;
  isChosen: boolean;
  color: string;
  /** A big tick at the end: chosen, and right. */
  isHit?: boolean;
  /** Without it the row only shows. */
  onPress?: () => void;
}

export const AnswerRow = ({ text, isChosen, color, isHit = false, onPress }: Props) => (
  <Touchable
    disabled={!onPress}
    onPress={onPress}
    accessibilityRole="checkbox"
    accessibilityState={{ checked: isChosen, disabled: !onPress }}
    style={styles.row}
  >
    <View style={[styles.mark, isChosen && styles.chosen]}>
      {isChosen ? <Icon materialIcon="check" size={16} color={Colors.white} /> : null}
    </View>
    <Text size={FontSizes.medium} color={color} style={styles.text}>
      {text}
    </Text>
    {isHit ? <Icon materialIcon="check-bold" size={28} color={Colors.blue_50_104_173} /> : null}
  </Touchable>
);

const styles = StyleSheet.create({
  row: { minHeight: 48, paddingVertical: 6, flexDirection: 'row', alignItems: 'center', gap: 12 },
  mark: {
    width: 24,
    height: 24,
    borderRadius: 12,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: Colors.gray_D9D9D9,
    backgroundColor: Colors.white,
  },
  chosen: { borderColor: Colors.blue_50_104_173, backgroundColor: Colors.blue_50_104_173 },
  text: { flex: 1 },
});
