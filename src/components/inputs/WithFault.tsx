import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { Colors } from '@/config/theme/Colors';

import { SpokenText } from '../SpokenText';
import { useFault } from './useFault';

export interface FaultProps {
  /** Screen readers say with it what is wrong. */
  title?: string;
  /** What is wrong with the value, or has changed in it. */
  error?: string;
}

interface Props extends FaultProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A value of a form, with what is wrong with it below. */
export const WithFault = ({ title, error, style, children }: Props) => (
  <View ref={useFault(error)} style={style}>
    {children}
    {error ? (
      <SpokenText about={title} color={Colors.red2} style={{ marginTop: 4, marginHorizontal: 10 }}>
        {error}
      </SpokenText>
    ) : null}
  </View>
);
