import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { PulseRipple } from '@/components/media/PulseRipple';
import { Text } from '@/components/Text';
import { dateText } from '@/components/utils/dateText';
import { Colors } from '@/config/theme/Colors';
import { Corners, pageInset } from '@/config/theme/Shapes';
import { useToday } from '@/platform/useToday';

interface Props {
  code?: string | null;
  /** Begins to count; without it nobody may. */
  onCount?: () => void;
  /** How far the count has come. */
  children: ReactNode;
}

/** The count that runs in the store, and the way into it. */
export function PeriodCard({ code, onCount, children }: Props) {
  const today = useToday();
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        {code ? (
          <View style={styles.tag}>
            <Text face="medium" color={Colors.white}>
              Đợt : {code}
            </Text>
          </View>
        ) : null}
        <View style={styles.today}>
          <PulseRipple size={5} color={Colors.red} />
          <Text>{dateText(today, 'DD-MM-YYYY')}</Text>
        </View>
      </View>
      {children}
      {onCount ? (
        <Button
          look="pill"
          text="KIỂM KÊ"
          materialIcon="barcode-scan"
          onPress={onCount}
          style={styles.count}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: pageInset,
    paddingBottom: 12,
    gap: 10,
    borderWidth: 1,
    borderRadius: Corners.card,
    borderColor: Colors.greyBorder,
    backgroundColor: Colors.white,
  },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingTop: 10,
    paddingRight: 12,
  },
  tag: {
    flexShrink: 1,
    paddingVertical: 6,
    paddingHorizontal: 14,
    borderTopRightRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: Colors.blue,
  },
  today: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  count: { alignSelf: 'center', marginVertical: 0 },
});
