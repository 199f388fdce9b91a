import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { Overlays } from '@/app/overlays/Overlays';
import { locate } from '@/platform/locator';
import { LocationFailure } from '@/platform/LocationFailure';
import { storage } from '@/platform/storage';
import { createAppStore } from '@/data/createAppStore';
import { getCurrentRouteName } from '@/store/nav/router';

import { inStore } from '../../../../jest/inStore';
import { withBackend } from '../../../../jest/withBackend';
import { LoginScreen } from './LoginScreen';

jest.mock('@/platform/locator');

const position = jest.mocked(locate);
const context = withBackend();
let store: ReturnType<typeof createAppStore>;

beforeEach(() => {
  storage.remove('token', 'root', 'user');
  position.mockResolvedValue({ coords: { latitude: 10.77, longitude: 106.7 } });
  store = createAppStore();
});

const isHome = () => expect(getCurrentRouteName(store.getState().nav)).toBe('Home');

function signIn(employeeId: string, password: string) {
  render(
    <>
      <LoginScreen />
      <Overlays />
    </>,
    inStore(store),
  );
  fireEvent.changeText(screen.getByLabelText('Mã nhân viên'), employeeId);
  fireEvent.changeText(screen.getByLabelText('Mật khẩu'), password);
  fireEvent.press(screen.getByText('ĐĂNG NHẬP'));
}

test('signs in from where the phone is, and keeps the tokens and the record', async () => {
  signIn('10001', '123456');
  await waitFor(isHome);

  const { token, username, name } = store.getState().user;
  expect({ username, name }).toEqual({ username: '10001', name: 'Nguyễn Thị Thu Hà' });
  expect(token).toBe(storage.get('token'));
  expect(storage.get('ecomerce_token_id')).toBe('10001');
  expect(JSON.parse(storage.get('user') ?? '')).toMatchObject({ employee_id: '10001' });
  expect(context.backend.calls('POST /gateway/users/login')[0]?.variables).toEqual({
    employee_id: '10001',
    password: '123456',
    lat: 10.77,
    long: 106.7,
    source: 'android',
  });
});

test.each([
  ['a wrong password', '1', () => {}, 'Tài khoản hoặc mật khẩu không chính xác'],
  ['a field left empty', '', () => {}, 'Vui lòng nhập đầy đủ thông tin'],
  [
    'a gateway out of reach',
    '123456',
    () => context.backend.fail('POST /gateway/users/login', 'offline'),
    'Lỗi kết nối',
  ],
  [
    'a phone that finds no position',
    '123456',
    () => position.mockRejectedValue(new LocationFailure(3)),
    'Yêu cầu của bạn đã hết thời gian xử lý. Vui lòng thử lại',
  ],
  [
    'a phone that may not tell its exact position',
    '123456',
    () => position.mockRejectedValue(new LocationFailure('denied')),
    'Bạn đã từ chối cấp quyền sử dụng GPS. Vào cài đặt của máy để cho phép vị trí chính xác.',
  ],
  [
    'a position of nowhere',
    '123456',
    () => position.mockResolvedValue({ coords: { latitude: 0, longitude: 106.7 } }),
    'Không thể xác định được vị trí của bạn.',
  ],
])('says so after %s, and nobody is signed in', async (_, password, breakSomething, message) => {
  breakSomething();
  signIn('10001', password);
  await screen.findByText(message);
  expect(store.getState().user.token).toBeUndefined();
  expect(storage.get('token')).toBeNull();
});

test.each([
  [401, 'Hiện đang xảy ra lỗi khi đăng nhập, vui lòng báo về IT'],
  ['offline', 'Lỗi kết nối'],
] as const)('a record that does not come (%s) can be asked for again', async (failure, message) => {
  context.backend.fail('GetMeQuery', failure, 1);
  signIn('10001', '123456');
  await screen.findByText(message);
  fireEvent.press(screen.getByText('Thử lại'));
  await waitFor(isHome);
  expect(context.backend.calls('POST /gateway/users/login')).toHaveLength(1);
});

test('who gives up on a record that does not come leaves no token behind', async () => {
  context.backend.fail('GetMeQuery', 'offline');
  signIn('10001', '123456');
  fireEvent.press(await screen.findByText('Đóng'));
  await waitFor(() => expect(storage.get('token')).toBeNull());
  expect(storage.get('ecomerce_access_token')).toBeNull();
  screen.getByDisplayValue('123456');
});
