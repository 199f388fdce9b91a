/*
 * Draws one row for a shift that lies ahead, without any state of its own. The date is formatted
 * here, while the hours arrive as finished text.
 */
import { StyleSheet, View } from 'react-native';

import { GradientView } from '@/components/frame/GradientView';
import { ColorCircleView } from '@/components/media/ColorCircleView';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';

interface Props {
  date?: string | null;
  hours: string;
  title?: string | null;
  place?: string | null;
}

/** A shift to come: when on the left, where on the right. */
export const ComingWorkingShiftItem = ({ date, hours, title, place }: Props) => (
  <View style={styles.row}>
    <View style={styles.when}>
      <ColorCircleView size={10} color={Colors.primaryKeyColor} style={styles.dot} />
      <View style={styles.texts}>
        <Text face="bold">{dateText(date, 'ddd / DD-MM')}</Text>
        <Text color="rgba(48, 51, 58, 0.5)">{hours}</Text>
      </View>
    </View>
    <GradientView colors={['rgba(0, 113, 187, 0.7)', Colors.primaryKeyColor]} style={styles.where}>
      <Text face="bold" color={Colors.white}>
        {title}
      </Text>
      <Text color={Colors.white} numberOfLines={2}>
        {place}
      </Text>
    </GradientView>
    <View style={styles.edge} />
  </View>
);

/**
 * After the padding of 12, two gaps of 8 and the strip of 5, the two parts share the width 1 to 2.
 * A row 393 wide leaves 360, so 120 and 240; one 333 wide leaves 300, where the minimum of 116
 * wins over 100 and the right part gets 184. The strip needs no height, since a row stretches its
 * children.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: 12, paddingVertical: 6, gap: 8 },
  when: { flex: 1, minWidth: 116, flexDirection: 'row', gap: 8 },
  dot: { marginTop: 5 },
  texts: { flex: 1, gap: 2 },
  where: { flex: 2, minHeight: 64, padding: 10, gap: 2, borderRadius: 8 },
  edge: { width: 5, backgroundColor: Colors.primaryKeyColor },
});
