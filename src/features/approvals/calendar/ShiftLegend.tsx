/*
 * Lists what each dot colour stands for, as a wrapping row of small circles with a text beside
 * each. The entries come from one constant array, so a further meaning needs a line there and no
 * new markup.
 */
import { StyleSheet, View } from 'react-native';

import { ColorCircleView } from '@/components/media/ColorCircleView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

/**
 * The text serves as React key too, so no two entries may share one.
 */
const meanings = [
  { color: Colors.primaryKeyColor, text: 'Ngày công' },
  { color: '#00ff00', text: 'Nghỉ phép' },
  { color: Colors.orange, text: 'Chưa hoàn thành' },
  { color: Colors.red, text: 'Vắng mặt' },
];

/** What the colours of the calendar's dots mean. */
export const ShiftLegend = () => (
  <View style={styles.meanings}>
    {meanings.map(({ color, text }) => (
      <View key={text} style={styles.meaning}>
        <ColorCircleView size={10} color={color} />
        <Text color={Colors.warm_grey}>{text}</Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  meanings: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 10,
    rowGap: 4,
    paddingHorizontal: pageInset,
    paddingVertical: 12,
  },
  meaning: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
