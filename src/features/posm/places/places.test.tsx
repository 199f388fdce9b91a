import { act, screen, waitFor } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { placesOf } from '../../../../backend/features/posm/placesOf';
import { givePhotos, leaveAndReturn, showCode } from '../../../../jest/phone';
import { openScreen } from '../../../../jest/openScreen';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';
import { GetPosmApi } from './placeApi';

afterEach(() => jest.useRealTimers());
const current = withBackend('pharmacist');
const LOOK_UP = 'GET /posm/mobile/POSM/:store/:code';
const SAVE = 'POST /posm/mobile/position/uploadImage/:id';
const SEND_PHOTOS = 'POST /posm/mobile/uploadPosmImage/:store/:code';

async function scan(code: string) {
  const app = await openScreen('SCAN_QR_CODE_POSM_NEW_SCREEN');
  await showCode(code);
  return app;
}

async function open(code: string) {
  const posm = (await GetPosmApi({ store_id: 101, qrcode: code }))!;
  return openScreen('TAB_POSM_NEW_SCREEN', { posm, code, index: 0 });
}

async function measure(app: Awaited<ReturnType<typeof open>>, width: string, height: string) {
  await app.type('Width', width);
  await app.type('Height', height);
  await app.tap('Xác nhận');
}

test('a code opens its place, the material’s code its campaign; an unknown one is said to be unknown', async () => {
  const app = await scan('HCM001-VT01;in 2026');
  await app.see('Hộp đèn mặt tiền 1');
  await app.goBack();
  await showCode('HCM001-PM01');
  await app.see('Đã dán POSM');
  await app.goBack();
  await app.type('Nhập mã POSM ', 'hcm001-vt01');
  await showCode('HCM009-VT01');
  await app.see('Không tìm thấy POSM nào');
});

test('sizes are whole and above 0, and are saved with a photo for all tabs to see', async () => {
  const app = await open('HCM001-VT02');
  await app.tap('Xác nhận');
  await app.see('Bạn chưa nhập kích thước');
  await app.tap('Đóng');
  for (const size of ['0', '-3', '12cm', '.5']) {
    await measure(app, size, '80');
    await app.see('kích thước không hợp lệ');
    await app.tap('Đóng');
  }
  expect(current.backend.calls(SAVE)).toEqual([]);

  givePhotos('place.jpg');
  await app.tap('Thêm ảnh vị trí');
  await app.tap('Chụp ảnh mới');
  await app.see('Ảnh mới, chưa gửi');
  await measure(app, '120.7', '80');
  await app.tap('OK');
  await app.see('Thay ảnh');
  expect(current.backend.calls(SAVE)).toMatchObject([
    { variables: { width: '120', height: '80' }, fileNames: ['place.jpg'] },
  ]);
});

test('a place is looked at again after a while away, but not under what was typed', async () => {
  setToday('2026-03-04T09:00:00+07:00');
  const app = await open('HCM001-VT01');
  const width = () => screen.getByLabelText('Width').props.value as string;
  const [place] = placesOf(current.backend.world)(current.backend.world.stores[0]!);
  place!.width = 255;
  await leaveAndReturn(() => setToday('2026-03-04T10:00:00+07:00'));
  await waitFor(() => expect(width()).toBe('255'));
  await app.type('Width', '77');
  await leaveAndReturn(() => setToday('2026-03-04T11:00:00+07:00'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 300)));
  expect(current.backend.calls(LOOK_UP)).toHaveLength(2);
});

test('photos sent in one tab leave what is typed in another', async () => {
  const app = await open('HCM001-VT01');
  await app.type('Width', '77');
  await app.tap('Ảnh thực tế');
  givePhotos('a.jpg', 'b.jpg');
  await app.tap('Chọn từ thư viện ảnh');
  await app.tap('OK');
  await app.tap('Vị trí POSM');
  await app.tap('Xác nhận');
  await app.see('Bạn đã cập nhật  thành công');
  expect(current.backend.calls(SAVE)).toMatchObject([{ variables: { width: '77', height: '120' } }]);
});

test('photos that fail to leave stay for another try, and no colleague’s photo passes for them', async () => {
  const app = await open('HCM001-VT01');
  await app.tap('Ảnh thực tế');
  current.backend.fail(SEND_PHOTOS, 'offline', 1);
  givePhotos('a.jpg');
  await app.tap('Chụp ảnh');
  await app.see('Lỗi kết nối');
  const { world } = current.backend;
  placesOf(world)(world.stores[0]!)[0]!.images_actual.push({ image_url: world.picture('colleague') });
  await app.tap('Đóng');
  await app.see('1 ảnh chưa được xác nhận là đã gửi');
  await app.tap('Gửi lại');
  await app.see('Bạn đã cập nhật ảnh thực tế thành công');
  expect(current.backend.calls(SEND_PHOTOS)).toHaveLength(2);
});

