/*
 * Drives the screen for raising a ticket as an employee would, by tapping and typing against a
 * test backend, and then looks at the tickets which that backend holds. The tests cover a failed
 * request, leaving with unsaved input, changing the type halfway and incomplete product lines. The
 * final table skips the screen and checks productsIn and missingIn directly.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { maintenancesOf } from '../../../../backend/features/maintenance/createMaintenances';
import { requestTypesOf } from '../../../../backend/features/maintenance/requestTypes';
import { openScreen } from '../../../../jest/openScreen';
import { givePhotos } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';
import { missingIn } from './missingIn';
import { productsIn } from './ProductFields';

const current = withBackend();
const CREATE = 'POST /maintenances/maintenances';

test('a ticket is raised once, with the photos that came before it', async () => {
  const tickets = maintenancesOf(current.backend.world);
  // Kept as a number because the array itself grows when the ticket arrives.
  const count = tickets.length;
  const app = await openScreen('STORE_MAINTAIN_LIST_NEW_SCREEN');
  await app.tap('Tạo yêu cầu');
  await app.tap('Chọn loại yêu cầu');
  await app.tap('Sửa chữa thiết bị');
  await app.see('Bảo Trì');
  // The photo has to be ready before the camera is tapped below.
  givePhotos('leak.jpg');
  await app.tap('Bấm vào đây để đăng hình yêu cầu');
  await app.tap('Máy ảnh');
  await app.type('Nhập nội dung yêu cầu', 'Máy lạnh chảy nước ');
  await app.tap('Gửi Yêu cầu');
  // The missing priority stops the sending before any request goes out, so the failure set up
  // further down meets the first real one.
  await app.see('Bạn phải chọn độ ưu tiên');
  await app.tap('OK');
  await app.tap('Gấp');
  // One creation request fails as 'lost'. A single tap must still end in the success notice, with
  // exactly one ticket more than before.
  current.backend.fail(CREATE, 'lost', 1);
  await app.tap('Gửi Yêu cầu');
  await app.see('Bạn đã tạo ticket thành công!');
  await app.tap('OK');
  await app.see('Máy lạnh chảy nước');
  expect(tickets).toHaveLength(count + 1);
  // The newest ticket stands first. Priority 2 comes from tapping 'Gấp'.
  expect(tickets[0]).toMatchObject({
    priority_id: 2,
    store: { code: 'HCM001' },
    images: [expect.stringContaining('leak.jpg')],
  });
});

test('a chosen type is not lost unasked', async () => {
  const app = await openScreen('CREATE_MAINTAIN_NEW_SCREEN');
  await app.tap('Chọn loại yêu cầu');
  await app.tap('Xin cấp vật tư');
  // Nothing has been typed, so the chosen type alone must bring up the question.
  await app.goBack();
  await app.see(/Nội dung chưa lưu sẽ mất/);
});

test('a ticket of another store is not taken for the one that was not sent', async () => {
  const { world } = current.backend;
  const tickets = maintenancesOf(world);
  const app = await openScreen('CREATE_MAINTAIN_NEW_SCREEN');
  await app.tap('Chọn loại yêu cầu');
  await app.tap('Xin cấp vật tư');
  await app.tap('Chọn bộ phận');
  await app.tap('Hành Chính');
  await app.type('Mã sản phẩm', 'P00012');
  await app.type('Số lượng', '1');
  await app.type('Nhập nội dung yêu cầu', 'Hết túi giấy');
  // Only the first attempt fails, so the second tap on the send button gets through.
  current.backend.fail(CREATE, 'offline', 1);
  await app.tap('Gửi Yêu cầu');
  await app.see('Lỗi kết nối');
  await app.tap('Đóng');
  const { db_id: id } = world.newId('StoreMaintenanceRequest');
  const request_type = requestTypesOf(world).requestTypes.find(({ name }) => name === 'Xin cấp vật tư')!;
  const [newest] = tickets;
  // Whoever looks after the whole chain sees it too.
  const author = world.people.pharmacist;
  // The foreign ticket has the same type and description as the one that failed and lies in front
  // as the newest. Mainly the store and the author tell them apart.
  tickets.unshift({
    ...newest!,
    id,
    author,
    request_type,
    store: world.stores[3]!,
    description: 'Hết túi giấy',
  });
  await app.tap('Gửi Yêu cầu');
  await app.see('Bạn đã tạo ticket thành công!');
  // Had the foreign ticket been taken for the unsent one, nothing new would be created and the
  // ticket of the other store would still be first.
  expect(tickets[0]).toMatchObject({ store: { code: 'HCM001' }, description: 'Hết túi giấy' });
});

test('a type with a department of its own begins anew, another keeps what was typed', async () => {
  const app = await openScreen('CREATE_MAINTAIN_NEW_SCREEN');
  await app.tap('Chọn loại yêu cầu');
  await app.tap('Sửa chữa mặt bằng');
  await app.see(/báo quản lý khu vực/);
  await app.tap('Yêu cầu khác');
  await app.type('Nhập nội dung yêu cầu', 'Cần thêm kệ');
  await app.tap('Yêu cầu khác');
  // This type brings no department, so the text typed under the type before it must survive. The
  // ticket at the end proves that it did.
  await app.tap('Xin cấp vật tư');
  await app.see('Nhập mã P');
  await app.tap('Gửi Yêu cầu');
  await app.see('Bạn phải chọn bộ phận tiếp nhận');
  await app.tap('OK');
  await app.tap('Chọn bộ phận');
  await app.tap('Hành Chính');
  await app.type('Mã sản phẩm', 'P00012');
  // The odd spelling must reach the backend as the number 7.
  await app.type('Số lượng', '0x07');
  await app.tap('Gửi Yêu cầu');
  await app.see('Bạn đã tạo ticket thành công!');
  expect(maintenancesOf(current.backend.world)[0]).toMatchObject({
    description: 'Cần thêm kệ',
    products: [{ sku: 'P00012', quantity: 7 }],
  });
});

test('what was typed is given up for another type only after a yes, and never for the same one', async () => {
  const app = await openScreen('CREATE_MAINTAIN_NEW_SCREEN');
  // The label includes the type held now, so each call also proves what the field shows before
  // another one is picked.
  const choose = async (held: string, next: string) => {
    await app.tap(`Loại yêu cầu, bắt buộc: ${held}`);
    await app.tap(next);
  };
  // A function, so that each check reads the field as it is at that moment.
  const text = () => screen.getByPlaceholderText('Nhập nội dung yêu cầu').props.value as string;
  await choose('Chọn loại yêu cầu', 'Sửa chữa thiết bị');
  await app.type('Nhập nội dung yêu cầu', 'Máy lạnh chảy nước');
  // Picking the same type again names the department already set, so the draft stays and no
  // question comes up.
  await choose('Sửa chữa thiết bị', 'Sửa chữa thiết bị');
  expect(text()).toBe('Máy lạnh chảy nước');

  await choose('Sửa chữa thiết bị', 'Máy tính, máy quét mã vạch');
  await app.see(/nội dung đã nhập sẽ mất/);
  await app.tap('Hủy');
  // After a no, both the text and the type stay; the next call relies on the old type still being
  // in the label.
  expect(text()).toBe('Máy lạnh chảy nước');
  await choose('Sửa chữa thiết bị', 'Máy tính, máy quét mã vạch');
  await app.tap('Đồng ý');
  // The yes puts the empty draft in place, which clears the text.
  expect(text()).toBe('');
});

test('a product without its quantity is not left out in silence', async () => {
  const app = await openScreen('CREATE_MAINTAIN_NEW_SCREEN');
  await app.tap('Chọn loại yêu cầu');
  await app.tap('Xin cấp vật tư');
  // With two product lines the same placeholder occurs twice, so the field is picked by its place,
  // counted from 0.
  const type = (hint: string, place: number, text: string) =>
    fireEvent.changeText(screen.getAllByPlaceholderText(hint)[place]!, text);
  type('Nhập mã P', 0, 'P00012');
  type('Nhập số lượng', 0, '1');
  await app.tap('Thêm sản phẩm');
  // A line that is still wholly empty gives no warning; only a half-filled one does.
  expect(app.sees(/không có trong yêu cầu/)).toBe(false);
  type('Nhập mã P', 1, 'P00013');
  // The message counts lines from 1, so place 1 is product 2.
  await app.see('Sản phẩm 2 chưa đủ mã và số lượng nên không có trong yêu cầu.');
  type('Nhập số lượng', 1, '2');
  await app.gone(/không có trong yêu cầu/);
});

// A line without a quantity doesn't count as a product, whereas '00' counts as entered but is
// refused as a quantity. In the last case the line with a blank code is passed over and the
// complete one is enough.
test.each([
  [[{ sku: 'P1', quantity: '' }], 'Bạn phải nhập ít nhất một sản phẩm'],
  [[{ sku: 'P1', quantity: '00' }], 'Bạn phải số lượng sản phẩm không hợp lệ'],
  [
    [
      { sku: ' ', quantity: '3' },
      { sku: 'P1', quantity: '3' },
    ],
    undefined,
  ],
])('products %j lead to %s', (lines, message) => {
  // Only the products are required, so no other field of the type can cause the message.
  const requestType = { id: 1, name: 'Xin cấp vật tư', required_fields: ['sku' as const] };
  const department = { id: 1, name: 'Hành Chính' };
  expect(missingIn({ requestType, department, products: productsIn(lines) })).toBe(message);
});
