import type { ScrollViewProps } from 'react-native';
import { ScrollView } from 'react-native';

import { useFieldsInSight } from '@/platform/useFieldsInSight';

import { pageInset } from '../theme/Shapes';

/** A page longer than its screen. Buttons in it can be pressed while the keyboard is up. */
export const ScrollBody = ({ contentContainerStyle, ...props }: ScrollViewProps) => (
  <ScrollView
    {...useFieldsInSight()}
    style={{ flex: 1 }}
    contentContainerStyle={[{ padding: pageInset }, contentContainerStyle]}
    keyboardShouldPersistTaps="handled"
    {...props}
  />
);
