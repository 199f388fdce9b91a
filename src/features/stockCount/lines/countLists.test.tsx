import { screen, waitFor } from '@testing-library/react-native';

import { countPeriodsOf } from '../../../../backend/features/stockCount/countPeriodsOf';
import { openScreen } from '../../../../jest/openScreen';
import { showCode, typeCodes } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';
import { stockCountExamples } from '../examples';

const current = withBackend();

const periods = () => countPeriodsOf(current.backend.world).of(current.backend.world.stores[0]!);
const questions = () => current.backend.calls('ProductListCheckSumQuery').map(({ variables }) => variables);

async function narrowTo(app: Awaited<ReturnType<typeof openScreen>>, ...choices: string[]) {
  await app.tap('Bộ lọc');
  for (const choice of choices) await app.tap(choice);
  await app.tap('Áp dụng bộ lọc');
}

test('a product that is counted leaves the list of those to count, and the figures follow', async () => {
  const app = await openScreen('CheckSumTest');
  await app.see('16');
  await app.tap('Danh sách SKU');
  await narrowTo(app, 'Chưa kiểm');
  await app.tap('Paracetamol 500mg');
  await app.tap('Cập nhật');
  await app.tap('OK');
  await app.see('Ibuprofen 400mg');
  expect(app.sees('Paracetamol 500mg')).toBe(false);
  await app.see('15');
});

test('a code that was typed above the products and not searched for yet goes along to their filter', async () => {
  const app = await openScreen('SkuListScreen', stockCountExamples.SkuListScreen);
  await app.type('Nhập mã SKU cần tìm', 'P00003');
  await narrowTo(app);
  await waitFor(() => expect(questions().at(-1)).toMatchObject({ sku: 'P00003' }));
});

test('figures that could not be loaded again after a count say so', async () => {
  const app = await openScreen('CheckSumTest');
  await app.tap('KIỂM KÊ');
  await showCode(periods()[0]!.lines.find(({ db_status }) => db_status === 0)!.product.barcode);
  current.backend.fail('CheckSumQuery', 'offline', 1);
  await app.tap('Cập nhật');
  await app.tap('OK');
  await app.goBack();
  await app.see('38.46%');
  await app.tap('Thử lại');
  await app.see('42.31%');
});

test('a product that is counted while its list is still loading is shown as counted', async () => {
  const app = await openScreen('CheckSumTest');
  current.backend.fail('ProductListCheckSumQuery', { late: 3000 }, 1);
  await app.tap('Danh sách SKU');
  await app.tap('KIỂM KÊ');
  await showCode(periods()[0]!.lines.find(({ db_status }) => db_status === 0)!.product.barcode);
  await app.tap('Cập nhật');
  await app.tap('OK');
  await app.goBack();
  await app.see('Paracetamol 500mg');
  expect(screen.getAllByText(/^(Đã|Chưa) kiểm$/).at(2)).toHaveTextContent('Đã kiểm');
});

test('the history takes over a count that was made from it', async () => {
  const app = await openScreen('CheckSumTest');
  await app.tap('Lịch sử kiểm kê');
  await app.see('16');
  await app.tap(periods()[0]!.code);
  await app.tap('Paracetamol 500mg');
  await app.tap('Cập nhật');
  await app.tap('OK');
  await app.goBack();
  await app.see('15');
  expect(app.topRoute().routeName).toBe('CheckSumHistoryScreen');
});

test('a product that was found by its barcode is still listed once it is counted', async () => {
  const [period] = periods();
  const { product } = period!.lines.find(({ db_status }) => db_status === 0)!;
  const app = await openScreen('CheckSumTest');
  await app.tap('Lịch sử kiểm kê');
  await app.tap(period!.code);
  await app.see('Nhập mã SKU cần tìm');
  await typeCodes('Nhập mã SKU cần tìm', product.barcode);
  await app.tap(product.name);
  await app.tap('Cập nhật');
  await app.tap('OK');
  await app.see('Đã kiểm');
  expect(app.sees(product.name)).toBe(true);
});

test('each choice of the filter asks in the service’s words', async () => {
  const app = await openScreen('CheckSumTest');
  await app.tap('Danh sách SKU');
  await narrowTo(app, 'Bị mất', 'Trần Minh Khoa');
  await app.see('P00020');
  expect(questions().at(-1)).toMatchObject({
    status: 'Counted',
    correct_stock_quantity: 0,
    employee_id: '10002',
  });
  await narrowTo(app, 'Xoá hết', 'Đã kiểm');
  await app.see('P00013');
  expect(questions().at(-1)).toEqual({ status: 'Counted', sku: '', check_id: 101, page: 1, limit: 20 });
});

test('a past period shows its own figures, and nothing can be counted for it any more', async () => {
  const [, last] = periods();
  const missed = last!.lines.find(({ db_status }) => db_status === 0)!;
  const app = await openScreen('CheckSumTest');
  await app.tap('Lịch sử kiểm kê');
  await app.tap(last!.code);
  await app.tap('Ibuprofen 400mg');
  await app.see(/08:11/);
  expect(app.sees('Kiểm lại')).toBe(false);
  await app.goBack();

  await narrowTo(app, 'Chưa kiểm');
  await app.tap(missed.product.name);
  await app.see('Chưa kiểm');
  expect(app.topRoute().routeName).toBe('CheckSumStockDetailScreen');
  expect(app.sees('Cập nhật')).toBe(false);
});

test('a store without a count says so, and a lost connection offers another try', async () => {
  current.backend.fail('CheckSumQuery', 'offline');
  const app = await openScreen('CheckSumTest');
  await app.see('Lỗi kết nối');
  current.backend.mend();
  current.backend.fail('CheckSumQuery', 'empty');
  await app.tap('Thử lại');
  await app.see('Hiện chưa có đợt kiểm kê');
  expect(app.sees('KIỂM KÊ')).toBe(false);
  expect(app.store.getState().checksum.currentInventory).toBeNull();
});
