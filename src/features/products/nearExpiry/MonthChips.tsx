import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';

const months = Array.from({ length: 12 }, (_, month) => month);
const WIDTH = 59;

interface Props {
  /** Counted from 0. */
  value: number;
  onChange: (month: number) => void;
}

/** The months of a year in one line, which begins where the chosen one is in sight. */
export function MonthChips({ value, onChange }: Props) {
  const line = useRef<ScrollView>(null);
  return (
    <View style={styles.bar}>
      <ScrollView
        ref={line}
        horizontal
        role="tablist"
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={() => line.current?.scrollTo({ x: (value - 2) * WIDTH, animated: false })}
      >
        {months.map((month) => {
          const isChosen = month === value;
          return (
            <Touchable
              key={month}
              accessibilityRole="tab"
              accessibilityState={{ selected: isChosen }}
              onPress={() => onChange(month)}
              style={[styles.chip, isChosen && styles.chosen]}
            >
              <Text
                face={isChosen ? 'demiBold' : 'regular'}
                color={isChosen ? Colors.dark : Colors.warm_grey}
                maxFontSizeMultiplier={1.3}
              >
                TH {month + 1}
              </Text>
            </Touchable>
          );
        })}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: Colors.white },
  chip: {
    width: WIDTH,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 3,
    borderBottomColor: Colors.transparent,
  },
  chosen: { borderBottomColor: Colors.blue },
});
