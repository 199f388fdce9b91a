import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { candidatesOf, type Candidate } from '../../../backend/features/siteSelection/candidatesOf';
import { criteria } from '../../../backend/features/siteSelection/criteria';
import { openScreen } from '../../../jest/openScreen';
import { givePhotos, loseNetworkAfter, moveMapTo } from '../../../jest/phone';
import { withBackend } from '../../../jest/withBackend';

const context = withBackend('areaManager');

type App = Awaited<ReturnType<typeof openScreen>>;

const candidates = () => candidatesOf(context.backend.world);
const street = ({ street_no, street_name }: Candidate) => `${street_no} ${street_name}`;

/** Leaves only one site in the list, with these values for all it is judged by. */
function keepOne(values: string[] = criteria.map(({ std }) => std)) {
  const [site, ...others] = candidates();
  candidates().splice(1, others.length);
  return Object.assign(site!, { values, published: false });
}

async function fillForm(app: App) {
  const areas = { 'Thành Phố/tỉnh': 'Hà Nội', 'Quận/huyện': 'Quận Ba Đình', 'Phường/xã': 'Phường 2' };
  for (const [field, area] of Object.entries(areas)) {
    await app.tap(new RegExp(`^${field}`));
    await app.tap(area);
  }
  await app.type(/^Đường/, 'Đội Cấn');
  await app.type(/^Số nhà/, '12');
  await app.type(/^Chiều rộng/, '5,5');
  await app.type(/^Chiều dài/, '20');
  await app.type(/^Diện tích/, '110');
  await app.type(/^Rental Price/, '42000000');
  await app.tap(/^Loại cửa hàng/);
  await app.tap('Drugstore');
  await app.tap(/^Cluster Type/);
  await app.tap('Bệnh viện');
  await app.tap(/^Include VAT/);
  await app.tap('Corporate');
}

test('a search goes on to the page that has the address', async () => {
  const last = candidates().at(-1)!;
  Object.assign(last, { street_no: '9999', street_name: 'Đường Cuối' });
  const app = await openScreen('SITE_NEW_LIST_SCREEN');
  await app.see(new RegExp(street(candidates()[0]!)));
  await app.type(/^Nhập địa chỉ/, '9999 duong cuoi');
  await app.see(/9999 Đường Cuối/);
});

test('the list no longer offers to publish what a colleague turns out to have published', async () => {
  const site = keepOne();
  const app = await openScreen('SITE_NEW_LIST_SCREEN');
  await app.see('Publish');
  site.published = true;
  await app.tap(new RegExp(street(site)));
  await app.see('See the map >');
  await app.goBack();
  await app.gone('Publish');
});

test('a filter goes along with every page, and leaves out what was not chosen', async () => {
  const app = await openScreen('SITE_NEW_LIST_SCREEN');
  await app.tap('Bộ lọc');
  await app.tap('Tất cả');
  await app.tap(/^Thành Phố/);
  await app.tap('TP. Hồ Chí Minh');
  const asked = context.backend.calls('SiteSelectionQuery').length;
  await app.tap('Áp dụng');
  await app.type(/^Nhập địa chỉ/, 'không có ở đâu');
  await app.see('Không tìm thấy kết quả');
  const filtered = context.backend.calls('SiteSelectionQuery').slice(asked);
  expect(filtered.length).toBeGreaterThan(1);
  for (const { variables } of filtered)
    expect(variables).toEqual({ page: expect.any(Number), processing_steps: 'ALL', province_id: 1 });
});

test('a filter that is applied again loads the list anew', async () => {
  const site = keepOne();
  const app = await openScreen('SITE_NEW_LIST_SCREEN');
  await app.see(new RegExp(street(site)));
  site.street_no = '9999';
  await app.tap('Bộ lọc');
  await app.tap('Áp dụng');
  await app.see(/9999/);
});

test('a site whose publication got lost on the way back is published once', async () => {
  keepOne();
  const app = await openScreen('SITE_NEW_LIST_SCREEN');
  await app.tap('Publish');
  context.backend.fail('PublishSiteSelectionMutation', 'lost');
  await app.tap('OK');
  await app.see('Cập nhật thành công!');
  await app.tap('OK');
  await app.gone('Publish');
  expect(context.backend.calls('PublishSiteSelectionMutation')).toHaveLength(1);

  await app.tap('Thêm lựa chọn');
  await app.tap('Chỉnh sửa mặt bằng');
  await app.see('Mặt bằng này đã được publish');
});

