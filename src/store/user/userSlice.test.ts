import { actions } from '../actions';
import type { ActionRecord } from '../kit/createSliceKit';
import { userReducer } from './userSlice';

const after = (...steps: ActionRecord[]) => steps.reduce(userReducer, userReducer(undefined));
const store = { db_id: 12, name: 'Nhà thuốc Lê Lợi' };

const signIn = actions.saveUser({
  access_token: 'secret',
  api_token: 'secret',
  ecomerce_access_token: 'secret',
  identity_card: 'secret',
  phone: 'secret',
  address: 'secret',
  remain_leave: 7,
  name: 'Trần Thị Mai',
  username: 'NV0012',
});

test('sign-out keeps what the next sign-in starts from, and no secret', () => {
  const state = after(
    signIn,
    actions.userSelectStore({ data: store }),
    actions.userresetStateByKey({ deviceToken: 'phone' }),
    actions.removeUser(),
  );
  expect(state).toMatchObject({
    token: undefined,
    remain_leave: undefined,
    deviceToken: undefined,
    store: null,
    username: 'NV0012',
    storeSelected: [store],
    name: 'Trần Thị Mai',
  });
  expect(JSON.stringify(state)).not.toContain('secret');
});

test('a store lookup that fails leaves the store; one that finds none empties it', () => {
  const lookup = actions.getStoreRequest({ latitude: 10.7, longitude: 106.7 });
  const found = after(signIn, actions.userSelectStore({ data: store }), lookup);

  const failed = userReducer(found, actions.getStoreFailure({ data: 'Lỗi kết nối' }));
  expect(failed).toMatchObject({ store, errorGetStore: { hasError: true }, isLoading: false });

  const nowhere = userReducer(found, actions.userSelectStore({ data: undefined, error: { hasError: true } }));
  expect(nowhere.store).toBeNull();
});

test('a list of stores offers a choice unless told otherwise, a single store does not', () => {
  expect(after(actions.getStoreSuccess({ data: [store, store] })).canChooseStoreInHome).toBe(true);
  expect(after(actions.userSelectStore({ data: store })).canChooseStoreInHome).toBe(false);
});
