import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Dims its parent around a dialog. It is drawn in the screen, so that a route can lie above it. */
export const DialogContainer = ({ children }: { children: ReactNode }) => (
  <View accessibilityViewIsModal style={styles.layer}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
});
