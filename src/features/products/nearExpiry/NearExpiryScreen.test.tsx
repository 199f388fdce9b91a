import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { actions } from '@/store/actions';

import { nearDateItemsOf } from '../../../../backend/features/products/nearDateItemsOf';
import { openScreen } from '../../../../jest/openScreen';
import { leaveOut, showCode } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();
const SAVE = 'UpdateStoreNearDateItemMutation';

const written = () => {
  const { world } = current.backend;
  return nearDateItemsOf(world).of(world.stores[0]!);
};

async function openForm() {
  const app = await openScreen('TabBarcodeExpiredScreen');
  await app.tap('Bắt đầu quét mã');
  await showCode('P00002');
  await app.see('Thông tin sản phẩm');
  return app;
}

test('stock is written down once, though the answer got lost, and again when it is sent again', async () => {
  const before = written().length;
  const app = await openForm();
  await app.tap('Viên');
  await app.type(/^Số lượng/, '7');
  await app.type('Số lô', 'LO-7');
  leaveOut('batch_number');
  current.backend.fail(SAVE, 'lost', 1);
  await app.tap('Hoàn tất');
  await app.see('Xác nhận thành công');
  expect(written()).toHaveLength(before + 1);
  expect(written()[0]).toMatchObject({ quantity: 7, batch_number: 'LO-7', productVariant: { unit: 'Viên' } });

  await app.tap('Đóng');
  // What was written down first is not taken for what has never arrived.
  current.backend.fail(SAVE, 'offline', 1);
  await app.tap('Hoàn tất');
  await app.see('Lỗi kết nối');
  await app.tap('Đóng');
  await app.tap('Hoàn tất');
  await app.tap('Tiếp tục scan');
  await app.see('Quét Barcode');
  expect(written()).toHaveLength(before + 2);
});

test('a product that a handset reads before the last one was written down leaves the batch as it is', async () => {
  const app = await openForm();
  await app.type('Số lô', 'LO-7');
  act(() => void app.store.dispatch(actions.checkScanDevice({ data: true })));
  await app.type('Số lô', 'LO-7P00004');
  expect(screen.getByLabelText('Số lô').props.value).toBe('LO-7');
});

test('stock is written down for the store of its shelf, though the phone is in another by then', async () => {
  const before = written().length;
  const app = await openForm();
  await app.type(/^Số lượng/, '7');
  const data = current.backend.world.stores[1]!;
  await act(async () => void app.store.dispatch(actions.userSelectStore({ data })));
  current.backend.fail(SAVE, 'lost', 1);
  await app.tap('Hoàn tất');
  await app.see('Xác nhận thành công');
  expect(written()).toHaveLength(before + 1);
});

test('a colleague’s record of the same batch with another expiry day is not one’s own', async () => {
  const app = await openForm();
  await app.type(/^Số lượng/, '7');
  current.backend.fail(SAVE, 'offline', 1);
  const reach = global.fetch;
  global.fetch = (address, options) => {
    const [newest] = written();
    if (String(options?.body).includes(SAVE))
      written().unshift({ ...newest!, db_id: newest!.db_id + 1000, quantity: 7, expired_date: '2031-01-31' });
    return reach(address, options);
  };
  await app.tap('Hoàn tất');
  await app.see('Lỗi kết nối');
  expect(app.sees('Xác nhận thành công')).toBe(false);
});

test('a chosen unit is not lost unasked', async () => {
  const app = await openForm();
  await app.tap('Viên');
  await app.goBack();
  await app.see(/Bạn có chắc chắn muốn thoát/);
});

test('what is missing is said, and nothing is sent', async () => {
  // Nothing is known yet of a product that was never written down.
  written().length = 0;
  const app = await openForm();
  await app.tap('Hoàn tất');
  await app.see('Bạn chưa chọn ngày hết hạn');
  await app.see('Vui lòng nhập số lượng');
  expect(written()).toHaveLength(0);
});

test('a quantity is corrected, but not over a colleague’s correction', async () => {
  const [item] = written();
  const app = await openScreen('TabBarcodeExpiredScreen');
  await app.tap('Danh sách đã quét');
  await app.tap(item!.productVariant.sku);
  await app.see('Thông tin barcode');

  item!.quantity = 30;
  await app.type(/^Số lượng/, '8');
  await app.tap('Cập nhật');
  await app.see(/vừa được đổi thành 30/);
  expect(item!.quantity).toBe(30);
  await app.tap('Đóng');
  await app.type(/^Số lượng/, '08');
  await app.tap('Cập nhật');
  await app.see('Cập nhật thành công');
  expect(item!.quantity).toBe(8);
  await app.tap('Đóng');
  expect(app.sees(/^Vừa được/)).toBe(false);
});

test('a record that lacks its expiry day is corrected together with it', async () => {
  const [item] = written();
  Object.assign(item!, { expired_date: null });
  const app = await openScreen('TabBarcodeExpiredScreen');
  await app.tap('Danh sách đã quét');
  await app.tap(item!.productVariant.sku);
  await app.type(/^Số lượng/, '8');
  await app.tap('Cập nhật');
  await app.see('Bạn chưa chọn ngày hết hạn');
  expect(current.backend.calls(SAVE)).toHaveLength(0);

  await app.tap('Chọn ngày hết hạn');
  await app.tap('15');
  await app.tap('Chọn');
  await app.tap('Cập nhật');
  await app.see('Cập nhật thành công');
  expect(item).toMatchObject({ quantity: 8, expired_date: dayjs().date(15).format('YYYY-MM-DD') });
});

test('a quantity is corrected in the store whose it is, though the phone is in another by then', async () => {
  const [item] = written();
  const app = await openScreen('TabBarcodeExpiredScreen');
  await app.tap('Danh sách đã quét');
  await app.tap(item!.productVariant.sku);
  await app.type(/^Số lượng/, '8');
  const data = current.backend.world.stores[1]!;
  await act(async () => void app.store.dispatch(actions.userSelectStore({ data })));
  await app.tap('Cập nhật');
  await app.see('Cập nhật thành công');
  expect(item!.quantity).toBe(8);
});

test('the history is asked for month by month of this year', async () => {
  const app = await openScreen('TabBarcodeExpiredScreen');
  await app.tap('Danh sách đã quét');
  const now = dayjs();
  await app.see(`Tháng ${now.month() + 1}, ${now.year()}`);
  const lastAsked = () =>
    current.backend.calls('HistoryBarCodeExpiredScreenStoreNearDateItemQuery').at(-1)?.variables.year_month;
  await waitFor(() => expect(lastAsked()).toBe(now.format('YYYY-MM')));
  await app.tap('TH 2');
  await waitFor(() => expect(lastAsked()).toBe(`${now.year()}-02`));
  await app.type('Nhập sku', 'P99999');
  fireEvent(screen.getByPlaceholderText('Nhập sku'), 'submitEditing');
  await app.see('Trong tháng này không có sản phẩm với sku đó');
});
