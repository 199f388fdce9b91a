import { useRef, useState } from 'react';
import {
  ActivityIndicator,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type RefreshControlProps,
} from 'react-native';

const FAR_ENOUGH = 64;

/** Browsers know no pull-down: the finger moves the list here, which the scroll view hands over as `children`. */
export function RefreshControl({ refreshing, onRefresh, tintColor, style, children }: RefreshControlProps) {
  const [start, setStart] = useState<number | null>(null);
  const [pulled, setPulled] = useState(0);
  const frame = useRef<View>(null);
  const offset = refreshing ? FAR_ENOUGH : pulled;

  const yOf = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches[0]?.pageY ?? 0;

  function touch(event: GestureResponderEvent) {
    const list = (frame.current as unknown as Element).firstElementChild;
    setStart(!refreshing && list?.scrollTop === 0 ? yOf(event) : null);
  }
  function pull(event: GestureResponderEvent) {
    if (start !== null) setPulled(Math.min(Math.max(yOf(event) - start, 0) / 2, FAR_ENOUGH * 1.5));
  }
  function release() {
    if (pulled >= FAR_ENOUGH) onRefresh?.();
    setStart(null);
    setPulled(0);
  }

  return (
    <View style={[style, styles.frame]} onTouchStart={touch} onTouchMove={pull} onTouchEnd={release}>
      {offset > 0 ? (
        <View style={[styles.spinner, { height: offset }]}>
          <ActivityIndicator
            accessibilityLabel="Đang tải"
            color={tintColor as string}
            animating={refreshing || pulled >= FAR_ENOUGH}
            hidesWhenStopped={false}
          />
        </View>
      ) : null}
      <View ref={frame} style={[styles.list, offset > 0 && { transform: [{ translateY: offset }] }]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  list: { flex: 1 },
  spinner: { position: 'absolute', top: 0, left: 0, right: 0, justifyContent: 'center' },
});
