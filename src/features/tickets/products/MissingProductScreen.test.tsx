import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { ticketsOf } from '../../../../backend/features/tickets/createTickets';
import { productsOf } from '../../../../backend/world/products';
import { openScreen } from '../../../../jest/openScreen';
import { showCode } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();

/** One that the employee's store has, and one that it lacks. */
const [HELD, LACKED] = ['P00002', 'P00001'];

async function openReport() {
  const app = await openScreen('ReportOOSRequestCreate');
  await app.tap('Thêm sản phẩm');
  await app.see('nhập sku');
  return app;
}

test('scanned products go with the report, each in its unit', async () => {
  const app = await openReport();
  await app.tap('Quét mã');
  await showCode(HELD);
  await app.see(/Ibuprofen 400mg/);
  await app.tap('Thêm sản phẩm');
  await app.see('Bạn phải nhập mô tả');
  await app.tap('OK');
  await app.type('Mô tả', 'Kệ trống');
  await app.tap('Vỉ');
  await app.tap('Thêm sản phẩm');
  await app.see(/Kệ trống/);

  await app.type('Nhập nội dung yêu cầu', 'Khách hỏi nhiều');
  await app.tap('Chọn yêu cầu');
  await app.tap('Hết hàng');
  await app.see(/Nguyễn Trãi/);
  await app.see('Bình thường');
  await app.tap('Gửi Yêu cầu');
  await app.see('Tạo yêu cầu thành công');
  await app.tap('OK');
  const { tickets } = ticketsOf(current.backend.world);
  expect(tickets[0]?.storeMaintenanceItems).toMatchObject([
    { sku: HELD, unit: 'Vỉ', description: 'Kệ trống' },
  ]);
});

test('a product that was looked for by another code than the typed one is not shown', async () => {
  const app = await openReport();
  await app.type('nhập sku', HELD);
  const field = screen.getByPlaceholderText('nhập sku');
  await app.tap('Tìm kiếm');
  // The keyboard writes below the overlay, too.
  fireEvent.changeText(field, 'P00003');
  await waitFor(() => expect(app.store.getState().app.busy).toEqual([]));
  await act(async () => {});
  expect(app.sees(/Ibuprofen 400mg/)).toBe(false);
});

test('what the store lacks is looked for in the whole chain, if the employee wants that', async () => {
  const app = await openReport();
  await app.type('nhập sku', LACKED);
  await app.tap('Tìm kiếm');
  await app.see(/Không có sản phẩm tại cửa hàng/);
  await app.tap('Kiểm tra');
  await app.see(/Paracetamol 500mg/);
  await app.type('nhập sku', 'X');
  await app.tap('Tìm kiếm');
  await app.tap('Kiểm tra');
  await app.see(/Không có sản phẩm trong hệ thống/);
  await app.tap('OK');
  await app.tap('Thêm sản phẩm');
  await app.see('Bạn phải có sản phẩm');
  expect(app.sees(/Paracetamol 500mg/)).toBe(false);
});

test('a product is not reported for another one that was scanned after it', async () => {
  const app = await openReport();
  await app.type('nhập sku', HELD);
  await app.tap('Tìm kiếm');
  await app.see(/Ibuprofen 400mg/);
  await waitFor(() => expect(app.store.getState().app.busy).toEqual([]));
  await app.tap('Quét mã');
  await showCode(LACKED);
  await app.tap('Không');
  expect(app.sees(/Ibuprofen 400mg/)).toBe(false);
});

test('a product that is sold in no unit is not added in silence', async () => {
  productsOf(current.backend.world).find(({ erp_sku }) => erp_sku === LACKED)!.units = [];
  const app = await openReport();
  await app.type('nhập sku', LACKED);
  await app.tap('Tìm kiếm');
  await app.tap('Kiểm tra');
  await app.see(/Paracetamol 500mg/);
  await app.type('Mô tả', 'Kệ trống');
  await app.tap('Thêm sản phẩm');
  await app.see(/Chưa thêm được/);
  expect(app.topRoute().routeName).toBe('ReportOOSProductScreen');
});
