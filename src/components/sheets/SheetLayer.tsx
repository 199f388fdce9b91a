import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Layer } from '../layers/Layer';
import { Colors } from '../theme/Colors';
import { useInsets } from '../theme/useInsets';

export interface SheetLayerProps {
  visible: boolean;
  /** Called by the phone's back button and by a touch beside the sheet. */
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Dims the app, and slides in from below what it holds. */
export function SheetLayer({ visible, onClose, style, children }: SheetLayerProps) {
  const { top, bottom } = useInsets();
  const { height } = useWindowDimensions();
  return (
    <Layer slides visible={visible} onClose={onClose} style={styles.dim}>
      <View style={styles.layer}>
        <View style={[styles.sheet, { paddingBottom: bottom, maxHeight: height - top - 40 }, style]}>
          {children}
        </View>
        <Pressable
          testID="beside-sheet"
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={onClose}
        />
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  sheet: { zIndex: 1 },
  dim: { backgroundColor: Colors.overView2 },
  layer: { flex: 1, justifyContent: 'flex-end' },
});
