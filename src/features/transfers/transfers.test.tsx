import { fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { transfersOf } from '../../../backend/features/transfers/transfersOf';
import { openScreen } from '../../../jest/openScreen';
import { givePhotos, loseNetworkAfter, showCode } from '../../../jest/phone';
import { withBackend } from '../../../jest/withBackend';
import { DetailTFApi } from './kinds/ownTransfers';

const current = withBackend('storeManager');
const ATTACH = 'POST /transfer-orders/transfer-orders/attach-images';
const LOOKUP = 'GET /transfer-orders/transfer-orders/:id';

const outgoing = () => transfersOf(current.backend.world).filter(({ from_store }) => from_store === 'HCM001');
const photosOf = (code: string) => outgoing().find(({ transfer_id }) => transfer_id === code)!.images;

async function addPhoto(app: Awaited<ReturnType<typeof openScreen>>, tile: string, name: string) {
  givePhotos(name);
  await app.tap(tile);
  await app.tap('Thư viện');
}

test('a code leads to its order, a barcode to the orders with that product', async () => {
  const app = await openScreen('SearchTFByScanScreen');
  const [transfer] = transfersOf(current.backend.world);
  await showCode(`${transfer!.transfer_id.toLowerCase()};1`);
  await app.see(/^Danh sách/);
  expect(app.topRoute()).toMatchObject({ routeName: 'DetailTFTracking' });

  await app.goBack();
  await showCode('P00002');
  await app.see('Đang đến');
  expect(app.topRoute().params).toEqual({ product: { name: 'Ibuprofen 400mg', erp_sku: 'P00002' } });

  await app.goBack();
  await showCode('ITRF0');
  await app.see('Không có dữ liệu về ITRF0');
});

test('a typed code stays in its field, and opens its order once it is found', async () => {
  const app = await openScreen('SEARCH_TF_BY_CODE_SCREEN_NEW');
  const { transfer_id } = transfersOf(current.backend.world)[0]!;
  await app.type('Nhập thông tin tìm kiếm', ` ${transfer_id} `);
  // The keyboard's key works under the overlay too.
  const find = { includeHiddenElements: true };
  const submit = () =>
    fireEvent(screen.getByPlaceholderText('Nhập thông tin tìm kiếm', find), 'submitEditing');
  current.backend.fail(LOOKUP, 'offline', 1);
  submit();
  await app.see('Lỗi kết nối');
  await app.tap('OK');

  submit();
  submit();
  await app.see(/^Danh sách/);
  await app.goBack();
  expect(app.topRoute().routeName).toBe('SEARCH_TF_BY_CODE_SCREEN_NEW');
  expect(screen.getByDisplayValue(transfer_id)).toBeTruthy();
});

test('a scanner handset can search by name too', async () => {
  const store = createAppStore();
  store.dispatch(actions.checkScanDevice({ data: true }));
  const app = await openScreen('SearchTFByScanScreen', undefined, store);
  await app.tap('Mở trang tìm kiếm');
  expect(app.topRoute().routeName).toBe('SEARCH_TF_BY_CODE_SCREEN');
});

test('several orders get the same photos once, but for the one that a colleague has photographed', async () => {
  const [first, second, third] = outgoing().filter(({ images }) => !images);
  const app = await openScreen('ListTFTrackingNewScreen');
  await app.tap('Đang đi');
  for (const { transfer_id } of [first!, second!, third!]) await app.tap(`Chọn ${transfer_id}`);
  await app.see('Số lượng: 3');
  await app.tap('Upload');
  await app.see('Xác nhận');
  second!.images = ['colleague.jpg'];

  await app.tap('Upload');
  await app.see('Bạn cần chọn ít nhất 1 hình ảnh và tối đa 3 hình ảnh!');
  await app.tap('OK');
  await addPhoto(app, 'Chạm vào đây để thêm ảnh', 'tote.jpg');
  current.backend.fail(ATTACH, 'ignored', 1);
  await app.tap('Upload');
  await app.see('Xảy ra lỗi không xác định');
  await app.tap('Đóng');
  current.backend.fail(ATTACH, 'lost');
  await app.tap('Upload');
  await app.see(new RegExp(`giữ nguyên: ${second!.transfer_id}$`));
  expect(current.backend.calls(ATTACH)).toHaveLength(2);
  expect(photosOf(first!.transfer_id)).toEqual([expect.stringContaining('tote.jpg')]);
  expect(photosOf(third!.transfer_id)).toEqual(photosOf(first!.transfer_id));
  expect(photosOf(second!.transfer_id)).toEqual(['colleague.jpg']);
  await app.tap('OK');
  await app.see('Số lượng: 0');
});

test('an order that was left out is named, though the network goes once the photos are there', async () => {
  const [first, second] = outgoing().filter(({ images }) => !images);
  const items = await Promise.all(
    [first!, second!].map(async ({ transfer_id }) => (await DetailTFApi({ id: transfer_id }))!),
  );
  const app = await openScreen('CONFIRM_TF_TRACKING_SCREEN', { items });
  await addPhoto(app, 'Chạm vào đây để thêm ảnh', 'tote.jpg');
  await app.see('Xem ảnh 1');
  second!.images = ['colleague.jpg'];
  Object.defineProperty(first!, 'images', {
    get: () => null,
    set: () => current.backend.fail(LOOKUP, 'offline'),
  });
  await app.tap('Upload');
  await app.see(new RegExp(`giữ nguyên: ${second!.transfer_id}$`));
});

test('an order that the service has passed over is not said to have had photos before', async () => {
  const [first, second] = outgoing().filter(({ images }) => !images);
  const items = await Promise.all(
    [first!, second!].map(async ({ transfer_id }) => (await DetailTFApi({ id: transfer_id }))!),
  );
  const app = await openScreen('CONFIRM_TF_TRACKING_SCREEN', { items });
  await addPhoto(app, 'Chạm vào đây để thêm ảnh', 'tote.jpg');
  await app.see('Xem ảnh 1');
  Object.defineProperty(second!, 'images', { get: () => null, set: () => {} });
  await app.tap('Upload');
  await app.see(new RegExp(`Chưa thấy ảnh của: ${second!.transfer_id}`));
  expect(app.sees(/giữ nguyên/)).toBe(false);
});

test('orders whose photos did not arrive are still ticked', async () => {
  const order = outgoing().find(({ images }) => !images)!;
  const app = await openScreen('ListTFTrackingNewScreen');
  await app.tap('Đang đi');
  await app.tap(`Chọn ${order.transfer_id}`);
  await app.tap('Upload');
  await addPhoto(app, 'Chạm vào đây để thêm ảnh', 'tote.jpg');
  await app.see('Xem ảnh 1');
  current.backend.fail(ATTACH, 'offline', 1);
  await app.tap('Upload');
  await app.see('Lỗi kết nối');
  await app.tap('Đóng');
  await app.goBack();
  await app.tap('Đồng ý');
  await app.see('Đang đi');
  expect(app.sees('Số lượng: 1')).toBe(true);
});

test('a photo can still join those that have arrived though nobody could tell', async () => {
  const order = outgoing().find(({ images }) => !images)!;
  const item = (await DetailTFApi({ id: order.transfer_id }))!;
  const app = await openScreen('CONFIRM_TF_TRACKING_SCREEN', { items: [item] });
  await addPhoto(app, 'Chạm vào đây để thêm ảnh', 'one.jpg');
  await app.see('Xem ảnh 1');
  const { backend } = current;
  backend.fail(ATTACH, 'lost', 1);
  await app.tap('Upload');
  while (backend.calls(ATTACH).length === 0) await new Promise(setImmediate);
  backend.fail(LOOKUP, 'offline');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  backend.mend();
  await app.tap('Đóng');

  await addPhoto(app, 'Thêm ảnh', 'two.jpg');
  await app.see('Xem ảnh 2');
  await app.tap('Upload');
  await app.see(/^Nội dung của lần gửi trước đã được ghi nhận/);
  await app.tap('Đóng');
  await app.tap('Upload');
  await app.see('Bạn đã upload ảnh thành công');
  expect(order.images).toEqual([expect.stringContaining('one.jpg'), expect.stringContaining('two.jpg')]);
});

test('changing an order’s photos keeps what a colleague has added meanwhile', async () => {
  const order = outgoing().find(({ images }) => images)!;
  const [old] = order.images!;
  const item = (await DetailTFApi({ id: order.transfer_id }))!;
  const app = await openScreen('DetailTFTrackingScreen', { item });
  await app.see('Hình ảnh');
  order.images = [old!, 'colleague.jpg'];
  await addPhoto(app, 'Thêm ảnh', 'mine.jpg');
  await app.tap('Cập nhật');
  await app.see('Bạn đã upload ảnh thành công');
  await app.tap('OK');
  expect(photosOf(order.transfer_id)).toEqual([old, 'colleague.jpg', expect.stringContaining('mine.jpg')]);

  // There is nothing new to send, and none is said to be.
  await app.tap('Cập nhật');
  expect(app.sees('Bạn đã upload ảnh thành công')).toBe(false);
  expect(current.backend.calls(ATTACH)).toHaveLength(1);

  current.backend.fail(LOOKUP, 'offline', 1);
  await app.tap('Xoá ảnh');
  await app.tap('Cập nhật');
  await app.see('Lỗi kết nối');
  await app.tap('Đóng');
  await app.tap('Cập nhật');
  await app.see('Đã xoá ảnh khỏi phiếu');
  expect(photosOf(order.transfer_id)).toHaveLength(2);
});

test('an added photo stays when there are too many with those of a colleague', async () => {
  const order = outgoing().find(({ images }) => images)!;
  const [old] = order.images!;
  const app = await openScreen('DetailTFTrackingScreen', {
    item: (await DetailTFApi({ id: order.transfer_id }))!,
  });
  await app.see('Hình ảnh');
  await addPhoto(app, 'Thêm ảnh', 'mine.jpg');
  order.images = [old!, 'one.jpg', 'two.jpg'];
  await app.tap('Cập nhật');
  await app.see(/vừa được thay đổi ở nơi khác. Bạn cần chọn ít nhất 1 hình ảnh và tối đa 3 hình ảnh!$/);
  await app.tap('Đóng');
  await app.see('Xem ảnh 4');
  fireEvent.press(screen.getAllByLabelText('Xoá ảnh')[0]!);
  await app.tap('Cập nhật');
  await app.see('Bạn đã upload ảnh thành công');
  expect(photosOf(order.transfer_id)).toEqual(['one.jpg', 'two.jpg', expect.stringContaining('mine.jpg')]);
});

test('photos that were saved are none to be lost, though the network went right after', async () => {
  const order = outgoing().find(({ images }) => images)!;
  const app = await openScreen('DetailTFTrackingScreen', {
    item: (await DetailTFApi({ id: order.transfer_id }))!,
  });
  await app.see('Hình ảnh');
  await addPhoto(app, 'Thêm ảnh', 'mine.jpg');
  loseNetworkAfter('attach-images');
  await app.tap('Cập nhật');
  await app.see('Bạn đã upload ảnh thành công');
  await app.tap('OK');
  await app.goBack();
  expect(app.sees(/sẽ mất/)).toBe(false);
});

test('the history begins at midnight, with the oldest day that it shows', async () => {
  const main = await openScreen('ListTFTrackingScreen');
  await main.tap('Lịch sử');
  await main.see(dayjs().subtract(3, 'day').format('DD-MM-YYYY'));
  const [asked] = current.backend.calls('TFTrackingGraphqlListQuery');
  const oldest = dayjs().startOf('day').subtract(3, 'day');
  expect(asked!.variables).toMatchObject({ date_greater_than_equal: oldest.format() });
});

test('an order that a colleague has photographed alone cannot be ticked any more', async () => {
  const order = outgoing().find(({ images }) => !images)!;
  const app = await openScreen('ListTFTrackingNewScreen');
  await app.tap('Đang đi');
  await app.tap(`Chọn ${order.transfer_id}`);
  await app.tap('Upload');
  await addPhoto(app, 'Chạm vào đây để thêm ảnh', 'tote.jpg');
  order.images = ['colleague.jpg'];
  await app.tap('Upload');
  await app.see(`Đã có ảnh từ trước: ${order.transfer_id}`);
  await app.tap('Đóng');
  await app.goBack();
  await app.tap('Đồng ý');
  await app.see('Số lượng: 0');
  await app.gone(`Chọn ${order.transfer_id}`);
  expect(photosOf(order.transfer_id)).toEqual(['colleague.jpg']);
});
