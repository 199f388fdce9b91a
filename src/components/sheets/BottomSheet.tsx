import type { ReactNode } from 'react';
import { KeyboardAvoidingView, Modal, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { SlideInDown } from 'react-native-reanimated';

import { IconButton } from '../buttons/IconButton';
import { Line } from '../details/Line';
import { Text } from '../Text';
import { Colors } from '../theme/Colors';
import { FontSizes } from '../theme/Fonts';
import { useInsets } from '../theme/useInsets';

interface BottomSheetProps {
  visible: boolean;
  /** Called by the close button, the phone's back button and a touch beside the sheet. */
  onClose: () => void;
  title?: string;
  /** As tall as what it holds unless told otherwise; never taller than the window. */
  height?: number;
  children: ReactNode;
}

export function BottomSheet({ visible, onClose, title, height, children }: BottomSheetProps) {
  const { top, bottom } = useInsets();
  const window = useWindowDimensions();
  return (
    <Modal transparent statusBarTranslucent animationType="fade" visible={visible} onRequestClose={onClose}>
      <KeyboardAvoidingView behavior="padding" style={styles.layer}>
        <View
          accessible={false}
          style={StyleSheet.absoluteFill}
          onStartShouldSetResponder={() => true}
          onResponderRelease={onClose}
        />
        <Animated.View
          entering={SlideInDown.duration(250)}
          accessibilityViewIsModal
          style={[
            styles.sheet,
            { paddingBottom: bottom, height: height && height + bottom, maxHeight: window.height - top - 40 },
          ]}
        >
          {title ? (
            <>
              <View style={styles.head}>
                <Text
                  role="heading"
                  face="bold"
                  size={FontSizes.h20}
                  color={Colors.dark}
                  style={styles.title}
                >
                  {title}
                </Text>
                <IconButton materialIcon="close" size={30} color={Colors.blue} onPress={onClose} />
              </View>
              <Line />
            </>
          ) : null}
          {children}
        </Animated.View>
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  layer: { flex: 1, justifyContent: 'flex-end', backgroundColor: Colors.overView2 },
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: 15, paddingRight: 5, paddingVertical: 8 },
  title: { flex: 1 },
});
