import { StyleSheet, View } from 'react-native';

import { shadow } from '@/components/frame/shadow';
import { Icon, type MaterialIconName } from '@/components/icons/Icon';
import { Text } from '@/components/Text';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/config/theme/Colors';

export interface BarButton {
  icon: MaterialIconName;
  text: string;
  /** Only what can stay open has this. */
  isOpen?: boolean;
  onPress: () => void;
}

/** Moves between the pages of a screen, and opens what belongs to them. */
export const SiteMapBottomBar = ({ buttons }: { buttons: readonly BarButton[] }) => (
  <View style={styles.bar}>
    {buttons.map(({ icon, text, isOpen, onPress }) => {
      const color = isOpen ? Colors.blue : Colors.charcoal_grey;
      return (
        <Touchable
          key={text}
          accessibilityState={isOpen === undefined ? undefined : { selected: isOpen }}
          onPress={onPress}
          style={styles.button}
        >
          <Icon materialIcon={icon} size={24} color={color} />
          <Text face={isOpen ? 'demiBold' : 'regular'} size={12} color={color} maxFontSizeMultiplier={1.3}>
            {text}
          </Text>
          <View style={[styles.line, isOpen && styles.open]} />
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  bar: { ...shadow(8), flexDirection: 'row' },
  button: { flex: 1, minHeight: 55, alignItems: 'center', justifyContent: 'center', gap: 2, paddingTop: 6 },
  line: { width: 50, height: 4, borderRadius: 2 },
  open: { backgroundColor: Colors.blue },
});
