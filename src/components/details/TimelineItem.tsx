import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

interface TimelineItemProps {
  /** Stands in place of the dot. */
  marker?: ReactNode;
  /** The line ends here. */
  isLast?: boolean;
  children: ReactNode;
}

/** One event of a history, on the line that joins it to the next. */
export const TimelineItem = ({ marker, isLast = false, children }: TimelineItemProps) => (
  <View style={styles.item}>
    <View style={styles.rail}>
      {marker ?? <View style={styles.dot} />}
      {!isLast && <View style={styles.line} />}
    </View>
    <View style={[styles.body, isLast && styles.last]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: 12 },
  rail: { minWidth: 14, alignItems: 'center', gap: 4, paddingTop: 3 },
  dot: {
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 4,
    borderColor: Colors.primaryKeyColor,
    backgroundColor: Colors.white,
  },
  line: { flex: 1, width: 2, borderRadius: 1, backgroundColor: Colors.greyBorder },
  body: { flex: 1, gap: 4, paddingBottom: 20 },
  last: { paddingBottom: 0 },
});
