import { fireEvent, screen, waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';
import { createAppStore } from '@/data/createAppStore';

import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const context = withBackend('storeManager');

async function change(current: string, next: string, repeated: string) {
  const store = createAppStore();
  // The employee ID typed on this phone was somebody else's: this one came in through the directory.
  store.dispatch(actions.userresetStateByKey({ username: '10001', employee_id: '10002' }));
  await openScreen('ChangePasswordScreen', undefined, store);
  fireEvent.changeText(screen.getByLabelText('Mật khẩu hiện tại'), current);
  fireEvent.changeText(screen.getByLabelText('Mật khẩu mới'), next);
  fireEvent.changeText(screen.getByLabelText('Xác nhận mật khẩu mới'), repeated);
  fireEvent.press(screen.getByText('Lưu thay đổi'));
}

test.each([
  ['the old password again', '123456', '123456', 'Mật khẩu mới giống mật khẩu hiện tại'],
  ['a repetition in another case', 'Abc', 'abc', 'Mật khẩu mới không trùng nhau'],
])('sends nothing for %s', async (_, next, repeated, message) => {
  await change('123456', next, repeated);
  screen.getByText(message);
  expect(screen.queryByText('Đồng ý')).toBeNull();
});

test('changes the password of the employee who is signed in', async () => {
  const { people, sessions } = context.backend.world;
  await change('123456', 'mới hơn', 'mới hơn');
  fireEvent.press(await screen.findByText('Đồng ý'));
  await waitFor(() => expect(sessions.hasPassword(people.storeManager, 'mới hơn')).toBe(true));
  expect(sessions.hasPassword(people.pharmacist, '123456')).toBe(true);
});

test('says that the password may have changed when the answer got lost', async () => {
  context.backend.fail('UpdatePassMutation', 'lost');
  await change('123456', 'mới hơn', 'mới hơn');
  fireEvent.press(await screen.findByText('Đồng ý'));
  await screen.findByText(/chưa rõ mật khẩu đã đổi hay chưa/);
});

test('keeps what was typed when the service refuses', async () => {
  await change('sai rồi', 'mới hơn', 'mới hơn');
  fireEvent.press(await screen.findByText('Đồng ý'));
  await screen.findByText('Mật khẩu hiện tại không đúng');
  fireEvent.press(screen.getByText('Đóng'));
  expect(screen.getByLabelText('Mật khẩu mới').props.value).toBe('mới hơn');
});
