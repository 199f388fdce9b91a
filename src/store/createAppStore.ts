import { AppState } from 'react-native';
import { applyMiddleware, legacy_createStore as createStore, type Reducer } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { onAuthFailure } from '@/data/authFailure';
import { rootWorker } from '@/data/workers/rootWorker';

import { actions } from './actions';
import type { AppAction } from './hooks';
import { keepSaved, readSavedState } from './persistence';
import { rootReducer } from './rootReducer';

export type AppStore = ReturnType<typeof createAppStore>;

/** The app's one store: starts from the saved state, runs the workers, and keeps itself saved. */
export function createAppStore() {
  const workers = createSagaMiddleware();
  const store = createStore(
    rootReducer as Reducer<ReturnType<typeof rootReducer>, AppAction, ReturnType<typeof readSavedState>>,
    readSavedState(),
    applyMiddleware(workers),
  );
  const flush = keepSaved(store);
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') flush();
  });
  onAuthFailure((status) => store.dispatch(actions.handerError({ ret: { status } })));
  workers.setContext({ dispatch: store.dispatch });
  workers.run(rootWorker);
  return { ...store, flush };
}
