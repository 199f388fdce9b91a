import { FontDisplay, useFonts } from 'expo-font';

import { fontFiles } from '@/components/theme/fontFiles';

const swapped = Object.fromEntries(
  Object.entries(fontFiles).map(([name, uri]) => [name, { uri, display: FontDisplay.SWAP }]),
);

/** Over the network the typeface may come late; texts show at once in the browser's own until then. */
export function useTypeface(): boolean {
  useFonts(swapped);
  return true;
}
