import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { KeyboardAvoidingView, Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';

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
    <Modal transparent statusBarTranslucent animationType="fade" visible={visible} onRequestClose={onClose}>
      <KeyboardAvoidingView behavior="padding" style={styles.layer}>
        <View
          testID="beside-sheet"
          accessible={false}
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderRelease={onClose}
        />
        <Animated.View
          entering={SlideInDown.duration(250)}
          accessibilityViewIsModal
          style={[{ paddingBottom: bottom, maxHeight: height - top - 40 }, style]}
        >
          {children}
        </Animated.View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.overView2 },
});
