import type { PressableProps } from 'react-native';
import { Pressable } from 'react-native';

import { useIsSlip } from './layers/useIsSlip';

interface Props extends Pick<PressableProps, 'style' | 'children' | 'testID'> {
  onPress: () => void;
}

/** Hears taps without being a button: around a sheet, on the card of a field. */
export function TouchArea({ onPress, ...props }: Props) {
  const isSlip = useIsSlip();
  return (
    <Pressable
      accessible={false}
      tabIndex={-1}
      {...props}
      onPress={(event) => {
        if (!isSlip(event)) onPress();
      }}
    />
  );
}
