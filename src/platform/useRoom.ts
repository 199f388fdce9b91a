import { useWindowDimensions } from 'react-native';

/** How much finds room in the window: its size in points, as if texts were not enlarged. */
export function useRoom() {
  const { width, height, fontScale } = useWindowDimensions();
  return { width: width / fontScale, height: height / fontScale };
}
