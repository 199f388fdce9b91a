import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { Text } from '../Text';
import { Touchable } from '../Touchable';

const WIDTH = 60;
const months = Array.from({ length: 12 }, (_, index) => index + 1);

interface Props {
  /** From 1 to 12. */
  value: number;
  onChange: (month: number) => void;
}

/** The months of a year in one line, which begins where the chosen one is in sight. */
export function MonthTabs({ value, onChange }: Props) {
  const line = useRef<ScrollView>(null);
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      ref={line}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.line}
      onLayout={() => line.current?.scrollTo({ x: (value - 3) * WIDTH, animated: false })}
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
  );
}

const styles = StyleSheet.create({
  line: { flexGrow: 0, backgroundColor: Colors.white },
  months: { flexDirection: 'row' },
  month: {
    width: WIDTH,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: Colors.transparent,
  },
  chosen: { borderBottomColor: Colors.blue },
});
