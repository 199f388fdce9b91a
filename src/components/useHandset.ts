import { use } from 'react';
import { ReactReduxContext } from 'react-redux';

import type { RootState } from '@/store/rootReducer';

/** Tells, when something happens, whether this is a scanner handset. Pieces of the kit are drawn without a store, too. */
export function useHandset() {
  const store = use(ReactReduxContext)?.store;
  return () => Boolean((store?.getState() as RootState | undefined)?.app.isDeviceScaner);
}
