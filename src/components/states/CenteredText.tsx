import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';

import { FontSizes } from '@/config/theme/Fonts';

import { Text } from '../Text';

interface CenteredTextProps {
  text?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A text, or anything else, in the middle of what is free. No screen uses it. */
export const CenteredText = ({ text, style, children }: CenteredTextProps) => (
  <View style={[{ flex: 1, alignItems: 'center', justifyContent: 'center', padding: 16 }, style]}>
    {children ?? (
      <Text size={FontSizes.larg} style={{ textAlign: 'center' }}>
        {text}
      </Text>
    )}
  </View>
);
