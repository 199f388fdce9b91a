import { useWindowDimensions } from 'react-native';

/** In points, at the text's usual size: less has no room for three columns, or for a button beside a text field. */
const NARROW = 350;
/** Less has hardly room for a list under a card, or for a form above the keyboard. */
const LOW = 560;

/** Whether the window is a small one for the size at which its texts are read. */
export function useRoom() {
  const { width, height, fontScale } = useWindowDimensions();
  return { isNarrow: width / fontScale < NARROW, isLow: height / fontScale < LOW };
}
