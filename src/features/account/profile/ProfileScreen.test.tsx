import { act, waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { openScreen } from '../../../../jest/openScreen';
import { givePhotos } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();

test('an employee without a record is told so, and can ask again', async () => {
  const send = global.fetch;
  let hasRecord = false;
  global.fetch = (address, options) =>
    !hasRecord && String(options?.body).includes('ProfileNewQuery')
      ? Promise.resolve({ status: 200, text: async () => '{"data":{"user":null}}' } as Response)
      : send(address, options);

  const app = await openScreen('ProfileScreen');
  await app.see('Chưa có thông tin của bạn');
  hasRecord = true;
  await app.tap('Thử lại');
  await app.see(current.backend.world.people.pharmacist.name);
});

test('a new picture whose answer got lost is shown all the same', async () => {
  const { backend } = current;
  const before = backend.world.people.pharmacist.avatar;
  const app = await openScreen('ProfileScreen');
  backend.fail('ProfileUpdateAvatarMutation', 'lost');
  givePhotos('me.jpg');
  await app.tap('Đổi ảnh đại diện');
  await app.tap('Chụp ảnh');
  await app.see('Cập nhật thành công');
  expect(backend.calls('ProfileUpdateAvatarMutation')).toHaveLength(1);
  expect(backend.world.people.pharmacist.avatar).not.toBe(before);
  await waitFor(() => expect(app.store.getState().user.avatar).toBe(backend.world.people.pharmacist.avatar));
});

test('a new picture that the service did not take is not called saved', async () => {
  const app = await openScreen('ProfileScreen');
  current.backend.fail('ProfileUpdateAvatarMutation', 'errors');
  givePhotos('me.jpg');
  await app.tap('Đổi ảnh đại diện');
  await app.tap('Chụp ảnh');
  await app.see(/bận/);
  expect(app.sees('Cập nhật thành công')).toBe(false);
});

test('a new picture that a service keeps at the old address, without a word, is saved', async () => {
  const app = await openScreen('ProfileScreen');
  current.backend.fail('ProfileUpdateAvatarMutation', 'ignored');
  givePhotos('me.jpg');
  await app.tap('Đổi ảnh đại diện');
  await app.tap('Chụp ảnh');
  await app.see('Cập nhật thành công');
});

test('another picture replaces one of which nobody could tell', async () => {
  const { backend } = current;
  const { pharmacist } = backend.world.people;
  const app = await openScreen('ProfileScreen');
  const take = async (photo: string) => {
    givePhotos(photo);
    await app.tap('Đổi ảnh đại diện');
    await app.tap('Chụp ảnh');
  };
  backend.fail('ProfileUpdateAvatarMutation', 'lost', 1);
  await take('dark.jpg');
  await waitFor(() => expect(pharmacist.avatar).toMatch(/dark/), { interval: 1 });
  backend.fail('ProfileNewQuery', 'offline');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  await app.tap('Đóng');
  backend.mend();
  await take('bright.jpg');
  await app.see('Cập nhật thành công');
  expect(pharmacist.avatar).toMatch(/bright/);
});

test('a picture that arrives when the employee has gone on says nothing of what they do then', async () => {
  const { backend } = current;
  const app = await openScreen('ProfileScreen');
  backend.fail('ProfileUpdateAvatarMutation', { delay: 100 });
  givePhotos('me.jpg');
  await app.tap('Đổi ảnh đại diện');
  await app.tap('Chụp ảnh');
  await waitFor(() => expect(backend.calls('ProfileUpdateAvatarMutation')).toHaveLength(1));
  await app.goBack();
  await act(
    async () => void app.store.dispatch(actions.navChangeScreen({ screenName: 'ChangePasswordScreen' })),
  );
  await app.see('Đổi mật khẩu');
  await waitFor(() => expect(app.store.getState().user.avatar).toBe(backend.world.people.pharmacist.avatar));
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(app.sees('Cập nhật thành công')).toBe(false);
});
