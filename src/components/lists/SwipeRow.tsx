import { useRef, useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';

import { IconButton } from '../buttons/IconButton';
import type { MaterialIconName } from '../icons/Icon';

interface SwipeAction {
  materialIcon: MaterialIconName;
  label: string;
  color: string;
  onPress: () => void;
}

interface SwipeRowProps {
  /** Round buttons, from left to right. Without any the row stays where it is. */
  actions: readonly SwipeAction[];
  children: ReactNode;
}

/**
 * A row of a list that uncovers its actions when it is swiped to the left.
 * They lie beside it in a view that scrolls, so screen readers and the tab key find them as well.
 */
export function SwipeRow({ actions, children }: SwipeRowProps) {
  const [width, setWidth] = useState(useWindowDimensions().width);
  const scroller = useRef<ScrollView>(null);
  if (actions.length === 0) return children;

  const uncovered = 12 + actions.length * 64;
  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      snapToOffsets={[uncovered]}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.scroller}
    >
      <View style={[styles.content, { width }]}>{children}</View>
      <View style={[styles.actions, { width: uncovered }]}>
        {actions.map(({ onPress, color, ...button }) => (
          <IconButton
            key={button.label}
            {...button}
            size={24}
            color={Colors.white}
            style={[styles.action, { backgroundColor: color }]}
            onPress={() => {
              scroller.current?.scrollTo({ x: 0 });
              onPress();
            }}
          />
        ))}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // What is swiped leaves over the edge of the screen.
  scroller: { flexGrow: 0, marginHorizontal: -pageInset },
  content: { paddingHorizontal: pageInset },
  // A browser wraps each page, which then no longer stretches it to the height of its row.
  actions: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
  },
  action: { width: 48, height: 48, paddingHorizontal: 0, borderRadius: 24 },
});
