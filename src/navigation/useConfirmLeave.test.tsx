import { newLine } from '@/features/prescriptions/orders/products/PrescriptionLine';

import { openScreen } from '../../jest/openScreen';
import { withBackend } from '../../jest/withBackend';

withBackend();

test.each([
  { open: () => openScreen('RequestCreate'), field: 'Nhập nội dung yêu cầu', exit: 'Quay lại' },
  { open: () => openScreen('ChangePasswordScreen'), field: 'Mật khẩu hiện tại', exit: 'Đóng' },
  { open: () => openScreen('CreateDayOffRequest', { type: 'employee' }), field: 'Lý do', exit: 'Đóng' },
  {
    open: () => openScreen('ReportOOSProductScreen', { onAddProduct: jest.fn() }),
    field: 'Mô tả',
    exit: 'Quay lại',
  },
  {
    open: () => openScreen('TOTE_INFO', { data: { data: { type_view: 'scan_out' } } }),
    field: 'Nhập biển số xe tài xế',
    exit: 'Quay lại',
  },
  {
    open: () =>
      openScreen('PRODUCT_IN_PRESCRIPTION_SCREEN', {
        products: [{ ...newLine }],
        onSelectedProducts: jest.fn(),
      }),
    field: 'Tên',
    exit: 'Hủy',
  },
])('"$field" is given up only after a yes, whichever way leads back', async ({ open, field, exit }) => {
  const app = await open();
  await app.type(field, 'Kệ bị gãy');
  await app.goBack();
  await app.see(/^Nội dung chưa lưu sẽ mất/);
  await app.tap('Hủy');
  await app.tap(exit);
  await app.see(/^Nội dung chưa lưu sẽ mất/);
  await app.tap('Hủy');

  await app.type(field, '');
  await app.tap(exit);
  expect(app.openRoutes()).toEqual(['Home']);
});

test('a yes closes the form', async () => {
  const app = await openScreen('RequestCreate');
  await app.type('Nhập nội dung yêu cầu', 'Kệ bị gãy');
  await app.tap('Quay lại');
  await app.tap('Đồng ý');
  expect(app.openRoutes()).toEqual(['Home']);
});
