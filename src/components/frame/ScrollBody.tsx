import type { Ref } from 'react';
import type { ScrollViewProps } from 'react-native';
import { ScrollView, StyleSheet } from 'react-native';

import { useFieldsInSight } from '@/platform/useFieldsInSight';
import { pageInset } from '@/config/theme/Shapes';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView | null>;
}

/** A page longer than its screen. Buttons in it can be pressed while the keyboard is up. */
export const ScrollBody = ({ ref, contentContainerStyle, ...props }: Props) => (
  <ScrollView
    {...useFieldsInSight(ref)}
    style={styles.page}
    // Browsers scroll with keys what has the focus.
    tabIndex={0}
    contentContainerStyle={[styles.content, contentContainerStyle]}
    keyboardShouldPersistTaps="handled"
    {...props}
  />
);

// In the browser a padding that isn't made here would win over any narrower one of the page.
const styles = StyleSheet.create({ page: { flex: 1 }, content: { padding: pageInset } });