test('a decision that the service does not take keeps its note', async () => {
  keepOne().step = 'APPROVED';
  const app = await openScreen('SITE_NEW_LIST_SCREEN');
  await app.tap('Thêm lựa chọn');
  await app.tap('Reject');
  await app.see(/hiện tại: Approved/);
  await app.type('Nhập gi chú', 'Giá thuê quá cao');
  await app.tap('Aligned ?');
  await app.tap('Ok');
  await app.see('Cập nhật thất bại');
  await app.tap('Đóng');
  expect(context.backend.calls('rejectSiteSelectionMutation')[0]!.variables).toMatchObject({
    aligned: true,
    comment: 'Giá thuê quá cao',
  });
  candidates()[0]!.step = 'ASM';
  await app.tap('Ok');
  await app.see(/chuyển sang bước ASM/);
  await app.tap('Đóng');
  await app.tap('Ok');
  await app.see('Cập nhật thành công');
  expect(candidates()[0]!.step).toBe('REJECT');
});

async function openApproval() {
  const app = await openScreen('SITE_NEW_LIST_SCREEN');
  await app.tap('Thêm lựa chọn');
  await app.tap('Approve');
  await app.see(/^Bước hiện tại/);
  await app.type('Nhập gi chú', 'Đồng ý');
  return app;
}

test('an approval that nobody could tell of takes a site on by one step only', async () => {
  const site = keepOne();
  site.step = 'ASM';
  const app = await openApproval();
  context.backend.fail('approveSiteSelectionMutation', 'lost');
  await app.tap('Ok');
  await waitFor(() => expect(site.step).toBe('FINANCE'), { interval: 1 });
  context.backend.fail('SiteSelectionQuery', 'offline');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  await app.tap('Đóng');
  context.backend.mend();
  await app.tap('Ok');
  await app.see('Cập nhật thành công');
  expect(site.step).toBe('FINANCE');
  expect(context.backend.calls('approveSiteSelectionMutation')).toHaveLength(1);
});

test('an approval that may have arrived is not made again unasked, from whichever list', async () => {
  const site = keepOne();
  site.step = 'SITE_LEADER';
  const first = await openScreen('SITE_NEW_LIST_SCREEN');
  await first.tap('Bộ lọc');
  await first.tap('Site Leader');
  await first.tap('Áp dụng');
  await first.tap('Thêm lựa chọn');
  await first.tap('Approve');
  await first.type('Nhập gi chú', 'Đồng ý');
  await first.see(/hiện tại: Site Leader/);
  context.backend.fail('approveSiteSelectionMutation', 'lost', 1);
  await first.tap('Ok');
  await waitFor(() => expect(site.step).toBe('ASM'), { interval: 1 });
  context.backend.fail('SiteSelectionQuery', 'offline');
  await first.see(/chưa rõ đã gửi được hay chưa/);
  context.backend.mend();

  const next = await openApproval();
  await next.tap('Ok');
  await next.see(/lần gửi trước.*bước ASM/);
  await next.tap('Đóng');
  expect(site.step).toBe('ASM');
  await next.tap('Ok');
  await next.see('Cập nhật thành công');
  expect(site.step).toBe('FINANCE');
});

test('a site that a colleague has taken on meanwhile skips no step', async () => {
  const site = keepOne();
  site.step = 'SITE_LEADER';
  const app = await openApproval();
  await app.see(/hiện tại: Site Leader/);
  site.step = 'ASM';
  await app.tap('Ok');
  await app.see(/^Mặt bằng này vừa được chuyển sang bước ASM/);
  await app.tap('Đóng');
  expect(site.step).toBe('ASM');
  await app.tap('Ok');
  await app.see('Cập nhật thành công');
  expect(site.step).toBe('FINANCE');
  // Nobody waits for a second look at all steps.
  const calls = context.backend.calls();
  const sent = calls.findIndex(({ name }) => name === 'approveSiteSelectionMutation');
  expect(calls.slice(sent).filter(({ variables }) => variables.processing_steps)).toEqual([]);
});

test('nothing is decided on a site whose step is not known', async () => {
  const site = keepOne();
  site.step = 'SITE_LEADER';
  const app = await openScreen('SITE_NEW_LIST_SCREEN');
  await app.tap('Thêm lựa chọn');
  context.backend.fail('SiteSelectionQuery', 'offline');
  await app.tap('Approve');
  await app.type('Nhập gi chú', 'Đồng ý');
  await app.see('Lỗi kết nối');
  context.backend.mend();
  await app.tap('Ok');
  expect(context.backend.calls('approveSiteSelectionMutation')).toHaveLength(0);
  await app.tap('Thử lại');
  await app.see(/hiện tại: Site Leader/);
  await app.tap('Ok');
  await app.see('Cập nhật thành công');
  expect(context.backend.calls('approveSiteSelectionMutation')[0]!.variables.comment).toBe('Đồng ý');
});

