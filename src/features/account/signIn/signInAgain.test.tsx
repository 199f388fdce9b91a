import { act, waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { ticketsOf } from '../../../../backend/features/tickets/createTickets';
import type { Role } from '../../../../backend/world/employees';
import { openScreen } from '../../../../jest/openScreen';
import { givePhotos } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();

type App = Awaited<ReturnType<typeof openScreen>>;

async function signInAnew(app: App, role: Role) {
  await act(async () => void app.store.dispatch(actions.removeUser()));
  await app.type('Mã nhân viên', current.backend.world.people[role].employee_id);
  await app.type('Mật khẩu', '123456');
  await app.tap('ĐĂNG NHẬP');
  await waitFor(() => expect(app.openRoutes()).toEqual(['Home']));
}

async function sendRequest(app: App, photo: string) {
  await act(async () => void app.store.dispatch(actions.navChangeScreen({ screenName: 'RequestCreate' })));
  givePhotos(photo);
  await app.tap('Bấm vào đây để đăng hình yêu cầu');
  await app.tap('Máy ảnh');
  await app.type('Nhập nội dung yêu cầu', 'Đèn ở quầy vừa cháy');
  await app.tap('Chọn bộ phận');
  await app.tap('Hành Chính');
  await app.see(/Nguyễn Trãi/);
  await app.see('Bình thường');
  await app.tap('Gửi Yêu cầu');
}

test('who signs out because the app hung, and sends the same again, has made it once; a colleague makes her own', async () => {
  const { backend } = current;
  const written = () =>
    ticketsOf(backend.world).tickets.filter(({ description }) => description === 'Đèn ở quầy vừa cháy');
  const app = await openScreen('PlaceholderScreen');
  await signInAnew(app, 'pharmacist');
  backend.fail('RequestMutation', { late: 1000 }, 1);
  await sendRequest(app, 'first.jpg');
  await waitFor(() => expect(written()).toHaveLength(1));

  await signInAnew(app, 'storeManager');
  await sendRequest(app, 'second.jpg');
  await app.see('Tạo yêu cầu thành công');
  await app.tap('OK');

  await signInAnew(app, 'pharmacist');
  await sendRequest(app, 'third.jpg');
  await app.see(/^Bạn đã tạo yêu cầu này ở lần gửi trước/);
  expect(written().map(({ user }) => user.role)).toEqual(['storeManager', 'pharmacist']);
});
