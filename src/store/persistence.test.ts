import { storage } from '@/platform/storage';

import { leaveAndReturn } from '../../jest/phone';
import { actions } from './actions';
import type { ActionRecord } from './kit/createSliceKit';
import { keepSaved, readSavedState } from './persistence';
import { rootReducer } from './rootReducer';

jest.mock('@/platform/storage');
jest.useFakeTimers();

function runningStore(onFull?: () => void) {
  let state = rootReducer(undefined, { type: '', payload: {} });
  const listeners: (() => void)[] = [];
  const subscribe = (listener: () => void) => {
    listeners.push(listener);
    return () => {};
  };
  const flush = keepSaved({ getState: () => state, subscribe }, onFull);
  const dispatch = (action: ActionRecord) => {
    state = rootReducer(state, action);
    listeners.forEach((listener) => listener());
  };
  return { dispatch, flush };
}

test('many changes are written together, a moment later', () => {
  const set = jest.spyOn(storage, 'set');
  const { dispatch } = runningStore();
  dispatch(actions.saveEnableOverlay({ isEnabled: true }));
  dispatch(actions.updateAvatar({ avatar: 'https://cdn/me.jpg' }));
  expect(set).not.toHaveBeenCalled();

  jest.runAllTimers();
  expect(set).toHaveBeenCalledTimes(1);
  expect(readSavedState()).toMatchObject({
    permissionOverlay: { isEnableOverlay: true },
    user: { avatar: 'https://cdn/me.jpg' },
  });
  expect(readSavedState()).not.toHaveProperty('app');
});

describe('with long drafts on the phone', () => {
  const question = (db_id: number) => ({ db_id, name: 'Sàn sạch, kệ ngay ngắn, giá đúng' });
  const data = Array.from({ length: 50 }, (_, index) => question(index));

  /** Three interrupted checks, and one that runs. */
  function openChecks() {
    const store = runningStore();
    store.dispatch(actions.saveUser({ db_id: 1, access_token: 'mine' }));
    for (const store_id of [1, 2, 3, 4]) {
      store.dispatch(actions.qaqcStartRequest({ store_id }));
      store.dispatch(actions.qaqcStartSuccess({ check_id: store_id, data, racks: [] }));
      store.dispatch(actions.qaqcCheckQuestion({ db_id: 5, value: true }));
    }
    store.flush();
    return store;
  }
  const notes = () =>
    readSavedState()
      .qaqc?.dataCache.map(({ note }) => note)
      .join('');

  test('a letter writes only what it changes, and the next run of the app has it all', () => {
    const { dispatch, flush } = openChecks();
    const set = jest.spyOn(storage, 'set').mockClear();
    dispatch(actions.qaqcOnValueChange({ db_id: 7, text: 'Kệ bẩn' }));
    flush();
    const [written] = set.mock.lastCall!;
    expect(JSON.stringify(written).length).toBeLessThan(storage.get('root')!.length / 2);
    expect(notes()).toBe('Kệ bẩn');
    expect(readSavedState().qaqc).toMatchObject({ cacheStore: 4, data: [], otherDrafts: [{}, {}, {}] });

    set.mockClear();
    dispatch(actions.appSetProps({ showLoading: true }));
    flush();
    expect(set).not.toHaveBeenCalled();
  });

  test('a colleague who signs in finds none of it, whenever the phone dies', () => {
    const { dispatch, flush } = openChecks();
    dispatch(actions.qaqcOnValueChange({ db_id: 7, text: 'Kệ bẩn' }));
    flush();
    jest.spyOn(storage, 'remove').mockImplementationOnce(() => {
      throw new Error('The phone died');
    });
    dispatch(actions.saveUser({ db_id: 2, access_token: 'of a colleague' }));
    expect(notes()).toBe('');
    expect(readSavedState().parked?.[1]?.qaqc?.dataCache[7]).toMatchObject({ note: 'Kệ bẩn' });
  });
});

test('a restart loses nothing that was changed right before it', () => {
  const { dispatch, flush } = runningStore();
  dispatch(actions.updateAvatar({ avatar: 'newest' }));
  flush();
  expect(readSavedState().user?.avatar).toBe('newest');
});

test('what an answer changes while another app is in front is saved at once', async () => {
  const { dispatch } = runningStore();
  await leaveAndReturn(() => {
    dispatch(actions.updateAvatar({ avatar: 'answered' }));
    expect(readSavedState().user?.avatar).toBe('answered');
  });
  expect.assertions(1);
});

test('a full phone is told of once, where unsent work would be lost with it', () => {
  const tell = jest.fn();
  const { dispatch, flush } = runningStore(tell);
  const full = jest.spyOn(storage, 'set').mockImplementation(() => {
    throw new Error('No space left on device');
  });
  dispatch(actions.updateAvatar({ avatar: 'newest' }));
  flush();
  expect(tell).not.toHaveBeenCalled();
  for (const tote_id of ['T1', 'T2']) dispatch(actions.setListBarCodeToteIn({ barcodesIn: [{ tote_id }] }));
  expect(tell).toHaveBeenCalledTimes(1);

  full.mockRestore();
  flush();
  expect(readSavedState().transposter?.barcodesIn).toEqual([{ tote_id: 'T2' }]);
});

test('a phone that dies right after a sign-out stays signed out', () => {
  const { dispatch } = runningStore();
  dispatch(actions.saveUser({ access_token: 'mine' }));
  expect(readSavedState().user?.token).toBe('mine');
  dispatch(actions.removeUser());
  expect(storage.get('root')).not.toContain('mine');
});

test('what an older app did not know yet has its first value', () => {
  storage.set({ root: '{"menuHome":{},"user":{"name":"Mai"}}' });
  const { menuHome, user } = readSavedState();
  expect(menuHome?.data).toHaveLength(4);
  expect(user).toMatchObject({ name: 'Mai', storeSelected: [] });
});

test('what an older app kept in another form starts anew, and the rest of it stays', () => {
  storage.set({
    root: '{"user":{"name":"Mai","storeSelected":null,"username":7},"transposter":{"barcodesIn":{"0":"T1"}}}',
  });
  expect(readSavedState()).toMatchObject({
    user: { name: 'Mai', storeSelected: [], username: '' },
    transposter: { barcodesIn: [] },
  });
});

test('a paged list does not come back half loaded', () => {
  const { dispatch, flush } = runningStore();
  dispatch(actions.resetStateByKeyWH({ key: 'initList', value: true }));
  dispatch(actions.qaqcGetHistoryResetStateByKey({ key: 'page', value: 2 }));
  flush();
  const restored = rootReducer(readSavedState(), { type: '', payload: {} });
  expect([restored.requestWH.initList, restored.qaqcHistory.page]).toEqual([false, 0]);
});

test.each(['{"user":', 'null', '"text"', '[]', '{"user":7}'])('a saved state of %s starts fresh', (root) => {
  storage.set({ root });
  expect(readSavedState()).toEqual({});
});
