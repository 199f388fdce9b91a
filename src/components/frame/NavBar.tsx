import { View } from 'react-native';

import { useInsets } from '@/platform/useInsets';

import type { BarProps } from './Bar';
import { Bar } from './Bar';

/** A bar whose body spans it whole, so that a centred title is centred on the screen; the buttons lie over its ends. */
export function NavBar({ leftButton, body, rightView, ...bar }: BarProps) {
  const { top, left, right } = useInsets();
  return (
    <Bar {...bar}>
      <View style={{ flex: 1, justifyContent: 'center' }}>{body}</View>
      <View
        style={{
          pointerEvents: 'box-none',
          position: 'absolute',
          top,
          bottom: 0,
          left,
          right,
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
        }}
      >
        <View>{leftButton}</View>
        <View>{rightView}</View>
      </View>
    </Bar>
  );
}
