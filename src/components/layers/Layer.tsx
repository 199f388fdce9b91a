import { use, useEffect, useId, useLayoutEffect, useState, type ReactNode } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';

import { useBackPress } from '@/navigation/useBackPress';
import { useNativeDriver } from '@/platform/nativeDriver';
import { useKeyboardHeight } from '@/platform/useKeyboardHeight';

import { LayersContext } from './LayerHost';

interface LayerProps {
  visible?: boolean;
  /** The phone's back button ends here. */
  onClose: () => void;
  /** What it holds slides in from below; else it fades in. */
  slides?: boolean;
  style?: ViewStyle;
  children?: ReactNode;
}

/**
 * Covers the whole screen that it belongs to, from wherever in it. Unlike the system's modal, it lies below
 * the routes that are opened from it and below the dialogs of the app.
 */
export function Layer({ visible = true, ...layer }: LayerProps) {
  return visible ? <OpenLayer {...layer} /> : null;
}

function OpenLayer({ onClose, slides = false, style, children }: LayerProps) {
  const id = useId();
  const layers = use(LayersContext);
  useBackPress(onClose, 'layer');

  const content = (
    <Appearing slides={slides} style={style} onClose={onClose}>
      {children}
    </Appearing>
  );
  layers?.renew(id, content);
  useLayoutEffect(() => layers?.show(id, content));
  useLayoutEffect(() => () => layers?.hide(id), [layers, id]);
  return layers ? null : content;
}

function Appearing({ slides, style, onClose, children }: Omit<LayerProps, 'visible'>) {
  const { height } = useWindowDimensions();
  const keyboard = useKeyboardHeight();
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(progress, { toValue: 1, duration: 200, useNativeDriver }).start();
  }, [progress]);

  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [height / 2, 0] });
  return (
    <Animated.View
      accessibilityViewIsModal
      // An iPhone's screen reader has a gesture for the way back.
      onAccessibilityEscape={onClose}
      style={[StyleSheet.absoluteFill, style, { opacity: progress }]}
    >
      <Animated.View style={[styles.fill, slides && { transform: [{ translateY }] }]}>
        <View style={[styles.fill, { paddingBottom: keyboard }]}>{children}</View>
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
