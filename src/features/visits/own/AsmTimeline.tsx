import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { TimelineItem } from '@/components/details/TimelineItem';
import { Icon } from '@/components/icons/Icon';
import { ColorCircleView } from '@/components/media/ColorCircleView';
import { storePlace } from '@/components/stores/StoreListItem';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

import type { VisitEvent } from './recordVisit';

const Diamond = () => (
  <View style={styles.marker}>
    <View style={styles.diamond} />
  </View>
);

/** Where the day's way begins. */
export const AsmTimelineStart = () => (
  <View style={styles.step}>
    <TimelineItem
      marker={
        <View style={styles.marker}>
          <Icon materialIcon="flag-variant-outline" size={30} color={Colors.dark} />
        </View>
      }
    >
      <View style={styles.runner}>
        <Icon materialIcon="run" size={30} color={Colors.dark} />
      </View>
    </TimelineItem>
  </View>
);

/** One coming to a store, or leaving of it. */
export function AsmTimelineRow({ created_at, db_status, store }: VisitEvent) {
  const isComing = db_status === 1;
  return (
    <View style={styles.step}>
      <TimelineItem marker={<Diamond />}>
        <View
          accessible
          style={[styles.card, { borderColor: isComing ? Colors.primaryKeyColor : Colors.red }]}
        >
          <View style={styles.head}>
            <Text face="medium" size={FontSizes.medium} color={Colors.dark} style={styles.time}>
              {dateText(created_at, 'HH:mm')}
            </Text>
            <Text color={isComing ? Colors.blue : Colors.red}>{isComing ? 'Check in' : 'Check out'}</Text>
            <ColorCircleView size={10} color={isComing ? Colors.blue : Colors.red} />
          </View>
          <Text color={Colors.dark}>{store ? storePlace(store) : null}</Text>
        </View>
      </TimelineItem>
    </View>
  );
}

/** Where it goes on. */
export const AsmTimelineEnd = ({ children }: { children?: ReactNode }) => (
  <View style={styles.step}>
    <TimelineItem isLast marker={<Diamond />}>
      {children}
    </TimelineItem>
  </View>
);

const styles = StyleSheet.create({
  step: { paddingLeft: 24, paddingRight: 32 },
  marker: { width: 30, alignItems: 'center' },
  diamond: {
    width: 14,
    height: 14,
    margin: 3,
    borderWidth: 1,
    borderColor: Colors.dark,
    backgroundColor: Colors.dark,
    transform: [{ rotate: '45deg' }],
  },
  runner: { paddingTop: 24 },
  card: { padding: 12, gap: 4, borderWidth: 1, borderRadius: Corners.control, backgroundColor: Colors.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  time: { flex: 1 },
});
