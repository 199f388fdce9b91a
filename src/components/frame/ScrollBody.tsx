import type { ScrollViewProps } from 'react-native';
import { ScrollView } from 'react-native';

/** A page longer than its screen. Buttons in it can be pressed while the keyboard is up. */
export const ScrollBody = ({ contentContainerStyle, ...props }: ScrollViewProps) => (
  <ScrollView
    style={{ flex: 1 }}
    contentContainerStyle={[{ padding: 16 }, contentContainerStyle]}
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode="on-drag"
    {...props}
  />
);
