import { openScreen } from '../../../../jest/openScreen';
import { standAt } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const context = withBackend('areaManager');

test('a history that failed to load can be asked again, and then offers a new check', async () => {
  context.backend.fail('AppPermissionAndstoreASPQualityControlQuery', 'offline');
  const app = await openScreen('ASP_QAQC_HISTORY_SCREEN');
  await app.see('Lỗi kết nối');
  expect(app.sees('Kiểm tra cửa hàng')).toBe(false);
  context.backend.mend();
  await app.tap('Thử lại');
  await app.tap('Kiểm tra cửa hàng');
  await app.see('Bắt đầu');
  expect(app.sees('Cập nhật cửa hàng')).toBe(false);
});

test('a phone that does not know where it is starts no check', async () => {
  standAt({ latitude: 0, longitude: 106.7 });
  const app = await openScreen('HistoryQAQCScreen');
  await app.tap('Kiểm tra cửa hàng');
  await app.tap('Cập nhật cửa hàng');
  await app.see('Lỗi định vị: Không định vị được vị trí');
  expect(app.sees('Bắt đầu')).toBe(false);
});

const ofOtherStores = /^HCM0(?!01)\d\d - QC/;

test('the store that the phone stands in is checked, and does not narrow the history', async () => {
  const app = await openScreen('HistoryQAQCScreen');
  await app.tap('Kiểm tra cửa hàng');
  await app.tap('Cập nhật cửa hàng');
  await app.tap('Bắt đầu');
  await app.tap('Quay lại');
  await app.see(ofOtherStores);
});

test.each(['QaqcTabScreen', 'HistoryQAQCScreen', 'AUDIT_NSO_HISTORY_SCREEN'] as const)(
  '%s shows the checks of the chosen stores, and all of them without a choice',
  async (screen) => {
    const app = await openScreen(screen);
    await app.see(ofOtherStores);
    await app.tap('Bộ lọc');
    await app.tap('Chọn cửa hàng');
    await app.tap('HCM001');
    await app.tap('Xong');
    await app.tap('Lọc dữ liệu');
    await app.gone(ofOtherStores);
    await app.see(/^HCM001 - QC/);

    await app.tap('Bộ lọc');
    await app.tap('Xoá lọc');
    await app.see(ofOtherStores);
  },
);
