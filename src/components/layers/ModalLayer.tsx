import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Colors } from '../theme/Colors';
import { useInsets } from '../theme/useInsets';
import { Layer } from './Layer';

interface Props {
  visible?: boolean;
  /** What the phone's back button does; nothing for a question that has to be answered. */
  onBack?: () => void;
  backgroundColor?: string;
  children: ReactNode;
}

/** Dims the screen around what it holds. */
export function ModalLayer({
  visible,
  onBack = () => {},
  backgroundColor = Colors.overView,
  children,
}: Props) {
  const { top, bottom } = useInsets();
  return (
    <Layer visible={visible} onClose={onBack} style={{ backgroundColor }}>
      <View style={[styles.layer, { paddingTop: top + 12, paddingBottom: bottom + 12 }]}>{children}</View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
