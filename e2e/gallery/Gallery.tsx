import { useFonts } from 'expo-font';
import type { ComponentType } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { RouteContext } from '@/navigation/useRoute';
import { LayerHost } from '@/components/layers/LayerHost';
import { Colors } from '@/config/theme/Colors';
import { fontFiles } from '@/config/theme/fontFiles';
import { createAppStore } from '@/data/createAppStore';

type Pages = Record<string, ComponentType>;
interface Bundler {
  context: (folder: string) => { keys: () => string[]; (file: string): Pages };
}

/** Every component that a file in `pages` exports is a page. */
const files = (require as unknown as Bundler).context('./pages');
const pages: Pages = Object.assign({}, ...files.keys().map((file) => files(file)));

Object.assign(globalThis, { galleryPages: Object.keys(pages) });

const store = createAppStore();
const openRoute = { route: { key: 'gallery', routeName: 'Home' }, isOnTop: true };

/** Shows one page of the kit, named in the address. */
export function Gallery() {
  const [loaded] = useFonts(fontFiles);
  const name = new URLSearchParams(location.search).get('page');
  const Page = pages[name ?? 'Icons'];
  if (!loaded || !Page) return null;
  return (
    <Provider store={store}>
      <RouteContext value={openRoute}>
        <SafeAreaProvider>
          <View style={{ flex: 1 }}>
            <LayerHost>
              <ScrollView
                id="gallery"
                keyboardShouldPersistTaps="handled"
                style={{ backgroundColor: Colors.bgRoot }}
              >
                <Page />
              </ScrollView>
            </LayerHost>
          </View>
        </SafeAreaProvider>
      </RouteContext>
    </Provider>
  );
}
