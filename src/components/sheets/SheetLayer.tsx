import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { useInsets } from '@/platform/useInsets';

import { Layer } from '../layers/Layer';
import { TouchArea } from '../TouchArea';

export interface SheetLayerProps {
  visible: boolean;
  /** Called by the phone's back button and by a touch beside the sheet. */
  onClose: () => void;
  /** False leaves the sheet open when it is touched beside. */
  closesBeside?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Dims the app, and slides in from below what it holds. */
export function SheetLayer({ visible, onClose, closesBeside = true, style, children }: SheetLayerProps) {
  const { top, bottom } = useInsets();
  return (
    <Layer slides visible={visible} onClose={onClose} style={styles.dim}>
      <View style={[styles.layer, { paddingTop: top + 40 }]}>
        <View style={[styles.sheet, { paddingBottom: bottom }, style]}>{children}</View>
        {closesBeside ? (
          <TouchArea testID="beside-sheet" style={StyleSheet.absoluteFill} onPress={onClose} />
        ) : null}
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  // Whatever height it asks for, it makes way for the keyboard.
  sheet: { zIndex: 1, flexShrink: 1 },
  dim: { backgroundColor: Colors.overView2 },
  layer: { flex: 1, justifyContent: 'flex-end' },
});
