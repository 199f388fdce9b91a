import { act, fireEvent, screen } from '@testing-library/react-native';

import { lostTries } from '@/data/once/lostTries';
import { actions } from '@/store/actions';

import { breachesOf } from '../../../backend/features/violations/createBreaches';
import { openScreen } from '../../../jest/openScreen';
import { givePhotos, leaveOut, loseFirstRecords, loseNetworkAfter } from '../../../jest/phone';
import { setToday } from '../../../jest/setToday';
import { withBackend } from '../../../jest/withBackend';

const current = withBackend();

type App = Awaited<ReturnType<typeof openScreen>>;

async function addPhoto(app: App, name: string, button = 'Thêm ảnh') {
  givePhotos(name);
  await app.tap(button);
  await app.tap('Chụp ảnh mới');
  await app.see(/Xem ảnh/);
}

async function fillForm(app: App, { isInArea = true } = {}) {
  await addPhoto(app, 'first.jpg', 'Chụp ảnh vi phạm');
  await addPhoto(app, 'second.jpg');
  if (isInArea) {
    await app.tap('Khu vực, bắt buộc: Vui lòng chọn');
    await app.tap('Kho thuốc');
  }
  await app.tap('Loại vi phạm, bắt buộc: Vui lòng chọn');
  await app.tap('Vệ sinh cửa hàng');
  await app.tap('Tuần tra, bắt buộc: Vui lòng chọn');
  await app.tap('Kiểm tra đột xuất');
  await app.type('Nội dung vi phạm, bắt buộc', 'Sàn kho ướt');
}

async function send() {
  const app = await openScreen('VIOLATE_CREATE_SCREEN');
  await fillForm(app);
  await app.tap('Lưu');
  return app;
}

test('a violation in an area is written down once, though the answer gets lost', async () => {
  const { breaches } = breachesOf(current.backend.world);
  const count = breaches.length;
  const app = await openScreen('VIOLATE_LIST_SCREEN');
  await app.tap('Ghi nhận vi phạm mới');
  await app.tap('Lưu');
  await app.see('Vui lòng nhập đầy đủ thông tin');
  await app.tap('OK');
  await fillForm(app);
  current.backend.fail('reportBreachMutation', 'lost', 1);
  await app.tap('Lưu');
  await app.see('Tạo vi phạm thành công');
  await app.tap('OK');
  await app.see('Kho thuốc');
  expect(app.openRoutes().at(-1)).toBe('VIOLATE_LIST_SCREEN');
  expect(breaches).toHaveLength(count + 1);
  expect(breaches[0]).toMatchObject({ employee_name: null, place: 'Kho thuốc', description: 'Sàn kho ướt' });
  expect(breaches[0]!.images.map((url) => url.split('/').at(-1))).toEqual(['first.jpg', 'second.jpg']);
});

test('a report of an earlier day is found among all others, and not written down again', async () => {
  const { breaches } = breachesOf(current.backend.world);
  const later = { ...breaches[0]!, report_time: '2099-01-01 08:00' };
  for (let db_id = -300; db_id < 0; db_id++) breaches.push({ ...later, id: `Breach-${db_id}`, db_id });
  const count = breaches.length;
  const app = await openScreen('VIOLATE_CREATE_SCREEN');
  await fillForm(app);
  leaveOut('reporter_id');
  current.backend.fail('reportBreachMutation', 'lost', 1);
  await app.tap('Lưu');
  await app.see('Tạo vi phạm thành công');
  expect(breaches).toHaveLength(count + 1);
  expect(current.backend.calls('reportBreachMutation')).toHaveLength(1);
});

