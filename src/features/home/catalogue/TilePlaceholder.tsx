import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

/** Keeps the place of a feature's tile, and takes no touch. */
export const TilePlaceholder = () => (
  <View style={styles.tile} aria-hidden testID="tile-placeholder">
    <View style={styles.picture} />
    <View style={styles.name} />
  </View>
);

const styles = StyleSheet.create({
  tile: { width: '25%', minHeight: 98, alignItems: 'center', gap: 14, paddingVertical: 10 },
  picture: { width: 45, height: 45, borderRadius: 12, backgroundColor: Colors.pale_grey },
  name: { width: 52, height: 8, borderRadius: 4, backgroundColor: Colors.pale_grey },
});
