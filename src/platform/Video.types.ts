import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProps {
  url: string;
  style?: StyleProp<ViewStyle>;
  /** Lies over the picture while the video isn't ready. */
  loading: ReactNode;
  /** Stands in for a video that can't be played. */
  failed: ReactNode;
}
