import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { APIConstants, ROOT_LINK } from '@/config/settings';
import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';
import { getCurrentRouteName } from '@/store/nav/router';

import { inStore } from '../../../jest/inStore';
import { withBackend } from '../../../jest/withBackend';
import { withFinger } from '../../../jest/withFinger';
import { Overlays } from '../overlays/Overlays';
import { Drawer } from './Drawer';

const current = withBackend();
const finger = withFinger();
let store: ReturnType<typeof createAppStore>;

beforeEach(() => {
  store = createAppStore();
  store.dispatch(actions.userresetStateByKey({ token: 'mine', deviceToken: 'phone-1' }));
  store.dispatch(actions.navMain());
  render(
    <>
      <Drawer />
      <Overlays />
    </>,
    inStore(store),
  );
});
afterEach(() => store.flush());

const isOut = () => {
  const { nav, user, app } = store.getState();
  expect([getCurrentRouteName(nav), user.token, app.showLoading, app.busy]).toEqual([
    'Login',
    undefined,
    false,
    [],
  ]);
};

function signOut() {
  fireEvent.press(screen.getByText('Thoát'));
  fireEvent.press(screen.getByText('Có'));
}

test.each([401, 403, 500, 'offline'] as const)(
  'sign-out ends when the services answer %s',
  async (failure) => {
    current.backend.fail('*', failure);
    signOut();
    await waitFor(isOut);
    expect(current.backend.calls('LogoutMutation')).toHaveLength(1);
  },
);

test.each([
  ['says that scanned totes would stay behind', true],
  ['says no more than that', false],
])('the question before a sign-out %s', (_, hasScanned) => {
  const barcodesIn = [{ barcode: 'T1', dateTime: '2026-03-04T08:00:00+07:00', inWH: true }];
  if (hasScanned) act(() => void store.dispatch(actions.setListBarCodeInWH({ barcodesIn })));
  fireEvent.press(screen.getByText('Thoát'));
  screen.getByText(/Bạn muốn thoát tài khoản này/);
  expect(screen.queryAllByText(/chưa gửi/)).toHaveLength(Number(hasScanned));
});

test('two quick taps on "sign out" ask, and answer nothing', async () => {
  finger.tap(screen.getByText('Thoát'));
  finger.wait(150);
  finger.tap(screen.getByText('Có'));
  screen.getByText(/Bạn muốn thoát tài khoản này/);
  finger.wait(300);
  finger.tap(screen.getByText('Có'));
  await waitFor(isOut);
});

test('sign-out ends when nobody answers', async () => {
  jest.useFakeTimers();
  global.fetch = () => new Promise(() => {});
  signOut();
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  isOut();
  jest.useRealTimers();
});

test('a switch to the other main service signs out there', async () => {
  act(() => void store.dispatch(actions.userresetStateByKey({ modeDev: true })));
  expect(ROOT_LINK.API_URL).toBe(APIConstants.API_TEST_URL);
  await waitFor(isOut);
});
