import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { FontSizes } from '@/components/theme/Fonts';

export interface ShiftEvent {
  isStart: boolean;
  /** "2024-08-05 07:08:09" */
  time?: string | null;
}

export const ShiftEventRow = ({ isStart, time }: ShiftEvent) => (
  <View
    style={styles.row}
    accessible
    accessibilityLabel={`${isStart ? 'Vào ca' : 'Kết thúc ca'} ${clock(time)}`}
  >
    <Text face="demiBold" size={FontSizes.medium}>
      {clock(time)}
    </Text>
    <Icon
      materialIcon={isStart ? 'clock-start' : 'clock-end'}
      size={30}
      color={isStart ? Colors.primaryKeyColor : Colors.red}
    />
  </View>
);

/** "07 giờ 08 phút" */
const clock = (time: ShiftEvent['time']) => (time ? dayjs(time).format('HH [giờ] mm [phút]') : '');

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
});
