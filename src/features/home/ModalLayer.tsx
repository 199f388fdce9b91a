import type { ReactNode } from 'react';
import { Modal, StyleSheet, View } from 'react-native';

import { Colors } from '@/components/theme/Colors';
import { useInsets } from '@/components/theme/useInsets';

interface Props {
  visible: boolean;
  /** What the phone's back button does; nothing for a question that has to be answered. */
  onBack?: () => void;
  atBottom?: boolean;
  backgroundColor?: string;
  children: ReactNode;
}

/** Dims the whole app around what it holds, whichever screen is on top. */
export function ModalLayer({
  visible,
  onBack = () => {},
  atBottom = false,
  backgroundColor = Colors.overView,
  children,
}: Props) {
  const { top, bottom } = useInsets();
  return (
    <Modal
      transparent
      statusBarTranslucent
      visible={visible}
      animationType={atBottom ? 'slide' : 'fade'}
      onRequestClose={onBack}
    >
      <View
        style={[
          styles.layer,
          atBottom ? styles.bottom : { paddingTop: top + 12, paddingBottom: bottom + 12 },
          { backgroundColor },
        ]}
      >
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
});
