import dayjs from 'dayjs';
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { useToday } from '@/platform/useToday';

const MONTH_WIDTH = 60;
const months = Array.from({ length: 12 }, (_, index) => index + 1);

interface Props {
  /** From 1 to 12. */
  value: number;
  onChange: (month: number) => void;
}

/** The months of this year, to choose one. */
export function MonthStrip({ value, onChange }: Props) {
  const strip = useRef<ScrollView>(null);
  const year = dayjs(useToday()).year();
  return (
    <View style={styles.band}>
      <Text role="heading" face="demiBold" size={FontSizes.medium} color={Colors.blue} style={styles.title}>
        Tháng {value}, {year}
      </Text>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        // Late in the year the month to begin with lies beyond the edge.
        onLayout={() => strip.current?.scrollTo({ x: (value - 3) * MONTH_WIDTH, animated: false })}
      >
        <View role="tablist" style={styles.months}>
          {months.map((month) => {
            const isChosen = month === value;
            return (
              <Touchable
                key={month}
                accessibilityRole="tab"
                accessibilityState={{ selected: isChosen }}
                onPress={() => onChange(month)}
                style={[styles.month, isChosen && styles.chosen]}
              >
                <Text
                  face={isChosen ? 'demiBold' : 'regular'}
                  color={isChosen ? Colors.dark : Colors.warm_grey}
                  maxFontSizeMultiplier={1.3}
                >
                  TH {month}
                </Text>
              </Touchable>
            );
          })}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { backgroundColor: Colors.white, borderBottomWidth: 1, borderBottomColor: Colors.greyBorder },
  title: { paddingTop: 12, textAlign: 'center' },
  months: { flexDirection: 'row' },
  month: {
    width: MONTH_WIDTH,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: Colors.transparent,
  },
  chosen: { borderBottomColor: Colors.blue },
});
