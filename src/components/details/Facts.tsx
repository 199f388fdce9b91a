import type { StyleProp, ViewStyle } from 'react-native';

import { TextValueSpaceBetween } from './TextValueSpaceBetween';

export type Fact = readonly [label: string, value?: string | number | null];

interface Props {
  facts: readonly Fact[];
  /** Leaves out the lines without a value. */
  isKnownOnly?: boolean;
  lineStyle?: StyleProp<ViewStyle>;
}

/** What a detail card tells of its record, a line each. */
export const Facts = ({ facts, isKnownOnly = false, lineStyle }: Props) =>
  facts.map(([label, value], index) =>
    isKnownOnly && (value == null || value === '') ? null : (
      <TextValueSpaceBetween key={index} text={label} value={value} containerStyle={lineStyle} />
    ),
  );
