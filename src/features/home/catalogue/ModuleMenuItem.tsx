import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet, Text } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { Fonts, FontSizes } from '@/components/theme/Fonts';

interface Props {
  name: string;
  onPress: () => void;
}

/** A feature's tile: four of them fit a line. */
export function ModuleMenuItem({ name, onPress }: Props) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
    >
      <MaterialCommunityIcons name="apps" size={45} color={Colors.primaryKeyColor} />
      <Text style={styles.name} numberOfLines={2}>
        {name}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: { width: '25%', alignItems: 'center', gap: 10, paddingVertical: 12, paddingHorizontal: 2 },
  pressed: { opacity: 0.5 },
  name: {
    fontFamily: Fonts.regular,
    fontSize: FontSizes.micro,
    color: Colors.dark,
    textAlign: 'center',
  },
});
