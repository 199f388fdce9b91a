import { useFonts } from 'expo-font';
import type { ComponentType } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { Colors } from '@/components/theme/Colors';
import { fontFiles } from '@/components/theme/fontFiles';

import { Icons } from './pages/Icons';

const pages: Record<string, ComponentType> = { Icons };

Object.assign(globalThis, { galleryPages: Object.keys(pages) });

/** Shows one page of the kit, named in the address. */
export function Gallery() {
  const [loaded] = useFonts(fontFiles);
  const name = new URLSearchParams(location.search).get('page');
  const Page = pages[name ?? 'Icons'];
  if (!loaded || !Page) return null;
  return (
    <SafeAreaProvider>
      <ScrollView id="gallery" style={{ backgroundColor: Colors.bgRoot }}>
        <Page />
      </ScrollView>
    </SafeAreaProvider>
  );
}
