import dayjs from 'dayjs';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/components/icons/Icon';
import { ColorCircleView } from '@/components/media/ColorCircleView';
import { Text } from '@/components/Text';
import { Colors } from '@/components/theme/Colors';
import { Touchable } from '@/components/Touchable';

import { ShiftTime } from '../ShiftTime';
import { workedTimeText } from '../shiftTexts';
import { lookOfStatus } from '../workingShiftUtils';

interface Props extends ComponentProps<typeof ShiftTime> {
  date?: string | null;
  status?: number | null;
  place?: string | null;
  workedSeconds?: number | null;
  onPress: () => void;
}

/** A worked shift on the line of time, in the colour of what became of it. */
export function HistoryWorkingShiftItem({ date, status, place, shift, workedSeconds, onPress }: Props) {
  const { color, tint, icon } = lookOfStatus(status);
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.line}>
        <ColorCircleView size={16} color={tint} style={[styles.node, { borderColor: color }]}>
          {color ? <ColorCircleView size={6} color={color} /> : null}
        </ColorCircleView>
      </View>
      <View style={styles.shift}>
        <Text color={color && Colors.white} style={[styles.date, { backgroundColor: color }]}>
          {date ? dayjs(date).format('DD-MM-YYYY') : ''}
        </Text>
        <Text face="bold">{place}</Text>
        <ShiftTime shift={shift} />
      </View>
      <View style={styles.worked}>
        <Text face="bold" color={color} style={styles.time}>
          {workedTimeText(workedSeconds)}
        </Text>
        <Icon materialIcon={icon} color={color} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingRight: 12 },
  line: { width: 20, borderRightWidth: 2, borderRightColor: Colors.greyBorder },
  node: { position: 'absolute', top: 12, right: -9, borderWidth: 1, backgroundColor: Colors.white },
  shift: { flex: 1, gap: 4, paddingVertical: 10, alignItems: 'flex-start' },
  date: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 4, overflow: 'hidden' },
  worked: { maxWidth: '34%', flexDirection: 'row', alignItems: 'center', gap: 6 },
  time: { flexShrink: 1, textAlign: 'right' },
});
