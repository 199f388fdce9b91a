import { screen, waitFor } from '@testing-library/react-native';

import { referralsOf } from '../../../../backend/features/sites/referralsOf';
import { openScreen } from '../../../../jest/openScreen';
import { givePhotos, leaveAndReturn, moveMapTo } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

afterEach(() => jest.useRealTimers());
const context = withBackend();
const SENT = 'POST /site-selection/api/v1/site/referral-site';

type App = Awaited<ReturnType<typeof openScreen>>;

async function fillForm(app: App) {
  for (const view of ['Bên trái', 'Chính diện', 'Bên phải']) {
    givePhotos(`${view}.jpg`);
    await app.tap(`Thêm hình ảnh: ${view}`);
    await app.tap('Chụp ảnh');
    await app.see(`Xem ảnh: ${view}`);
  }
  const areas = { 'Thành Phố/tỉnh': 'Hà Nội', 'Quận/huyện': 'Quận Ba Đình', 'Phường/xã': 'Phường 2' };
  for (const [field, area] of Object.entries(areas)) {
    await app.tap(new RegExp(`^${field}`));
    await app.tap(area);
  }
  await app.type(/^Đường/, 'Đội Cấn');
  await app.type(/^Số nhà/, '12');
  await app.type(/^Chiều ngang/, '5,5');
  await app.type(/^Chiều dài/, '20');
  await app.type(/^Diện tích/, '110');
  await app.type(/^Giá thuê/, '42,5');
  await app.type(/^Số điện thoại chủ nhà/, '0903000111');
}

test('a proposal whose answer got lost is made once, and pays more with a name', async () => {
  const app = await openScreen('ReferralSiteCreateScreen', {});
  await fillForm(app);
  context.backend.fail(SENT, 'lost');
  await app.tap('Gửi thông tin');
  await app.tap('Tiếp tục');
  await app.see('Mặt bằng đã được tạo thành công!');
  const [sent, ...more] = context.backend.calls(SENT);
  expect(more).toHaveLength(0);
  expect(sent!.variables).toMatchObject({
    width: '5.5',
    rental_price: '42500000',
    lat: '',
    facade_number: '0',
  });
});

test('other premises in the same house are not those whose sending got lost', async () => {
  const app = await openScreen('ReferralSiteCreateScreen', {});
  await fillForm(app);
  context.backend.fail(SENT, 'offline', 1);
  await app.tap('Gửi thông tin');
  await app.tap('Tiếp tục');
  await waitFor(() => expect(context.backend.calls(SENT)).toHaveLength(1), { interval: 1 });
  const referrals = referralsOf(context.backend.world);
  const { ward_id, district_id } = context.backend.calls(SENT)[0]!.variables;
  const place = { street_no: '12', street_name: 'Đội Cấn', ward_id: Number(ward_id) };
  referrals.unshift({ ...referrals[0]!, ...place, district_id: Number(district_id), id: 1500 });
  await app.see(/Không thể kết nối|Lỗi kết nối|quá dung lượng/);
  await app.tap('Đóng');
  await app.tap('Gửi thông tin');
  await app.tap('Tiếp tục');
  await app.see('Mặt bằng đã được tạo thành công!');
  expect(context.backend.calls(SENT)).toHaveLength(2);
});

test('no further photo is taken for a view that is missing', async () => {
  const app = await openScreen('ReferralSiteCreateScreen', {});
  await fillForm(app);
  givePhotos('Vỉa hè.jpg');
  await app.tap('Thêm hình ảnh: Ảnh 4');
  await app.tap('Chụp ảnh');
  await app.tap('Xoá ảnh: Chính diện');
  await app.tap('Gửi thông tin');
  await app.tap('Tiếp tục');
  await app.see('Vui lòng thêm hình "Chính diện"');
  expect(context.backend.calls(SENT)).toHaveLength(0);
});

test('the map fills in an address, and leaves alone what was typed', async () => {
  const app = await openScreen('ReferralSiteCreateScreen', {});
  const house = () => screen.getByLabelText(/^Số nhà/).props.value as string;
  async function place(latitude: number) {
    await app.tap(/^Latitude/);
    await moveMapTo({ latitude, longitude: 106.70189 });
    await app.tap('Xác nhận');
    await app.tap('Đồng ý');
    await app.see(`Latitude: ${latitude.toFixed(5)}`);
  }
  await place(10.77654);
  expect(house()).toBe('105');
  await place(10.78);
  expect(house()).toBe('160');

  await app.type(/^Số nhà/, '158/3');
  await place(10.77654);
  expect(house()).toBe('158/3');
});

test('what is wrong with a number is said beside it, and nothing is sent', async () => {
  const app = await openScreen('ReferralSiteCreateScreen', {});
  await fillForm(app);
  await app.type(/^Giá thuê/, 'khoảng 40');
  await app.see('Vui lòng nhập số, ví dụ 7,5');
  await app.tap('Gửi thông tin');
  expect(app.sees('Tiếp tục')).toBe(false);
  expect(context.backend.calls(SENT)).toHaveLength(0);
});

