import { StyleSheet } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { pageInset } from '@/config/theme/Shapes';

import { Text } from '../Text';
import { RoundTick } from '../icons/RoundTick';
import { Touchable } from '../Touchable';

interface Props {
  label: string | null | undefined;
  /** Stands beside the label, in red. */
  note?: string | null;
  isPicked: boolean;
  /** Rows that can be picked together show an empty tick too. */
  isSeveral?: boolean;
  onPress: () => void;
}

export const PickerRow = ({ label, note, isPicked, isSeveral = false, onPress }: Props) => (
  <Touchable
    accessibilityRole={isSeveral ? 'checkbox' : 'radio'}
    accessibilityState={{ checked: isPicked }}
    onPress={onPress}
    style={styles.row}
  >
    <Text size={FontSizes.medium} style={styles.label}>
      {label || 'Chưa có tên'}
      {note ? <Text size={FontSizes.medium} color={Colors.red2}>{` - ${note}`}</Text> : null}
    </Text>
    {isPicked || isSeveral ? <RoundTick isTicked={isPicked} /> : null}
  </Touchable>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: pageInset,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.grayBorder,
    backgroundColor: Colors.white,
  },
  label: { flex: 1 },
});
