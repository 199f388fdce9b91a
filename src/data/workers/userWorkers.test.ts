import { storage } from '@/platform/storage';
import { actions } from '@/store/actions';
import { getCurrentRouteName } from '@/store/nav/router';

import { createAppStore } from '../createAppStore';

jest.mock('@/platform/storage');

const service = jest.fn<Promise<Response>, [string, RequestInit]>();
const answer = (data: object | null, status = 200) =>
  new Response(JSON.stringify(data ? { data } : { errors: [{ message: 'Bảo trì' }] }), { status });

const settle = () => new Promise((resolve) => setTimeout(resolve));
const here = { latitude: 10.77, longitude: 106.7 };
const leLoi = { db_id: 1, name: 'Lê Lợi' };
const nguyenHue = { db_id: 2, name: 'Nguyễn Huệ' };

let store: ReturnType<typeof createAppStore>;
const screen = () => getCurrentRouteName(store.getState().nav);

beforeEach(() => {
  global.fetch = service as unknown as typeof fetch;
  service.mockReset();
  storage.remove('root', 'token');
  store = createAppStore();
});

test.each([[true], [false]])(
  'the main screen opens, whether the address is verified (%s) or not',
  async (verified) => {
    service.mockResolvedValue(answer({ erpUserEmailVerify: { verified } }));
    store.dispatch(actions.saveUser({ access_token: 'mine' }));
    await settle();
    expect(screen()).toBe('Home');
  },
);

test('who cannot get in is told so, and can try again', async () => {
  service.mockRejectedValueOnce(new TypeError('Network request failed'));
  store.dispatch(actions.saveUser({ access_token: 'mine' }));
  await settle();
  const { error } = store.getState().app;
  expect(error?.message).toBe('Lỗi kết nối');

  service.mockResolvedValue(answer({ erpUserEmailVerify: { verified: true } }));
  error?.buttons?.find((button) => button.text === 'Thử lại')?.onPress?.();
  await settle();
  expect(screen()).toBe('Home');
  expect(store.getState().app).toMatchObject({ showLoading: false, error: null });
});

test('who signs out while the address is checked stays out', async () => {
  let verify = (_: Response) => {};
  service.mockReturnValueOnce(new Promise((resolve) => (verify = resolve)));
  store.dispatch(actions.saveUser({ access_token: 'mine' }));
  await settle();
  store.dispatch(actions.removeUser());
  await settle();
  verify(answer({ erpUserEmailVerify: { verified: true } }));
  await settle();
  expect(screen()).toBe('Login');
});

test('who gives up getting in is signed out', async () => {
  service.mockRejectedValueOnce(new TypeError('Network request failed'));
  storage.set({ token: 'mine' });
  store.dispatch(actions.saveUser({ access_token: 'mine' }));
  await settle();
  const { buttons } = store.getState().app.error!;
  buttons?.find((button) => button.text === 'Đóng')?.onPress?.();
  await settle();
  expect(store.getState()).toMatchObject({ user: { token: undefined }, app: { error: null } });
  expect([screen(), storage.get('token')]).toEqual(['Login', null]);
});

test('an app that ended while its employee was to sign in again begins with sign-in', async () => {
  store.dispatch(actions.userresetStateByKey({ token: 'mine', deviceToken: 'phone' }));
  store.flush();
  store = createAppStore();
  expect(screen()).toBe('Login');
  await settle();
  expect(store.getState().user).toMatchObject({ token: undefined, deviceToken: undefined });
});

test('sign-out opens sign-in and takes every token off the phone', async () => {
  storage.set({
    token: 'mine',
    ecomerce_access_token: 'mine',
    user: '{"employee_id":"NV1","api_token":"mine"}',
  });
  store.dispatch(actions.removeUser());
  store.flush();
  await settle();
  expect(screen()).toBe('Login');
  expect(`${storage.get('token')}${storage.get('ecomerce_access_token')}${storage.get('user')}`).toBe(
    'nullnull{"employee_id":"NV1"}',
  );
});

test.each([
  ['one store', [leLoi], { store: leLoi, errorGetStore: { hasError: false } }],
  ['no store', [], { store: null, errorGetStore: { hasError: true } }],
  [
    'a choice',
    [leLoi, nguyenHue],
    { storeArrForSelectInHome: [leLoi, nguyenHue], canChooseStoreInHome: true },
  ],
])('a position can have %s', async (_, found, expected) => {
  service.mockResolvedValue(answer({ store: found }));
  store.dispatch(actions.getStoreRequest(here));
  await settle();
  expect(store.getState().user).toMatchObject(expected);
});

test('only the newest store lookup counts', async () => {
  let answerFirst = (_: Response) => {};
  service.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  service.mockResolvedValueOnce(answer({ store: [nguyenHue] }));
  store.dispatch(actions.getStoreRequest(here));
  store.dispatch(actions.getStoreRequest(here));
  await settle();
  answerFirst(answer({ store: [leLoi] }));
  await settle();
  expect(store.getState().user.store).toEqual(nguyenHue);
});

test('an ended session asks to sign in again', async () => {
  service.mockResolvedValue(answer(null, 401));
  store.dispatch(actions.getStoreRequest(here));
  await settle();
  expect(store.getState().app.error).toMatchObject({
    message: 'Phiên làm việc hết hạn\n Vui lòng đăng nhập lại',
    buttons: [{ text: 'Đăng nhập', status: 401 }],
  });
});

test.each([
  ['clusters', actions.clusterGetListRequest()],
  ['racks', actions.pogGetTrackingList({ page: 1, limit: 20 })],
  ['couriers', actions.cashGetPartnersRequest({})],
])('a refusal of %s that comes after the sign-out bothers nobody', async (_, request) => {
  let refuse = (_: Response) => {};
  service.mockReturnValueOnce(new Promise((resolve) => (refuse = resolve)));
  store.dispatch(request);
  store.dispatch(actions.removeUser());
  refuse(answer(null, 401));
  await settle();
  expect(store.getState().app.error).toBeNull();
});

test('a cleared filter starts the lists that it filtered anew', () => {
  store.dispatch(actions.delDataFilter());
  expect(store.getState()).toMatchObject({
    request: { isRefreshing: true },
    qaqcHistory: { isRefreshing: true },
  });
});

test('a worker that breaks serves the next action again, and takes no other one down', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  jest.spyOn(storage, 'remove').mockImplementationOnce(() => {
    throw new Error('The storage is locked');
  });
  store.dispatch(actions.removeUser());
  service.mockResolvedValue(answer({ store: [leLoi] }));
  store.dispatch(actions.getStoreRequest(here));
  await settle();
  expect(store.getState().user.store).toEqual(leLoi);

  store.dispatch(actions.removeUser());
  await settle();
  expect(screen()).toBe('Login');
  log.mockRestore();
});
