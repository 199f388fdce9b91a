import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { pageInset } from '@/config/theme/Shapes';

import { shadow } from './shadow';

/** What can be done with a page, always in sight at its foot: a button, or several side by side. */
export const FootBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.bar}>
    {/* Buttons that are not there take no room. */}
    {Children.map(Children.toArray(children), (button) => (
      <View style={styles.button}>{button}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { ...shadow(8), flexDirection: 'row', gap: 10, paddingHorizontal: pageInset },
  button: { flex: 1 },
});
