import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { Touchable } from '../Touchable';
import type { TabBarProps } from './TabBar';

/** One dot a page. Screen readers say the titles. */
export const PageDots = ({ titles, value, onChange }: TabBarProps) => (
  <View role="tablist" style={styles.dots}>
    {titles.map((title, position) => (
      <Touchable
        key={position}
        accessibilityRole="tab"
        accessibilityState={{ selected: position === value }}
        label={title}
        onPress={() => onChange(position)}
        style={styles.place}
      >
        <View style={[styles.dot, position === value && styles.open]} />
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center' },
  place: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: Colors.grayText },
  open: { backgroundColor: Colors.warm_grey },
});
