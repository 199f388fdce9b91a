import type { ActivityIndicatorProps, StyleProp, ViewStyle } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { Spinner } from './Spinner';

export interface SpinnerProps {
  color?: string;
  size?: ActivityIndicatorProps['size'];
}

interface SpinnerLayerProps extends SpinnerProps {
  backgroundColor: string;
  style?: StyleProp<ViewStyle>;
}

/** Covers what its parent shows, and keeps touches from it. */
export const SpinnerLayer = ({ backgroundColor, style, color, size = 'large' }: SpinnerLayerProps) => (
  <View style={[StyleSheet.absoluteFill, styles.layer, { backgroundColor }, style]}>
    <Spinner color={color} size={size} />
  </View>
);

const styles = StyleSheet.create({ layer: { zIndex: 1, alignItems: 'center', justifyContent: 'center' } });
