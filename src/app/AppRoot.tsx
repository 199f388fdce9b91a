import { useEffect, useState, useSyncExternalStore } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { useTypeface } from '@/config/theme/useTypeface';
import { createAppStore, type AppStore } from '@/data/createAppStore';
import { reportFaultsTo } from '@/data/reportFault';
import { logFault } from '@/data/rest/logFault';
import { storage } from '@/platform/storage';
import { surviveFaults } from '@/platform/surviveFaults';
import { onAppState } from '@/platform/useIsForeground';

import { RootContainer } from './RootContainer';
import { useFirstScreen } from './useFirstScreen';
import { useUpdates } from './useUpdates';

/** Known from the start on a phone; a browser measures them after the first drawing. */
const firstMetrics = initialWindowMetrics ?? {
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
  frame: { x: 0, y: 0, width: 0, height: 0 },
};

reportFaultsTo(logFault);

let theStore: AppStore | undefined;

/** An Android may draw the app anew, as for another size of its display: it goes on with the store that it has. */
const openStore = () => (theStore ??= createAppStore());

/** Nothing starts before what the phone keeps can be read: it would be taken for empty, and written over. */
export function AppRoot() {
  const canStart = useSyncExternalStore(onAppState, storage.canBeRead);
  return canStart ? <App /> : null;
}

function App() {
  const [store] = useState(openStore);
  const isTypefaceReady = useTypeface();
  const isScreenReady = useFirstScreen(store);
  useUpdates(store);
  // An app that doesn't even start may end: where an update is to blame, the phone goes back to the one before.
  useEffect(() => surviveFaults(logFault), []);

  if (!isTypefaceReady || !isScreenReady) return null;
  return (
    <SafeAreaProvider initialMetrics={firstMetrics}>
      <Provider store={store}>
        <RootContainer />
      </Provider>
    </SafeAreaProvider>
  );
}
