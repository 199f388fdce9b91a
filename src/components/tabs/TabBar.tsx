import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';

import { shadow } from '../frame/shadow';
import { Text } from '../Text';
import { Touchable } from '../Touchable';

export interface TabBarProps {
  titles: readonly string[];
  /** The position of the open tab. */
  value: number;
  onChange: (position: number) => void;
  /** A pill with the open tab filled, in place of a bar across the screen. */
  isPill?: boolean;
}

/** The titles of a screen's tabs; the screen draws the open one below. */
export function TabBar({ titles, value, onChange, isPill = false }: TabBarProps) {
  const look = isPill ? pill : line;
  const isCrowded = titles.length > 3;
  return (
    <View role="tablist" style={[styles.bar, look.bar]}>
      {titles.map((title, position) => {
        const isOpen = position === value;
        return (
          <Touchable
            key={position}
            accessibilityRole="tab"
            accessibilityState={{ selected: isOpen }}
            onPress={() => onChange(position)}
            style={[
              styles.tab,
              isCrowded ? styles.crowded : styles.even,
              isCrowded && !title.includes(' ') && styles.oneWord,
              look.tab,
              isOpen && look.open,
            ]}
          >
            <Text
              face={isOpen ? 'demiBold' : 'regular'}
              size={isCrowded ? FontSizes.small : FontSizes.medium}
              color={isOpen ? look.openText : look.text}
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
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  tab: { minHeight: 48, padding: 6, alignItems: 'center', justifyContent: 'center' },
  even: { flex: 1 },
  // A longer title gets more of the room, so that it wraps only where there is none left.
  crowded: { flexGrow: 1, flexShrink: 1, paddingHorizontal: 4 },
  oneWord: { flexShrink: 0 },
  title: { textAlign: 'center' },
});

const line = {
  bar: { borderBottomWidth: 1, borderBottomColor: Colors.greyBorder, backgroundColor: Colors.white },
  tab: { borderBottomWidth: 2, borderBottomColor: Colors.transparent },
  open: { borderBottomColor: Colors.primaryKeyColor },
  text: Colors.warm_grey,
  openText: Colors.primaryKeyColor,
};
const pill = {
  bar: { ...shadow(4), borderRadius: 24 },
  tab: { borderRadius: 24 },
  open: { backgroundColor: Colors.blue },
  text: Colors.charcoal_grey,
  openText: Colors.white,
};
