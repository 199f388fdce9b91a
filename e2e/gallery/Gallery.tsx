import { useFonts } from 'expo-font';
import type { ComponentType } from 'react';
import { ScrollView } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';

import { RouteContext } from '@/app/useRoute';
import { Colors } from '@/components/theme/Colors';
import { fontFiles } from '@/components/theme/fontFiles';

import { Buttons } from './pages/Buttons';
import { Frames } from './pages/Frames';
import { Icons } from './pages/Icons';
import { Filters } from './pages/Filters';
import { Lists } from './pages/Lists';
import { Inputs } from './pages/Inputs';
import { Sheet } from './pages/Sheet';
import { States } from './pages/States';

const pages: Record<string, ComponentType> = {
  Icons,
  Frames,
  Buttons,
  Inputs,
  Lists,
  States,
  Sheet,
  Filters,
};

Object.assign(globalThis, { galleryPages: Object.keys(pages) });

const store = createStore(() => ({}));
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
          <ScrollView id="gallery" style={{ backgroundColor: Colors.bgRoot }}>
            <Page />
          </ScrollView>
        </SafeAreaProvider>
      </RouteContext>
    </Provider>
  );
}
