import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { Text } from '../Text';
import { Touchable } from '../Touchable';

export interface TabBarProps {
  titles: readonly string[];
  /** The position of the open tab. */
  value: number;
  onChange: (position: number) => void;
}

/** The titles of a screen's tabs; the screen draws the open one below. */
export const TabBar = ({ titles, value, onChange }: TabBarProps) => (
  <View role="tablist" style={styles.bar}>
    {titles.map((title, position) => {
      const isOpen = position === value;
      return (
        <Touchable
          key={position}
          accessibilityRole="tab"
          accessibilityState={{ selected: isOpen }}
          onPress={() => onChange(position)}
          style={[styles.tab, isOpen && styles.open]}
        >
          <Text
            face={isOpen ? 'demiBold' : 'regular'}
            size={FontSizes.medium}
            color={isOpen ? Colors.primaryKeyColor : Colors.warm_grey}
            maxFontSizeMultiplier={1.3}
            style={styles.title}
          >
            {title}
          </Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: Colors.greyBorder,
    backgroundColor: Colors.white,
  },
  tab: {
    flex: 1,
    minHeight: 48,
    padding: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: Colors.transparent,
  },
  open: { borderBottomColor: Colors.primaryKeyColor },
  title: { textAlign: 'center' },
});
