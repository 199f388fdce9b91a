import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';

/** A box painted from its left edge to its right one. */
export const GradientView = (props: Partial<LinearGradientProps>) => (
  <LinearGradient colors={['#1B7B9F', '#35D8A6']} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} {...props} />
);
