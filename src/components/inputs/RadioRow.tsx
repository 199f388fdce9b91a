import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { MyIcon } from '../icons/MyIcon';
import { Touchable } from '../Touchable';
import { useEditedField } from './useEditedField';

interface RadioRowProps {
  value?: boolean;
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  outerCircleSize?: number;
  outerCircleWidth?: number;
  outerCircleColor?: string;
  label?: string;
  children?: ReactNode;
}

/** A round tick before what it stands for; a touch anywhere on the row counts. */
export function RadioRow({
  value = false,
  disabled = false,
  style,
  outerCircleSize,
  outerCircleWidth,
  outerCircleColor,
  children,
  ...touch
}: RadioRowProps) {
  useEditedField(value);
  const size = outerCircleSize || 20;
  return (
    <Touchable
      accessibilityRole="radio"
      accessibilityState={{ checked: value, disabled }}
      disabled={disabled}
      style={[{ minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 10 }, style]}
      {...touch}
    >
      <View
        style={{
          width: size,
          height: size,
          borderRadius: size / 2,
          borderWidth: outerCircleWidth || 2,
          borderColor: value ? Colors.primaryKeyColor : outerCircleColor || Colors.gray,
          backgroundColor: value ? Colors.primaryKeyColor : Colors.white,
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        {value && <MyIcon name="yes" size={12} color={Colors.white} />}
      </View>
      {children}
    </Touchable>
  );
}
