import type { ReactNode } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { useInsets } from '@/components/theme/useInsets';

interface Props {
  visible: boolean;
  /** What the phone's back button does; nothing for a question that has to be answered. */
  onBack?: () => void;
  backgroundColor?: string;
  children: ReactNode;
}

/** Dims the whole app around what it holds, whichever screen is on top. */
export function ModalLayer({
  visible,
  onBack = () => {},
  backgroundColor = Colors.overView,
  children,
}: Props) {
  const { top, bottom } = useInsets();
  return (
    <Modal transparent statusBarTranslucent visible={visible} animationType="fade" onRequestClose={onBack}>
      <View style={[styles.layer, { paddingTop: top + 12, paddingBottom: bottom + 12, backgroundColor }]}>
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
