/*
 * Draws one worked shift as a pressable entry on a timeline. The status number is looked up once,
 * and the resulting colours and icon are used for the marker, the date, the worked time and the
 * status words. The shift itself goes on unchanged to ShiftTime, which draws its hours and name.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { TimelineItem } from '@/components/details/TimelineItem';
import { Icon } from '@/components/icons/Icon';
import { ColorCircleView } from '@/components/media/ColorCircleView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { Touchable } from '@/components/Touchable';
import { dateText } from '@/components/utils/dateText';
import { lookOfStatus } from '@/config/shiftStatus';

import { ShiftTime } from './ShiftTime';
import { workedTimeText } from './shiftTexts';

/**
 * Extending the props of ShiftTime keeps `shift` in just the shape that component takes.
 */
interface Props extends ComponentProps<typeof ShiftTime> {
  date?: string | null;
  /**
   * Decides the look only. The words come from `statusText`, so both have to describe the same
   * status.
   */
  status?: number | null;
  /** The status in words. */
  statusText?: string | null;
  place?: string | null;
  workedSeconds?: number | null;
  onPress: () => void;
}

/** A worked shift on the line of time, in the colour of what became of it. */
export function HistoryWorkingShiftItem({
  date,
  status,
  statusText,
  place,
  shift,
  workedSeconds,
  onPress,
}: Props) {
  // There may be no colour: then the marker loses its inner dot, and the date keeps the default
  // text colour, as white would have no coloured ground behind it.
  const { color, tint, icon } = lookOfStatus(status);
  return (
    <Touchable onPress={onPress}>
      <TimelineItem
        marker={
          <ColorCircleView size={16} color={tint} style={{ borderWidth: 1, borderColor: color }}>
            {color ? <ColorCircleView size={6} color={color} /> : null}
          </ColorCircleView>
        }
      >
        <View style={styles.row}>
          <Text color={color && Colors.white} style={[styles.date, { backgroundColor: color }]}>
            {dateText(date, 'DD-MM-YYYY')}
          </Text>
          <Text face="bold" color={color} style={styles.worked}>
            {workedTimeText(workedSeconds)}
          </Text>
          <Icon materialIcon={icon} color={color} />
        </View>
        <View style={styles.row}>
          <Text face="bold" style={styles.place}>
            {place}
          </Text>
          <Text color={color}>{statusText}</Text>
        </View>
        <ShiftTime shift={shift} />
      </TimelineItem>
    </Touchable>
  );
}

/**
 * The worked time and the place each take the free width of their row, which pushes the icon and
 * the status words to the right end.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  date: { paddingHorizontal: 8, paddingVertical: 2, borderRadius: 4, overflow: 'hidden' },
  place: { flex: 1 },
  worked: { flex: 1, textAlign: 'right' },
});
