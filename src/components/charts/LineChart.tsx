import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';

import { Text } from '../Text';
import { formatNumber } from '../utils/numbers';
import { ChartLines } from './ChartLines';

interface ChartLine {
  /** Needed where there are several. */
  name?: string;
  /** One for each label, from 0 up. */
  values: readonly number[];
  color?: string;
}

interface LineChartProps {
  /** The days or months, written short. */
  labels: readonly string[];
  lines: readonly ChartLine[];
}

const height = 180;
const inset = 6;
const labelHeight = 20;

/** How values change from day to day. A tap shows those of the day under the finger. */
export function LineChart({ labels, lines }: LineChartProps) {
  const fontScale = Math.min(useWindowDimensions().fontScale, 1.3);
  const [width, setWidth] = useState(0);
  const [touched, setTouched] = useState<number>();

  const highest = Math.max(1, ...lines.flatMap(({ values }) => values));
  const yOf = (value: number) => inset + (height - 2 * inset) * (1 - value / highest);
  const gap = (width - 2 * inset) / Math.max(labels.length - 1, 1);
  const places = labels.map((_, position) => inset + position * gap);

  const colored = lines.map((line, index) => ({
    ...line,
    color: line.color ?? Colors.colorDiscount[index % Colors.colorDiscount.length] ?? Colors.blue,
  }));
  const valuesAt = (position: number) =>
    lines.map(({ name, values }) => [name, formatNumber(values[position] ?? 0)].filter(Boolean).join(': '));

  function touch({ nativeEvent }: GestureResponderEvent) {
    const nearest = Math.round((nativeEvent.locationX - inset) / gap);
    setTouched(Math.min(Math.max(nearest, 0), labels.length - 1));
  }

  // The last day always has its label, the others as many as fit.
  const labelWidth = 44 * fontScale;
  const every = Math.max(1, Math.ceil((1.5 * labelWidth) / gap));
  const labelLook = (position: number) => {
    if (position === 0) return { left: 0 };
    if (position === labels.length - 1) return { right: 0 };
    return { left: (places[position] ?? 0) - labelWidth / 2, width: labelWidth };
  };

  const shownX = touched === undefined ? undefined : places[touched];
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={labels
        .map((label, position) => `${label}: ${valuesAt(position).join(', ')}`)
        .join('; ')}
      style={styles.chart}
    >
      {lines.length > 1 ? (
        <View style={styles.names}>
          {colored.map(({ name, color }) => (
            <View key={name} style={styles.name}>
              <View style={[styles.dot, { backgroundColor: color }]} />
              <Text>{name}</Text>
            </View>
          ))}
        </View>
      ) : null}
      <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        <View style={styles.labels}>
          {labels.map((label, position) =>
            width > 0 && (labels.length - 1 - position) % every === 0 ? (
              <Text key={position} {...small} numberOfLines={1} style={[styles.label, labelLook(position)]}>
                {label}
              </Text>
            ) : null,
          )}
        </View>
        <View onStartShouldSetResponder={() => true} onResponderRelease={touch}>
          <ChartLines {...{ width, height, places, yOf, touched }} lines={colored} />
        </View>
        {touched === undefined || shownX === undefined ? null : (
          <View
            style={[styles.values, shownX < width / 2 ? { left: shownX + 8 } : { right: width - shownX + 8 }]}
          >
            {[labels[touched], ...valuesAt(touched)].map((text, index) => (
              <Text key={index} face={index === 0 ? 'demiBold' : 'regular'} color={Colors.white}>
                {text}
              </Text>
            ))}
          </View>
        )}
      </View>
    </View>
  );
}

const small = { size: FontSizes.micro, color: Colors.warm_grey, maxFontSizeMultiplier: 1.3 };

const styles = StyleSheet.create({
  chart: { gap: 8 },
  names: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 4 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5 },
  labels: { height: labelHeight },
  label: { position: 'absolute', textAlign: 'center' },
  values: {
    pointerEvents: 'none',
    position: 'absolute',
    top: labelHeight,
    padding: 8,
    borderRadius: Corners.control,
    backgroundColor: Colors.overView,
  },
});
