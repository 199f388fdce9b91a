import { LinearGradient } from 'expo-linear-gradient';
import type { ViewProps } from 'react-native';

export const GradientView = (props: ViewProps) => (
  <LinearGradient colors={['#1B7B9F', '#35D8A6']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} {...props} />
);