test('a new site begins on the map, says in which tab something is missing, and is added once', async () => {
  const app = await openScreen('SITE_CREATE_SCREEN', {});
  await moveMapTo({ latitude: 21.03, longitude: 105.81 });
  await app.tap('Lưu');
  await waitFor(() => expect(app.topRoute().routeName).toBe('SITE_CREATE_SCREEN'));
  await fillForm(app);
  givePhotos('right.jpg');
  await app.tap('Thêm hình ảnh: Bên phải');
  await app.tap('Chụp ảnh');
  await app.see('Xem ảnh: Bên phải');

  await app.tap('Lưu');
  await app.see(/chủ mặt bằng\(Họ tên, số điện thoại\)/);
  await app.tap('OK');
  await app.type(/^Tên chủ nhà/, 'Lê Văn Tám');
  await app.type(/^Số điện thoại chủ nhà/, '+84 903 000 111');
  context.backend.fail('CreateSiteMutation', 'lost');
  await app.tap('Lưu');
  await app.see('Thêm mới thành công');

  const [sent, ...more] = context.backend.calls('CreateSiteMutation');
  expect(more).toHaveLength(0);
  expect(sent).toMatchObject({
    variables: {
      width: 5.5,
      rental_price: 42_000_000,
      lat: 21.03,
      cluster_type: ['Bệnh viện'],
      owner_phone: '0903000111',
    },
    fileNames: ['map.jpg', 'right.jpg'],
  });
});

test("a colleague's site at the same address is not the employee's own", async () => {
  const app = await openScreen('SITE_CREATE_SCREEN', {});
  await moveMapTo({ latitude: 21.03, longitude: 105.81 });
  await app.tap('Lưu');
  await fillForm(app);
  await app.tap('site Owner');
  await app.type(/^Tên chủ nhà/, 'Lê Văn Tám');
  await app.type(/^Số điện thoại chủ nhà/, '0903000111');
  context.backend.fail('CreateSiteMutation', 'offline', 1);
  await app.tap('Lưu');
  const sent = () => context.backend.calls('CreateSiteMutation');
  await waitFor(() => expect(sent()).toHaveLength(1), { interval: 1 });
  const content = sent()[0]!.variables as Partial<Candidate>;
  candidates().unshift({ ...candidates()[0]!, ...content, db_id: 900, id: '900', owner_phone: '0911222333' });
  await app.see('Lỗi kết nối');
  await app.tap('Đồng ý');
  await app.tap('Lưu');
  await app.see('Thêm mới thành công');
  expect(sent()).toHaveLength(2);
});

test("an edit waits for the site, and asks before it is given up or replaces a colleague's", async () => {
  const site = keepOne();
  context.backend.fail('SiteSelectionGetByIdQuery', 'offline');
  const app = await openScreen('SITE_CREATE_SCREEN', { db_id: site.db_id });
  await app.see(/Lỗi kết nối/);
  expect(app.sees('Lưu')).toBe(false);
  context.backend.mend();
  await app.tap('Thử lại');
  await app.type(/^Chiều rộng/, '7.5');
  await app.tap('Đóng');
  await app.see(/^Nội dung chưa lưu sẽ mất/);
  await app.tap('Hủy');

  site.owner_phone = '0911222333';
  await app.tap('Lưu');
  await app.see(/vừa được sửa ở nơi khác/);
  expect(site.width).not.toBe(7.5);
  await app.tap('Đồng ý');
  await app.tap('site Owner');
  expect(await screen.findByDisplayValue('0911222333')).toBeOnTheScreen();
  await app.tap('Lưu');
  await app.see('Cập nhật thành công');
  expect(site).toMatchObject({ width: 7.5, owner_phone: '0911222333' });
});

test("an edit whose answer got lost is the employee's own, and leaves the other sizes as they are", async () => {
  const site = Object.assign(keepOne(), { length: 20.345, rental_area: 152.5875 });
  const app = await openScreen('SITE_CREATE_SCREEN', { db_id: site.db_id });
  await app.type(/^Chiều rộng/, '7,5');
  context.backend.fail('EditSiteMutation', 'lost');
  await app.tap('Lưu');
  await app.see('Cập nhật thành công');
  expect(screen.queryByText(/^Vừa được/, { includeHiddenElements: true })).toBeNull();
  expect(context.backend.calls('EditSiteMutation')).toHaveLength(1);
  expect(site).toMatchObject({ width: 7.5, length: 20.345, rental_area: 152.5875 });
});

