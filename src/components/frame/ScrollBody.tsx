import type { ScrollViewProps } from 'react-native';
import { ScrollView, StyleSheet } from 'react-native';

import { useFieldsInSight } from '@/platform/useFieldsInSight';
import { pageInset } from '@/config/theme/Shapes';

/** A page longer than its screen. Buttons in it can be pressed while the keyboard is up. */
export const ScrollBody = ({ contentContainerStyle, ...props }: ScrollViewProps) => (
  <ScrollView
    {...useFieldsInSight()}
    style={styles.page}
    contentContainerStyle={[styles.content, contentContainerStyle]}
    keyboardShouldPersistTaps="handled"
    {...props}
  />
);

// In the browser a padding that isn't made here would win over any narrower one of the page.
const styles = StyleSheet.create({ page: { flex: 1 }, content: { padding: pageInset } });
