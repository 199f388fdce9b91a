import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

import { Text } from '../Text';
import { Touchable } from '../Touchable';
import type { Bounds } from './bounds';
import { isOutside } from './bounds';

interface TimeColumnsProps extends Bounds {
  value: Dayjs;
  onChange: (time: Dayjs) => void;
}

/** The hours and the minutes of the value's day. */
export const TimeColumns = ({ value, onChange, ...bounds }: TimeColumnsProps) => (
  <View style={styles.columns}>
    <Column
      name="Giờ"
      count={24}
      value={value.hour()}
      isOutside={(hour) => isOutside(value.hour(hour), bounds, 'hour')}
      onChange={(hour) => onChange(value.hour(hour))}
    />
    <Column
      name="Phút"
      count={60}
      value={value.minute()}
      isOutside={(minute) => isOutside(value.minute(minute), bounds, 'minute')}
      onChange={(minute) => onChange(value.minute(minute))}
    />
  </View>
);

interface ColumnProps {
  name: string;
  count: number;
  value: number;
  isOutside: (value: number) => boolean;
  onChange: (value: number) => void;
}

const rowHeight = 48;
const rowsInView = 5;

function Column({ name, count, value, isOutside, onChange }: ColumnProps) {
  const [first] = useState(Math.min(Math.max(value - 2, 0), count - rowsInView));
  return (
    <View style={styles.column}>
      <Text color={Colors.warm_grey}>{name}</Text>
      <FlatList
        keyboardShouldPersistTaps="handled"
        style={styles.list}
        data={Array.from({ length: count }, (_, number) => number)}
        extraData={value}
        keyExtractor={String}
        initialScrollIndex={first}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
        showsVerticalScrollIndicator={false}
        renderItem={({ item }) => {
          const isChosen = item === value;
          const isDisabled = isOutside(item);
          return (
            <Touchable
              label={`${item} ${name.toLowerCase()}`}
              accessibilityState={{ selected: isChosen, disabled: isDisabled }}
              disabled={isDisabled}
              onPress={() => onChange(item)}
              style={[styles.row, isChosen && styles.chosen]}
            >
              <Text
                face={isChosen ? 'demiBold' : 'regular'}
                size={FontSizes.h20}
                color={isChosen ? Colors.white : isDisabled ? Colors.grayText : Colors.dark}
                maxFontSizeMultiplier={1.5}
              >
                {String(item).padStart(2, '0')}
              </Text>
            </Touchable>
          );
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexShrink: 1, flexDirection: 'row', justifyContent: 'center', gap: 24, paddingTop: 12 },
  column: { width: 104, alignItems: 'center', gap: 8 },
  list: { flexGrow: 0, flexShrink: 1, alignSelf: 'stretch', height: rowHeight * rowsInView },
  row: { height: rowHeight, alignItems: 'center', justifyContent: 'center', borderRadius: Corners.control },
  chosen: { backgroundColor: Colors.blue },
});