test('whoever leaves sizes or photos that were not sent is asked first', async () => {
  const app = await open('HCM001-VT01');
  const isOpen = () => app.openRoutes().includes('TAB_POSM_NEW_SCREEN');
  await app.type('Width', '77');
  await app.goBack();
  await app.see(/^Nội dung chưa lưu sẽ mất/);
  await app.tap('Hủy');
  await app.type('Width', '240');
  await app.tap('Ảnh thực tế');
  current.backend.fail(SEND_PHOTOS, 'errors', 1);
  givePhotos('a.jpg');
  await app.tap('Chụp ảnh');
  await app.tap('Đóng');
  await app.goBack();
  await app.tap('Hủy');
  expect(isOpen()).toBe(true);
  await app.tap('Bỏ ảnh');
  await app.goBack();
  expect(isOpen()).toBe(false);
});

test('a saved size is said to be saved, also where it can’t be shown yet', async () => {
  const app = await open('HCM001-VT01');
  current.backend.fail(SAVE, { delay: 200 }, 1);
  await measure(app, '99', '98');
  await waitFor(() => expect(current.backend.calls(SAVE)).toHaveLength(1));
  current.backend.fail(LOOK_UP, 500, 3);
  await app.tap('OK');
  await app.see(/Đã lưu, nhưng chưa tải lại được/);
  await app.tap('Tải lại');
  await app.gone(/Đã lưu, nhưng/);
  expect(current.backend.calls(SAVE)).toHaveLength(1);
});

test('sides that were mixed up are not taken for corrected ones when nothing arrived', async () => {
  const app = await open('HCM001-VT01');
  const { width, height } = placesOf(current.backend.world)(current.backend.world.stores[0]!)[0]!;
  current.backend.fail(SAVE, 'offline', 1);
  await measure(app, String(height), String(width));
  await app.see('Lỗi kết nối');
});

test('what a colleague has measured meanwhile is shown, not overwritten', async () => {
  const app = await open('HCM001-VT01');
  const { url, world } = current.backend;
  const form = new FormData();
  form.append('width', '55');
  const token = world.sessions.open(world.people.storeManager);
  await fetch(`${url}/posm/mobile/position/uploadImage/10101`, {
    method: 'POST',
    headers: { Authorization: `Bearer ${token}` },
    body: form,
  });
  await app.type('Height', '99');
  await app.tap('Xác nhận');
  await app.see(/vừa được cập nhật ở nơi khác/);
  await app.tap('Đóng');
  await screen.findByDisplayValue('55');
  await app.tap('Xác nhận');
  await app.see('Bạn đã cập nhật  thành công');
  expect(current.backend.calls(SAVE).at(-1)).toMatchObject({ variables: { width: '55', height: '99' } });
});

test('what a colleague has made of the same size or photo stands beside what was typed and taken', async () => {
  const app = await open('HCM001-VT02');
  givePhotos('place.jpg');
  await app.tap('Thêm ảnh vị trí');
  await app.tap('Chụp ảnh mới');
  await app.see('Ảnh mới, chưa gửi');
  const { world } = current.backend;
  const place = placesOf(world)(world.stores[0]!)[1]!;
  Object.assign(place, { width: 55, height: 80, image_url: world.picture('Kệ') });
  await measure(app, '120', '80');
  await app.see(/vừa được cập nhật ở nơi khác/);
  await app.tap('Đóng');
  await app.see('Vừa được cập nhật thành: 55');
  await app.see('Vừa được cập nhật thành: ảnh dưới đây');
  expect(place.width).toBe(55);
  await app.tap('Xác nhận');
  await app.see('Bạn đã cập nhật  thành công');
  expect(place.width).toBe(120);
});

test('a repair request names the place and its store, and goes without priorities where none could be loaded', async () => {
  const app = await open('HCM001-VT01');
  // The phone is in another store by then.
  const data = current.backend.world.stores[1]!;
  await act(async () => void app.store.dispatch(actions.userSelectStore({ data })));
  current.backend.fail('RequestCreateQuery', 500, 1);
  await app.tap('Bảo trì');
  await app.see('Hộp đèn mặt tiền 1');
  givePhotos('broken.jpg');
  await app.tap('Bấm vào đây để đăng hình yêu cầu');
  await app.tap('Máy ảnh');
  await app.type('Nhập nội dung yêu cầu', 'Đèn không sáng');
  await app.tap('Gửi Yêu cầu');
  await app.see('Tạo yêu cầu thành công');
  expect(current.backend.calls('RequestMutation')).toMatchObject([
    { variables: { category: 3, store: 101, posm_position: 'Hộp đèn mặt tiền 1', priority: -1 } },
  ]);
});
