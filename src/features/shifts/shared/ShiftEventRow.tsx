/*
 * Draws one start or end of a shift with its time, or as not recorded where there is no time.
 * ShiftCard also uses it without a time, for an end that is lacking.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

export interface ShiftEvent {
  isStart: boolean;
  /** "2024-08-05 07:08:09"; none if it has not been recorded. */
  time?: string | null;
}

export function ShiftEventRow({ isStart, time }: ShiftEvent) {
  // The kind of event picks the colour, but a missing time overrides it with grey. "2024-08-05
  // 07:08:09" reads "07 giờ 08 phút" in the default text colour, with only the label and icon
  // coloured.
  const recordedColor = isStart ? Colors.primaryKeyColor : Colors.red;
  const color = time ? recordedColor : Colors.warm_grey;
  return (
    <View style={styles.row} accessible>
      <Text face="demiBold" size={FontSizes.medium} color={time ? undefined : color} style={styles.time}>
        {dateText(time, 'HH [giờ] mm [phút]') || 'Chưa ghi nhận'}
      </Text>
      <Text color={color}>{isStart ? 'Vào ca' : 'Kết thúc ca'}</Text>
      <Icon materialIcon={isStart ? 'clock-start' : 'clock-end'} size={30} color={color} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 8, paddingHorizontal: 12 },
  time: { flex: 1 },
});
