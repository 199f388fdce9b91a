import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';

import { Colors } from '@/config/theme/Colors';

/** Turns where something is on its way. */
export const Spinner = (look: ActivityIndicatorProps) => (
  <ActivityIndicator color={Colors.primaryKeyColor} accessibilityLabel="Đang tải" {...look} />
);
