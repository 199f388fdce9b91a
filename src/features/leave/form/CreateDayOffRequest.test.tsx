import { waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { CANCELLED } from '@/config/leaveStatus';

import { leaveOf } from '../../../../backend/features/leave/createLeave';
import { openScreen } from '../../../../jest/openScreen';
import { leaveOut } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();

const requests = () => leaveOf(current.backend.world).requestsOf(current.backend.world.people.pharmacist);

async function openForm() {
  const app = await openScreen('DayOffContainer');
  await app.tap('Tạo đơn nghỉ phép');
  await app.tap('Loại nghỉ phép, bắt buộc: Chọn loại nghỉ phép');
  await app.tap('Nghỉ không lương');
  return app;
}

test('a request whose answer got lost is filed once, for the day that it is, and the list shows it', async () => {
  const before = requests().length;
  current.backend.fail('CreateStoreDateOffRequestMutation', 'lost', 1);
  const app = await openForm();
  await app.type('Lý do', 'Em có việc gia đình');
  leaveOut('description');
  await app.tap('Gửi đơn');
  await app.see('Tạo thành công');
  expect(app.openRoutes()).toEqual(['Home', 'DayOffContainer']);
  await app.tap('OK');
  await app.see(dayjs().format('DD-MM-YYYY'));
  const today = dayjs().format('YYYY-MM-DD');
  expect(requests().slice(before)).toMatchObject([
    { start_date_off: today, end_date_off: today, emergency_phone: null, personInCharge: null },
  ]);
});

test('a first day after the last one takes that along', async () => {
  const app = await openForm();
  await app.tap(`Từ ngày, bắt buộc: ${dayjs().format('DD-MM-YYYY')}`);
  await app.tap('Tháng sau');
  await app.tap(/, 10 tháng/);
  await app.tap('Chọn');
  const tenth = dayjs().add(1, 'month').date(10).format('DD-MM-YYYY');
  await app.see(`Đến ngày, bắt buộc: ${tenth}`);
});

test('a substitute who was taken out of the field again is not sent', async () => {
  const app = await openForm();
  await app.type('Người thay thế', '10006');
  await app.tap(/^10006 - /);
  await app.type('Người thay thế', '1000');
  await app.see(/^10001 - /);
  await app.tap('Gửi đơn');
  await app.see('Chọn một người trong danh sách, hoặc để trống');
  await app.tap('Xoá Người thay thế');
  await app.tap('Gửi đơn');
  await app.see('Tạo thành công');
  expect(requests().at(-1)).toMatchObject({ personInCharge: null });
});

test('a substitute who was chosen after the answer got lost does not count as filed', async () => {
  const { backend } = current;
  const before = requests().length;
  const app = await openForm();
  backend.fail('CreateStoreDateOffRequestMutation', 'lost', 1);
  await app.tap('Gửi đơn');
  await waitFor(() => expect(requests()).toHaveLength(before + 1), { interval: 1 });
  backend.fail('StoreDateOffRequestQuery', 'offline');
  await app.see(/^Mất kết nối nên chưa rõ đã gửi được hay chưa/);
  backend.mend();
  await app.tap('Đóng');
  await app.type('Người thay thế', '10006');
  await app.tap(/^10006 - /);
  await app.tap('Gửi đơn');
  await app.see(/^Bạn đã tạo đơn nghỉ phép này ở lần gửi trước, với nội dung khi đó/);
  expect(requests().slice(before)).toMatchObject([{ personInCharge: null }]);
  await app.tap('Đóng');
  await app.goBack();
  await app.tap(/^(Thoát|Đồng ý)$/);
  await app.see(dayjs().format('DD-MM-YYYY'));
});

test('a substitute whose whole code was typed is chosen by that', async () => {
  const app = await openForm();
  await app.type('Người thay thế', '10006');
  await app.see(/^10006 - /);
  await app.tap('Gửi đơn');
  await app.see('Tạo thành công');
  expect(requests().at(-1)).toMatchObject({ personInCharge: { employee_id: '10006' } });
});

test('a refused request stays in the form, and can be sent once its days are right', async () => {
  const [first] = requests();
  const today = dayjs().format('YYYY-MM-DD');
  Object.assign(first!, { start_date_off: today, end_date_off: today });
  const app = await openForm();
  await app.type('Lý do', 'Em có việc gia đình');
  await app.tap('Gửi đơn');
  await app.see(/^Bạn đã có đơn nghỉ từ/);
  await app.tap('Đóng');
  first!.db_status = CANCELLED;
  await app.tap('Gửi đơn');
  await app.see('Tạo thành công');
  expect(requests().at(-1)).toMatchObject({ start_date_off: today, description: 'Em có việc gia đình' });
});

test('leave types that did not come can be asked for again where they are chosen', async () => {
  current.backend.fail('CreateDayOffRequestTypeQuery', 'offline', 1);
  const app = await openScreen('CreateDayOffRequest', { type: 'employee' });
  await app.tap('Loại nghỉ phép, bắt buộc: Chọn loại nghỉ phép');
  await app.tap('Thử lại');
  await app.tap('Phép năm');
  await app.see('Trừ vào số ngày phép còn lại, hưởng nguyên lương.');
});
