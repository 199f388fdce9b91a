import { createContext, useImperativeHandle, useRef, type Ref, type RefObject } from 'react';
import type { ScrollViewProps } from 'react-native';
import { ScrollView, StyleSheet } from 'react-native';

import { useFieldsInSight } from '@/platform/useFieldsInSight';
import { pageInset } from '@/config/theme/Shapes';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView | null>;
}

/** The page on which something stands. */
export const ScrolledPage = createContext<RefObject<ScrollView | null> | null>(null);

/** A page longer than its screen. Buttons in it can be pressed while the keyboard is up. */
export function ScrollBody({ ref, contentContainerStyle, ...props }: Props) {
  const page = useRef<ScrollView>(null);
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => page.current);
  return (
    <ScrolledPage value={page}>
      <ScrollView
        ref={page}
        {...useFieldsInSight(page)}
        style={styles.page}
        // Browsers scroll with keys what has the focus.
        tabIndex={0}
        contentContainerStyle={[styles.content, contentContainerStyle]}
        keyboardShouldPersistTaps="handled"
        {...props}
      />
    </ScrolledPage>
  );
}

// In the browser a padding that isn't made here would win over any narrower one of the page.
const styles = StyleSheet.create({ page: { flex: 1 }, content: { padding: pageInset } });