test('a report that is written again a minute later, after the app ended, is written down once', async () => {
  const { backend } = current;
  const { breaches } = breachesOf(backend.world);
  const count = breaches.length;
  const sendAt = (time: string) => {
    setToday(`2026-03-04T${time}+07:00`);
    return send();
  };
  backend.fail('reportBreachMutation', 'lost', 1);
  const findNetwork = loseNetworkAfter('reportBreachMutation');
  await (await sendAt('08:00')).see(/chưa rõ đã gửi được hay chưa/);
  // The next run knows that something was sent, and no more of it than that.
  for (const lost of lostTries.of('creation of violation')) delete lost.findDone;
  findNetwork();

  await (await sendAt('08:01')).see(/^Bạn đã tạo bản ghi nhận vi phạm này ở lần gửi trước/);
  expect(breaches).toHaveLength(count + 1);
});

test('the same in the next store is another violation, and is not saved while the service has the first alone', async () => {
  const { backend } = current;
  const { breaches } = breachesOf(backend.world);
  const count = breaches.length;
  await (await send()).see('Tạo vi phạm thành công');
  backend.fail('reportBreachMutation', 'offline', 1);
  const app = await send();
  await app.see('Lỗi kết nối');
  await app.tap('Đóng');
  await app.tap('Lưu');
  await app.see('Tạo vi phạm thành công');
  expect(breaches).toHaveLength(count + 2);
});

test('the same that was reported within the hour, before the app was opened anew, is another violation', async () => {
  const { breaches } = breachesOf(current.backend.world);
  await (await send()).see('Tạo vi phạm thành công');
  // This run of the app knows of none with such an id.
  breaches[0] = { ...breaches[0]!, id: 'Breach-9000', db_id: 9000 };
  current.backend.fail('reportBreachMutation', 'offline', 1);
  await (await send()).see('Lỗi kết nối');
  screen.unmount();
  await (await send()).see('Tạo vi phạm thành công');
});

test('a report names only what was chosen', async () => {
  const app = await openScreen('VIOLATE_CREATE_SCREEN');
  await fillForm(app, { isInArea: false });
  await app.tap('Nhân viên, bắt buộc: Vui lòng chọn');
  await app.tap('Trần Minh Khoa');
  loseFirstRecords();
  await app.tap('Lưu');
  await app.see('Tạo vi phạm thành công');
  const [sent] = current.backend.calls('reportBreachMutation');
  expect(sent?.variables).toMatchObject({ employee_id: 2, employee_name: 'Trần Minh Khoa' });
  expect(sent?.variables).not.toHaveProperty('place');
});

test('an area is chosen anew once the store is known that it belongs to', async () => {
  const app = await openScreen('VIOLATE_CREATE_SCREEN');
  await app.tap('Khu vực, bắt buộc: Vui lòng chọn');
  await app.tap('Kho thuốc');
  await app.see('Khu vực, bắt buộc: Kho thuốc');
  const data = current.backend.world.stores[1]!;
  await act(async () => void app.store.dispatch(actions.userSelectStore({ data })));
  await app.see('Khu vực, bắt buộc: Vui lòng chọn');
});

test('choices that did not load can be asked for again in their sheet', async () => {
  current.backend.fail('breachTypeQuery', 500, 1);
  const app = await openScreen('VIOLATE_CREATE_SCREEN');
  await app.tap('Loại vi phạm, bắt buộc: Vui lòng chọn');
  await app.tap('Thử lại');
  await app.tap('Bảo quản thuốc');
  await app.see('Loại vi phạm, bắt buộc: Bảo quản thuốc');
});

test('a pull-down ends the search and empties its field', async () => {
  const app = await openScreen('VIOLATE_LIST_SCREEN');
  await app.see(/đã vi phạm/);
  await app.type('Chạm để tìm kiếm', 'không ai cả');
  fireEvent(screen.getByPlaceholderText('Chạm để tìm kiếm'), 'submitEditing');
  await app.see('Không tìm thấy kết quả');
  await act(async () => screen.getByTestId('paged-list').props.refreshControl.props.onRefresh());
  await app.see(/đã vi phạm/);
  expect(screen.getByPlaceholderText('Chạm để tìm kiếm').props.value).toBe('');
});
