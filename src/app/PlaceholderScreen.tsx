import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Colors } from '@/components/theme/Colors';
import { Fonts, FontSizes } from '@/components/theme/Fonts';

import { useRoute } from './useRoute';

/** What a feature opens until it is built. */
export function PlaceholderScreen() {
  const { goBack } = useRoute<'PlaceholderScreen'>();
  const { top } = useSafeAreaInsets();
  return (
    <View style={styles.screen}>
      <View style={[styles.bar, { paddingTop: top }]}>
        <Pressable role="button" aria-label="Quay lại" onPress={goBack} style={styles.back}>
          <MaterialCommunityIcons name="arrow-left" size={30} color={Colors.whiteColor} />
        </Pressable>
      </View>
      <View style={styles.body}>
        <MaterialCommunityIcons name="hammer-wrench" size={72} color={Colors.primaryKeyColor} />
        <Text style={styles.text}>Tính năng đang được xây dựng</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  bar: { backgroundColor: Colors.primaryKeyColor },
  back: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  text: { fontFamily: Fonts.medium, fontSize: FontSizes.h18, color: Colors.dark, textAlign: 'center' },
});
