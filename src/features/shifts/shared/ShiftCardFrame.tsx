import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ElevatedView } from '@/components/frame/ElevatedView';
import { StoreBadge } from '@/components/stores/StoreBadge';
import { Colors } from '@/config/theme/Colors';

/** A white card under the round badge of its store. */
export const ShiftCardFrame = ({ children }: { children: ReactNode }) => (
  <View style={styles.place}>
    <ElevatedView elevation={2} style={styles.card}>
      {children}
    </ElevatedView>
    <View style={styles.badge}>
      <StoreBadge size={56} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  place: { alignSelf: 'stretch', paddingTop: 28, paddingBottom: 12 },
  card: { paddingTop: 12, borderRadius: 10, backgroundColor: Colors.white },
  // Android draws what is raised last: the badge would end at the card's edge.
  badge: { position: 'absolute', top: 0, left: 12, elevation: 3 },
});