test('a new position leaves all else as it was, and the form knows it', async () => {
  const app = await openScreen('SiteMapScreen');
  await app.tap('Danh sách');
  await app.tap('#1400');
  await app.tap('Sửa vị trí trên bản đồ');
  await moveMapTo({ latitude: 10.77, longitude: 106.69 });
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.see('Cập nhật tọa độ mới thành công');
  await app.tap('OK');

  const [call] = context.backend.calls(`${SENT}/:id`);
  expect(call!.variables).toMatchObject({
    lat: '10.77',
    lng: '106.69',
    owner_phone: expect.stringMatching(/^09/),
    location_pictures: { length: 3 },
  });
  await waitFor(() => expect(app.topRoute().routeName).toBe('ReferralSiteDetailScreen'));
  await app.tap('Sửa');
  await app.see('Latitude: 10.77000');
});

test('a corrected ward says that the position is gone, and a failed list no total', async () => {
  const app = await openScreen('SiteMapScreen');
  await app.see('Danh sách');
  context.backend.fail('GET /site-selection/api/v1/site/referral-site', 'offline');
  await app.tap('Danh sách');
  await app.see(/Lỗi kết nối/);
  expect(app.sees(/Tất cả \(/)).toBe(false);
  context.backend.mend();
  await app.tap('Thử lại');
  await app.see(/Tất cả \([1-9]/);

  await app.tap('#1400');
  await app.tap('Sửa');
  await app.see(/^Latitude: \d/);
  await app.tap(/^Phường\/xã/);
  await app.tap('Phường 3');
  await app.see(/chọn lại vị trí/);
  await app.tap('Đóng');
  expect(app.sees(/^Latitude: \d/)).toBe(false);
});

test('an edit whose answer got lost is not undone by the next one', async () => {
  const [site] = referralsOf(context.backend.world);
  const app = await openScreen('SiteMapScreen');
  await app.tap('Danh sách');
  await app.tap('#1400');
  await app.tap('Sửa');
  await app.type('Tên chủ nhà', 'Lê Văn Tám');
  context.backend.fail(`${SENT}/:id`, 'lost', 1);
  await app.tap('Cập nhật');
  await app.tap('Xác nhận');
  await app.tap('#1400');
  await app.tap('Sửa vị trí trên bản đồ');
  await moveMapTo({ latitude: 10.77, longitude: 106.69 });
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.see('Cập nhật tọa độ mới thành công');
  expect(site!.owner_name).toBe('Lê Văn Tám');
});

test('the name of an owner raises the reward, also when it is added later', async () => {
  const referrals = referralsOf(context.backend.world);
  referrals.splice(1);
  referrals[0]!.owner_name = '';
  const app = await openScreen('SiteMapScreen');
  await app.see('5,000,000 đ');
  await app.tap('Danh sách');
  await app.tap('#1400');
  await app.tap('Sửa');
  await app.type('Tên chủ nhà', 'Lê Văn Tám');
  await app.tap('Cập nhật');
  await app.tap('Xác nhận');
  await app.tap('Trang chủ');
  await app.see('10,000,000 đ');
});

test('premises and their reward are looked at again after an hour in a pocket', async () => {
  setToday('2026-03-04T09:00:00+07:00');
  const referrals = referralsOf(context.backend.world);
  referrals.splice(1);
  referrals[0]!.owner_name = '';
  const app = await openScreen('SiteMapScreen');
  await app.see('5,000,000 đ');
  await app.tap('Danh sách');
  await app.tap('#1400');
  await app.see('Mới');
  Object.assign(referrals[0]!, { status: 'DONE', owner_name: 'Lê Văn Tám' });
  await leaveAndReturn(() => setToday('2026-03-04T10:00:00+07:00'));
  await app.see('Đã duyệt');
  await app.goBack();
  await app.tap('Trang chủ');
  await app.see('10,000,000 đ');
});

test('a role call that failed can be tried again', async () => {
  context.backend.fail('GET /site-selection/api/v1/site/employee-role', 'offline');
  const app = await openScreen('SiteMapScreen');
  await app.see(/Không thể kết nối đến server!|Lỗi kết nối/);
  context.backend.mend();
  await app.tap('Thử lại');
  await app.see('Tổng số tiền dự kiến bạn có:');
});

test('premises that lack their width get it in the form, and their position with it', async () => {
  const [site] = referralsOf(context.backend.world);
  Object.assign(site!, { width: 0, owner_name: 'Lê Văn Tám' });
  const app = await openScreen('SiteMapScreen');
  await app.tap('Danh sách');
  await app.tap('#1400');
  await app.tap('Sửa vị trí trên bản đồ');
  await app.tap('Bổ sung');
  await app.type(/^Chiều ngang/, '5,5');
  await app.tap(/^Latitude/);
  await moveMapTo({ latitude: 10.77, longitude: 106.69 });
  await app.tap('Xác nhận');
  await app.tap('Đồng ý');
  await app.tap('Cập nhật');
  await app.see('Mặt bằng đã được cập nhật thành công!');
  expect(site).toMatchObject({ width: 5.5, lat: 10.77, lng: 106.69 });
});
