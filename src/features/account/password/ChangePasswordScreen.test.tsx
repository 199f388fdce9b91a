import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RecordSource } from 'relay-runtime';

import { actions } from '@/store/actions';
import { createAppStore } from '@/data/createAppStore';

import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const context = withBackend('storeManager');

async function change(current: string, next: string, repeated: string) {
  const store = createAppStore();
  // The employee ID typed on this phone was somebody else's: this one came in through the directory.
  store.dispatch(actions.userresetStateByKey({ username: '10001', employee_id: '10002' }));
  const app = await openScreen('ChangePasswordScreen', undefined, store);
  await app.type('Mật khẩu hiện tại', current);
  await app.type('Mật khẩu mới', next);
  await app.type('Xác nhận mật khẩu mới', repeated);
  await app.tap('Lưu thay đổi');
  return app;
}

test.each([
  ['the old password again', '123456', '123456', 'Mật khẩu mới giống mật khẩu hiện tại'],
  ['a repetition in another case', 'Abc', 'abc', 'Mật khẩu mới không trùng nhau'],
])('sends nothing for %s', async (_, next, repeated, message) => {
  const app = await change('123456', next, repeated);
  await app.see(message);
  expect(app.sees('Đồng ý')).toBe(false);
});

test('changes the password of the employee who is signed in, and keeps none', async () => {
  const keep = jest.spyOn(RecordSource.prototype, 'set');
  const { people, sessions } = context.backend.world;
  const app = await change('123456', 'mới hơn', 'mới hơn');
  await app.tap('Đồng ý');
  await waitFor(() => expect(sessions.hasPassword(people.storeManager, 'mới hơn')).toBe(true));
  expect(sessions.hasPassword(people.pharmacist, '123456')).toBe(true);
  expect(JSON.stringify(keep.mock.calls)).not.toContain('mới hơn');
});

test('takes what a password manager fills into all fields at once', async () => {
  await openScreen('ChangePasswordScreen');
  const fields = [/^Mật khẩu hiện/, /^Mật khẩu mới/, /^Xác nhận/].map((label) =>
    screen.getByLabelText(label),
  );
  await act(async () => fields.forEach((field) => fireEvent.changeText(field, 'bí mật')));
  expect(fields.map((field) => field.props.value)).toEqual(['bí mật', 'bí mật', 'bí mật']);
});

test.each([
  ['lost', /chưa rõ mật khẩu đã đổi hay chưa/],
  ['nothing', 'Cập nhật thành công'],
] as const)('says what is known of the password after an answer that is %s', async (failure, message) => {
  context.backend.fail('UpdatePassMutation', failure);
  const app = await change('123456', 'mới hơn', 'mới hơn');
  await app.tap('Đồng ý');
  await app.see(message);
});

test('keeps what was typed when the service refuses', async () => {
  const app = await change('sai rồi', 'mới hơn', 'mới hơn');
  await app.tap('Đồng ý');
  await app.see('Mật khẩu hiện tại không đúng');
  await app.tap('Đóng');
  expect(screen.getByLabelText('Mật khẩu mới').props.value).toBe('mới hơn');
});
