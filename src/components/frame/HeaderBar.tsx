import { View } from 'react-native';

import type { BarProps } from './Bar';
import { Bar } from './Bar';

interface HeaderBarProps extends BarProps {
  elevation?: number;
}

/** A bar whose body takes the room between the two views at its ends. */
export function HeaderBar({ leftButton, body, rightView, style, ...bar }: HeaderBarProps) {
  return (
    <Bar {...bar} style={[{ flexDirection: 'row', alignItems: 'center' }, style]}>
      {leftButton}
      <View style={{ flex: 1, justifyContent: 'center' }}>{body}</View>
      {rightView}
    </Bar>
  );
}
