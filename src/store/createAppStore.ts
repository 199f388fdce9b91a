import { AppState } from 'react-native';
import { applyMiddleware, legacy_createStore as createStore, type Middleware, type Reducer } from 'redux';
import createSagaMiddleware, { stdChannel } from 'redux-saga';

import { onAuthFailure } from '@/data/authFailure';

import { actions } from './actions';
import type { AppAction } from './hooks';
import { keepSaved, readSavedState } from './persistence';
import { rootReducer } from './rootReducer';

/** The moves that open the first screen concern no worker. */
const firstMoves = [actions.navLogIn().type, actions.navMain().type];

export type AppStore = ReturnType<typeof createAppStore>;

/** The app's one store: starts from the saved state, runs the workers, and keeps itself saved. */
export function createAppStore() {
  const channel = stdChannel<AppAction>();
  const workers = createSagaMiddleware({ channel });
  const missed: AppAction[] = [];
  let start: Promise<void> | null = null;
  let areWorkersRunning = false;

  async function startWorkers() {
    const { rootWorker } = await import('@/data/workers/rootWorker');
    workers.run(rootWorker);
    areWorkersRunning = true;
    missed.forEach(channel.put);
  }

  /**
   * The workers' code comes with the first action for them, so that the first screen needn't wait for it.
   * What they missed until then is handed to them.
   */
  const callWorkers: Middleware = () => (next) => (action) => {
    const result = next(action);
    if (!areWorkersRunning && !firstMoves.includes((action as AppAction).type)) {
      missed.push(action as AppAction);
      start ??= startWorkers().catch(() => {
        start = null;
      });
    }
    return result;
  };
  const store = createStore(
    rootReducer as Reducer<ReturnType<typeof rootReducer>, AppAction, ReturnType<typeof readSavedState>>,
    readSavedState(),
    applyMiddleware(callWorkers, workers),
  );
  const flush = keepSaved(store);
  AppState.addEventListener('change', (state) => {
    if (state !== 'active') flush();
  });
  onAuthFailure((status) => store.dispatch(actions.handerError({ ret: { status } })));
  workers.setContext({ dispatch: store.dispatch });
  return { ...store, flush };
}
