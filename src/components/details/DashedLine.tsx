import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

import { Colors } from '@/config/theme/Colors';

interface DashedLineProps {
  /** The box that the line fills; a vertical line has the `flexDirection` "column". */
  style?: StyleProp<ViewStyle>;
  dashLength?: number;
  dashGap?: number;
  dashThickness?: number;
  dashColor?: string;
}

export function DashedLine({
  style,
  dashLength = 4,
  dashGap = dashLength,
  dashThickness = 1,
  dashColor = Colors.gray_D9D9D9,
}: DashedLineProps) {
  const isVertical = StyleSheet.flatten(style)?.flexDirection === 'column';
  const middle = dashThickness / 2;
  return (
    <View style={[isVertical ? { width: dashThickness } : { height: dashThickness }, style]}>
      <Svg width={isVertical ? dashThickness : '100%'} height={isVertical ? '100%' : dashThickness}>
        <Line
          x1={isVertical ? middle : 0}
          y1={isVertical ? 0 : middle}
          x2={isVertical ? middle : '100%'}
          y2={isVertical ? '100%' : middle}
          stroke={dashColor}
          strokeWidth={dashThickness}
          strokeDasharray={[dashLength, dashGap]}
        />
      </Svg>
    </View>
  );
}
