import { useFonts } from 'expo-font';

import { fontFiles } from './fontFiles';

/** The typeface lies on the phone: the first screen waits the moment that it takes to read it. */
export function useTypeface(): boolean {
  const [isLoaded, error] = useFonts(fontFiles);
  return isLoaded || error !== null;
}
