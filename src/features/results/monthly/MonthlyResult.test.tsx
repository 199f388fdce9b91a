import { createAppStore } from '@/data/createAppStore';
import { actions } from '@/store/actions';

import { openScreen } from '../../../../jest/openScreen';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

beforeEach(() => setToday('2026-03-18T10:30:00+07:00'));
afterEach(() => jest.useRealTimers());
const current = withBackend();

const STORE_RESULT = 'StoreKpiRevenueBiQuery';
const BONUSES = 'StaffCommissionGraphqlListCommissionQuery';
const SALARY = 'GET /salary/staff-salaries';

test('a store’s result is shown for the month that is chosen, up to this one', async () => {
  const app = await openScreen('DETAIL_KPI_STORE_SCREEN');
  await app.see('82.00 %');
  await app.see('1.189.000.000');

  await app.tap('Tháng 03/2026');
  await app.tap('Tháng 4');
  await app.tap('Năm sau');
  await app.see('Tháng 03/2026');
  await app.tap('Tháng 2');
  await app.see('Tháng 02/2026');
  await app.see('89.00 %');
  expect(app.sees('82.00 %')).toBe(false);
  expect(current.backend.calls(STORE_RESULT)).toHaveLength(2);
});

test('a month that the BI system has no result for is empty, not failed', async () => {
  const app = await openScreen('DETAIL_KPI_STORE_SCREEN');
  await app.tap('Tháng 03/2026');
  await app.tap('Năm trước');
  await app.tap('Năm trước');
  await app.tap('Năm trước');
  await app.tap('Tháng 5');
  await app.see('Không tìm thấy thông tin nào. Vui lòng chọn lại tháng.');
  expect(app.sees('Lỗi kết nối')).toBe(false);
});

test('who may not see the store’s result is told so', async () => {
  current.backend.fail(STORE_RESULT, 403);
  const app = await openScreen('DETAIL_KPI_STORE_SCREEN');
  await app.see(/Bạn không có quyền thực hiện chức năng này/);
});

test('without a store nothing is asked', async () => {
  const store = createAppStore();
  store.dispatch(actions.userresetStateByKey({ store: null }));
  const app = await openScreen('DETAIL_KPI_STORE_SCREEN', undefined, store);
  await app.see(/^Chức năng này cần biết bạn đang làm việc ở cửa hàng nào/);
  expect(current.backend.calls(STORE_RESULT)).toHaveLength(0);
});

test('no figure stays under another month, neither while it loads nor after a failure', async () => {
  const app = await openScreen('DETAIL_SALARY_SCREEN');
  await app.see('8.200.000');
  current.backend.fail(SALARY, 'offline');
  await app.tap('Tháng 03/2026');
  await app.tap('Tháng 1');
  expect(app.sees('8.200.000')).toBe(false);
  await app.see('Lỗi kết nối');
  expect(app.sees('8.200.000')).toBe(false);

  current.backend.mend();
  await app.tap('Thử lại');
  await app.see('Tổng thu nhập trước thuế tháng 01/2026');
  await app.see('Thưởng bán hàng Sao tháng 12/2025');
});

test.each([
  ['can’t be had: the total would be too low', 500, /^Lỗi kết nối/, false],
  ['are none', 'nothing', 'Thưởng bán hàng Sao tháng 02/2026', true],
] as const)('an income whose bonuses %s', async (_, failure, text, isShown) => {
  current.backend.fail(BONUSES, failure);
  const app = await openScreen('DETAIL_SALARY_SCREEN');
  await app.see(text);
  expect(app.sees('Lương gộp')).toBe(isShown);
});

test('an employee’s KPIs say when there are none, and can be asked for again', async () => {
  current.backend.fail('GET /kpi-store/staff-kpi', 'empty', 1);
  const app = await openScreen('DETAIL_KPI_PERSONAL_NEW_SCREEN');
  await app.tap('Thử lại');
  await app.see('Số giao dịch');
  await app.see('So với KV');
});

test('the older KPI screen has its lines before it has figures', async () => {
  current.backend.fail('StoreKpiPersonalQuery', 'slow', 1);
  const app = await openScreen('DetailKPIPersonalScreen');
  expect(app.sees('Chưa có thông tin')).toBe(true);
  await app.see('120.000.000');
  await app.see('80.23%');
});
