import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';
import { checksOf } from '../../../../backend/features/checklists/createChecks';

const context = withBackend('areaManager');

const FLOOR = 'Sàn nhà, quầy và kệ sạch, không bụi';
const WINDOWS = 'Cửa kính và bảng hiệu sạch';
const STORAGE = 'Khu vực kho gọn gàng, có lối đi';

test('a check that can’t be sent keeps all that was said, and is in the history once it was', async () => {
  const app = await openScreen('HistoryQAQCScreen');
  await app.tap('Kiểm tra cửa hàng');
  await app.tap('Bắt đầu');
  await app.tap(FLOOR);
  await app.type(`Ghi chú: ${WINDOWS}`, 'Bẩn góc trái');
  await app.tap(`Áp dụng: ${STORAGE}`);
  await app.tap('Lưu');
  await app.see('7 / 8');
  await app.type('Nhập ghi chú', 'Khá tốt');

  context.backend.fail('EndQAQCMutation', 'offline');
  await app.tap('Gửi kết quả');
  await app.tap('Đóng');
  await app.see('7 / 8');
  context.backend.mend();
  await app.tap('Gửi kết quả');
  await app.see('QAQC Thành công');
  await app.tap('OK');
  expect(app.openRoutes()).toEqual(['Home', 'HistoryQAQCScreen']);
  await app.see('Tiêu chí chưa đạt: 7/8');

  const [check] = checksOf(context.backend.world).checks;
  expect(check).toMatchObject({
    description: 'Khá tốt',
    verdicts: [
      { status: 'Yes' },
      { status: 'No', description: 'Bẩn góc trái' },
      { status: 'Disabled' },
      ...Array<object>(6).fill({ status: 'No' }),
    ],
  });
});
