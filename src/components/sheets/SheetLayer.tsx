import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { KeyboardAvoidingView, Modal, Pressable, StyleSheet, useWindowDimensions } from 'react-native';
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
        <Animated.View
          entering={SlideInDown.duration(250)}
          accessibilityViewIsModal
          style={[styles.sheet, { paddingBottom: bottom, maxHeight: height - top - 40 }, style]}
        >
          {children}
        </Animated.View>
        <Pressable
          testID="beside-sheet"
          accessible={false}
          tabIndex={-1}
          style={StyleSheet.absoluteFill}
          onPress={onClose}
        />
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  sheet: { zIndex: 1 },
  layer: { flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.overView2 },
});
