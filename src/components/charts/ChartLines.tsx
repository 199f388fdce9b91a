import Svg, { Circle, G, Line, Polygon, Polyline } from 'react-native-svg';

import { Colors } from '@/config/theme/Colors';

interface ChartLinesProps {
  width: number;
  height: number;
  /** From the left edge to each day. */
  places: readonly number[];
  lines: readonly { values: readonly number[]; color: string }[];
  yOf: (value: number) => number;
  /** The position of the day that was touched. */
  touched?: number;
}

/** What a line chart draws: a single line lies on ground of its colour. */
export function ChartLines({ width, height, places, lines, yOf, touched }: ChartLinesProps) {
  const [first = 0, last = 0] = [places[0], places.at(-1)];
  const touchedX = touched === undefined ? undefined : places[touched];
  return (
    <Svg width={width} height={height} style={{ pointerEvents: 'none' }}>
      {touchedX === undefined ? null : (
        <Line x1={touchedX} x2={touchedX} y1={0} y2={height} stroke={Colors.warm_grey} />
      )}
      {lines.map(({ values, color }, index) => {
        const points = values.map((value, position) => `${places[position]},${yOf(value)}`).join(' ');
        return (
          <G key={index}>
            {lines.length === 1 ? (
              <Polygon
                points={`${points} ${last},${yOf(0)} ${first},${yOf(0)}`}
                fill={color}
                fillOpacity={0.2}
              />
            ) : null}
            <Polyline points={points} fill="none" stroke={color} strokeWidth={1.5} />
            {values.map((value, position) => (
              <Circle
                key={position}
                cx={places[position]}
                cy={yOf(value)}
                r={position === touched ? 5 : 3}
                fill={color}
              />
            ))}
          </G>
        );
      })}
    </Svg>
  );
}
