import 'dayjs/locale/vi';

import { leaveOf } from '../backend/features/leave/createLeave';
import { appTest } from './harness/appTest';

appTest('a sick leave is approved, and its certificate follows', async ({ backend, openApp }) => {
  const { world } = backend;
  const [substitute] = world.staffOf(world.stores[0]!, 'pharmacist').slice(1);
  const today = world.now();
  const tomorrow = today.add(1, 'day');

  const employee = await openApp({ signedInAs: 'pharmacist' });
  await employee.tap('Xem thêm');
  await employee.tap('Nghỉ phép');
  await employee.tap('Tạo đơn nghỉ phép');
  await employee.tap('Loại nghỉ phép, bắt buộc: Chọn loại nghỉ phép');
  await employee.tap('Nghỉ ốm');
  await employee.tap(`Đến ngày, bắt buộc: ${today.format('DD-MM-YYYY')}`);
  if (!tomorrow.isSame(today, 'month')) await employee.tap('Tháng sau');
  await employee.tap(tomorrow.locale('vi').format('dddd, D MMMM'));
  await employee.tap('Chọn');
  await employee.type('Người thay thế', substitute!.employee_id);
  await employee.tap(`${substitute!.employee_id} - ${substitute!.name}`);
  await employee.tap('Gửi đơn');
  await employee.see('Tạo thành công');
  await employee.tap('OK');

  const manager = await openApp({ signedInAs: 'storeManager' });
  const openNews = async (title: string) => {
    await manager.page.getByRole('button', { name: /^Thông báo/ }).tap();
    await manager.tap(title);
  };
  await openNews('Có đơn nghỉ phép chờ duyệt');
  await manager.see(substitute!.name);
  await manager.tap('Chấp nhận');
  await manager.tap('Đồng ý');
  await manager.tap('OK');
  await manager.see('Đã duyệt');

  await employee.tap(tomorrow.format('DD-MM-YYYY'));
  await employee.see('Đã duyệt');
  employee.givePhotos('Giấy nghỉ ốm');
  await employee.tap('Thêm ảnh');
  await employee.tap('Tiếp tục');
  await employee.tap('Thư viện');
  await employee.tap('Gửi xác thực');
  await employee.tap('Đóng');
  await employee.see('Chờ xác thực');

  await manager.goBack();
  await manager.goBack();
  await openNews('Có ảnh xác thực nghỉ phép mới');
  await manager.see('Chờ xác thực');

  const request = leaveOf(world).requestsOf(world.people.pharmacist).at(-1);
  expect(request).toMatchObject({ total_day_off: 2, personInCharge: substitute, db_status: 1 });
});

appTest('a list goes on below a dot that never stops pulsing', async ({ openApp }) => {
  const app = await openApp({ signedInAs: 'pharmacist' });
  await app.open('DayOffContainer');
  const rows = app.page.getByText(/ ngày\)$/);
  await rows.nth(9).scrollIntoViewIfNeeded();
  await rows.nth(15).waitFor({ state: 'attached' });
});
