import { AppState } from 'react-native';
import { applyMiddleware, legacy_createStore as createStore, type Middleware, type Reducer } from 'redux';
import createSagaMiddleware from 'redux-saga';

import { onAuthFailure } from '@/data/authFailure';
import { rootWorker } from '@/data/workers/rootWorker';

import { actions } from './actions';
import type { AppAction } from './hooks';
import { keepSaved, readSavedState } from './persistence';
import { rootReducer } from './rootReducer';

/** The moves that open the first screen concern no worker. */
const firstMoves = [actions.navLogIn().type, actions.navMain().type];

export type AppStore = ReturnType<typeof createAppStore>;

/** The app's one store: starts from the saved state, runs the workers, and keeps itself saved. */
export function createAppStore() {
  const workers = createSagaMiddleware();
  let areWorkersRunning = false;
  /** Workers and all that they load start with the first action for them, so that the first screen needn't wait. */
  const startWorkers: Middleware = () => (next) => (action) => {
    if (!areWorkersRunning && !firstMoves.includes((action as AppAction).type)) {
      areWorkersRunning = true;
      workers.run(rootWorker);
    }
    return next(action);
  };
  const store = createStore(
    rootReducer as Reducer<ReturnType<typeof rootReducer>, AppAction, ReturnType<typeof readSavedState>>,
    readSavedState(),
    applyMiddleware(startWorkers, workers),
  );
  const flush = keepSaved(store);
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') flush();
  });
  onAuthFailure((status) => store.dispatch(actions.handerError({ ret: { status } })));
  workers.setContext({ dispatch: store.dispatch });
  return { ...store, flush };
}
