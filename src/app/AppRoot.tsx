import { useState } from 'react';

import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { GestureRoot } from '@/platform/GestureRoot';
import { useTypeface } from '@/platform/fonts';
import { createAppStore } from '@/store/createAppStore';

import { RootContainer } from './RootContainer';
import { useUpdates } from './useUpdates';

export function AppRoot() {
  const [store] = useState(createAppStore);
  const isTypefaceReady = useTypeface();
  useUpdates(store.flush);

  if (!isTypefaceReady) return null;
  return (
    <GestureRoot style={{ flex: 1 }}>
      <SafeAreaProvider>
        <Provider store={store}>
          <RootContainer />
        </Provider>
      </SafeAreaProvider>
    </GestureRoot>
  );
}