test("a colleague's change of the same field stands beside what was typed, and gives way to it only then", async () => {
  const site = keepOne();
  const app = await openScreen('SITE_CREATE_SCREEN', { db_id: site.db_id });
  await app.type(/^Chiều rộng/, '7,5');
  await app.tap('site Owner');
  await app.type(/^Tên chủ nhà/, 'Lê Văn Tám');
  Object.assign(site, { width: 6.25, owner_name: 'Trần Thị Bảy' });
  await app.tap('Lưu');
  await app.see(/vừa được sửa ở nơi khác/);
  await app.tap('Đồng ý');
  await app.see('Vừa được cập nhật thành: Trần Thị Bảy');
  await app.tap('Site information');
  await app.see('Vừa được cập nhật thành: 6.25');
  expect(site.width).toBe(6.25);
  await app.tap('Lưu');
  await app.see('Cập nhật thành công');
  expect(site).toMatchObject({ width: 7.5, owner_name: 'Lê Văn Tám' });
});

test('a size that was looked at, and not changed, gives way to a colleague’s', async () => {
  const site = keepOne();
  const app = await openScreen('SITE_CREATE_SCREEN', { db_id: site.db_id });
  await app.type(/^Chiều dài/, '30');
  await act(async () => void fireEvent(screen.getByLabelText(/^Chiều rộng/), 'blur'));
  site.width = 6.25;
  await app.tap('Lưu');
  await app.see(/vừa được sửa ở nơi khác/);
  await app.tap('Đồng ý');
  await app.tap('Lưu');
  await app.see('Cập nhật thành công');
  expect(site).toMatchObject({ width: 6.25, length: 30 });
});

test('a site that a colleague has published meanwhile is not opened for editing', async () => {
  const site = keepOne();
  const app = await openScreen('SITE_NEW_LIST_SCREEN');
  await app.see('Publish');
  site.published = true;
  await app.tap('Thêm lựa chọn');
  await app.tap('Chỉnh sửa mặt bằng');
  await app.see('Mặt bằng này đã được publish');
  expect(app.sees('Lưu')).toBe(false);
});

test('a score changes its own criterion only, and none that a colleague has set meanwhile', async () => {
  const site = keepOne();
  const app = await openScreen('SITE_NEW_LIST_SCREEN');
  await app.tap('Thêm lựa chọn');
  context.backend.fail('SiteSelectionScoringQuery', 'offline');
  await app.tap('Đánh giá mặt bằng');
  await app.see(/Lỗi kết nối/);
  await app.tap('Lưu');
  expect(app.sees('Bạn muốn hoàn thành ?')).toBe(false);
  context.backend.mend();
  await app.tap('Thử lại');

  // Both "accessibility" and "traffic" have one of this name; the last on the screen is that of "traffic".
  await app.type('Street Width', '2,5');
  await app.tap('Parking Space: Hight');
  await app.tap('Low');
  const valueOf = (group: string, field: string) =>
    site.values[criteria.findIndex((known) => known.group === group && known.field === field)];
  site.values = criteria.map(({ field, std }) => (field === 'sign_width' ? '1' : std));

  await app.tap('Lưu');
  await app.tap('OK');
  await app.see('Cập nhật thành công!');
  expect(valueOf('traffic', 'street_width')).toBe('2.5');
  expect(valueOf('accessibility', 'street_width')).toBe('12');
  expect(valueOf('accessibility', 'parking_space')).toBe('L');
  expect(valueOf('visibility', 'sign_width')).toBe('1');

  await app.tap('OK');
  await app.tap('Đóng');
  await app.see('83 SCORE');
});

test('scores that were saved are not shown as they were before, though they could not be read at once', async () => {
  const site = keepOne();
  const app = await openScreen('SITE_SCORING_SCREEN', { db_id: site.db_id, site: site as never });
  await app.type('Street Width', '2,5');
  const comeBack = loseNetworkAfter('EditSiteSelectionScoringMutation');
  await app.tap('Lưu');
  await app.tap('OK');
  await app.see('Cập nhật thành công!');
  await app.tap('OK');
  await app.see(/Lỗi kết nối/);
  comeBack();
  await app.tap('Thử lại');
  expect(await screen.findByDisplayValue('2.5')).toBeOnTheScreen();
});

test("a colleague's score of the same criterion stands beside the typed one, and gives way to it only then", async () => {
  const site = keepOne();
  const app = await openScreen('SITE_SCORING_SCREEN', { db_id: site.db_id, site: site as never });
  await app.type('Motorbikes Per Hour', '1.200');
  await app.tap('Parking Space: Hight');
  await app.tap('Low');
  site.values = site.values.map((value, index) => {
    const { field } = criteria[index]!;
    return field === 'motorbikes_per_hour' ? '450' : field === 'parking_space' ? 'M' : value;
  });
  await app.tap('Lưu');
  await app.tap('OK');
  await app.see(/đã được đổi ở nơi khác/);
  await app.tap('Đóng');
  await app.see('Vừa được cập nhật thành: 450');
  await app.see('Vừa được cập nhật thành: Medium');
  expect(site.values).toContain('450');
  await app.tap('Lưu');
  await app.tap('OK');
  await app.see('Cập nhật thành công!');
  expect(site.values).toContain('1200');
});
