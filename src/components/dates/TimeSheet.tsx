import dayjs from 'dayjs';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { PickerSheet } from '../sheets/PickerSheet';
import { Text } from '../Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';
import { Touchable } from '../Touchable';
import type { PickerProps } from './PickerProps';

/** Asks for an hour and a minute of the value's day; draw it while the question is open. */
export function TimeSheet({ title = 'Chọn giờ', value, onPick, onClose }: PickerProps) {
  const [time, setTime] = useState(value ?? dayjs());
  return (
    <PickerSheet title={title} onClose={onClose} onConfirm={() => onPick(time.second(0).millisecond(0))}>
      <View style={styles.columns}>
        <Column name="Giờ" count={24} value={time.hour()} onChange={(hour) => setTime(time.hour(hour))} />
        <Column
          name="Phút"
          count={60}
          value={time.minute()}
          onChange={(minute) => setTime(time.minute(minute))}
        />
      </View>
    </PickerSheet>
  );
}

interface ColumnProps {
  name: string;
  count: number;
  value: number;
  onChange: (value: number) => void;
}

const rowHeight = 48;
const rowsInView = 5;

function Column({ name, count, value, onChange }: ColumnProps) {
  const [first] = useState(Math.min(Math.max(value - 2, 0), count - rowsInView));
  return (
    <View style={styles.column}>
      <Text color={Colors.warm_grey}>{name}</Text>
      <FlatList
        style={styles.list}
        data={Array.from({ length: count }, (_, number) => number)}
        extraData={value}
        keyExtractor={String}
        initialScrollIndex={first}
        getItemLayout={(_, index) => ({ length: rowHeight, offset: rowHeight * index, index })}
        showsVerticalScrollIndicator={false}
        renderItem={({ item }) => {
          const isChosen = item === value;
          return (
            <Touchable
              label={`${item} ${name.toLowerCase()}`}
              accessibilityState={{ selected: isChosen }}
              onPress={() => onChange(item)}
              style={[styles.row, isChosen && styles.chosen]}
            >
              <Text
                face={isChosen ? 'demiBold' : 'regular'}
                size={FontSizes.h20}
                color={isChosen ? Colors.white : Colors.dark}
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
