import { applyMiddleware, legacy_createStore as createStore, type Middleware, type Reducer } from 'redux';
import createSagaMiddleware, { stdChannel } from 'redux-saga';

import { storage } from '@/platform/storage';
import { systemAlert } from '@/platform/systemAlert';
import { actions } from '@/store/actions';
import type { AppAction } from '@/store/hooks';
import { keepSaved, readSavedState } from '@/store/persistence';
import { initialNavigation, isSigningInAgain } from '@/store/nav/router';
import { rootReducer } from '@/store/rootReducer';

import { loadRootWorker } from './workers/loadRootWorker';
import { onAuthFailure } from './authFailure';

export type AppStore = ReturnType<typeof createAppStore>;

const tellOfFullPhone = () =>
  void systemAlert(
    'Điện thoại đã hết bộ nhớ',
    'Những gì bạn chưa gửi sẽ mất nếu ứng dụng bị tắt. Vui lòng gửi ngay, hoặc xoá bớt ảnh và ứng dụng khác.',
  );

/** The app's one store: starts from the saved state, runs the workers, and keeps itself saved. */
export function createAppStore() {
  const channel = stdChannel<AppAction>();
  const workers = createSagaMiddleware({ channel });
  const missed: AppAction[] = [];
  let workersAre: 'out' | 'coming' | 'running' = 'out';

  function startWorkers() {
    workersAre = 'coming';
    loadRootWorker((rootWorker) => {
      workers.run(rootWorker);
      workersAre = 'running';
      missed.forEach((action) => channel.put(action));
    }).catch(() => {
      workersAre = 'out';
    });
  }

  /**
   * The workers start with the first action for them, so that the first screen needn't wait for their code.
   * What they miss while it comes is handed to them then. Nothing is returned: an effect that ends in
   * `return dispatch(...)` would hand the action to React, which calls what it gets.
   */
  const callWorkers: Middleware = () => (next) => (action) => {
    if (workersAre === 'out') startWorkers();
    next(action);
    if (workersAre === 'coming') missed.push(action as AppAction);
  };
  const saved = readSavedState();
  const wasSignedIn = Boolean(saved.user?.token);
  const isSignedIn = wasSignedIn && storage.get('token') !== null;
  const store = createStore(
    rootReducer as Reducer<ReturnType<typeof rootReducer>, AppAction, ReturnType<typeof readSavedState>>,
    { ...saved, nav: initialNavigation(isSignedIn) },
    applyMiddleware(callWorkers, workers),
  );
  const flush = keepSaved(store, tellOfFullPhone);
  onAuthFailure((status) => {
    // What lies below sign-in may go on asking: everybody knows by now that the session has ended.
    if (!isSigningInAgain(store.getState().nav)) store.dispatch(actions.handerError({ ret: { status } }));
  });
  workers.setContext({ dispatch: store.dispatch });
  // The app ended while its employee was to sign in again.
  if (wasSignedIn && !isSignedIn) store.dispatch(actions.removeUser());
  return { ...store, flush };
}
