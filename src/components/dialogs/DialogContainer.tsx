import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { useInsets } from '@/platform/useInsets';

import { Layer } from '../layers/Layer';

interface DialogContainerProps {
  visible?: boolean;
  /** What the phone's back button does: nothing only where a question has to be answered. */
  onBack: (() => void) | undefined;
  children: ReactNode;
}

/** Dims the whole screen around a dialog. A route that the dialog opens lies above it. */
export function DialogContainer({ visible, onBack = () => {}, children }: DialogContainerProps) {
  const { top, bottom } = useInsets();
  return (
    <Layer visible={visible} onClose={onBack} style={styles.dim}>
      <View style={[styles.layer, { paddingTop: top + 12, paddingBottom: bottom + 12 }]}>{children}</View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  dim: { backgroundColor: 'rgba(0, 0, 0, 0.7)' },
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
