import { act, screen, within } from '@testing-library/react-native';

import { actions } from '@/store/actions';

import { openScreen } from '../../../../jest/openScreen';
import { leaveAndReturn } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';
import { checksOf } from '../../../../backend/features/checklists/createChecks';

const context = withBackend('areaManager');
afterEach(() => jest.useRealTimers());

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

test('a finished check is sent from anywhere, and its history says that it waits', async () => {
  const { stores } = context.backend.world;
  const app = await openScreen('HistoryQAQCScreen');
  await app.tap('Kiểm tra cửa hàng');
  await app.tap('Bắt đầu');
  await app.tap(FLOOR);
  await app.tap('Lưu');
  context.backend.fail('EndQAQCMutation', 'offline', 1);
  await app.tap('Gửi kết quả');
  await app.tap('Đóng');
  await app.tap('Đóng');
  await app.tap('Quay lại');
  act(() => {
    app.store.dispatch(actions.userSelectStore({ data: stores[1]!, error: { hasError: false } }));
  });
  await app.see(/^Lượt kiểm tra cửa hàng HCM001 ngày .* chưa được xác nhận là đã gửi/);
  // However many wait, the history can be reached.
  within(screen.getByTestId('paged-list')).getByText(/chưa được xác nhận là đã gửi/);
  await app.tap('Gửi kết quả');
  await app.see('QAQC Thành công');
  await app.tap('OK');
  await app.gone(/chưa được xác nhận là đã gửi/);
  expect(checksOf(context.backend.world).checks[0]!.end_time).toBeTruthy();
});

test('a finished check that the service has with other content says what it is about, and can be dropped anywhere', async () => {
  const app = await openScreen('HistoryQAQCScreen');
  await app.tap('Kiểm tra cửa hàng');
  await app.tap('Bắt đầu');
  await app.tap(FLOOR);
  await app.tap('Lưu');
  await app.type('Nhập ghi chú', 'Khá tốt');
  checksOf(context.backend.world).checks[0]!.end_time = '2026-01-05 09:00:00';
  await app.tap('Gửi kết quả');
  await app.see(/đã được ghi nhận với nội dung khác/);
  await app.tap('Đóng');
  await app.tap('Đóng');
  await app.tap('Quay lại');
  await app.see(/^Lượt kiểm tra cửa hàng HCM001 .* chạm nút bút chì rồi "Tiếp tục"/);
  expect(app.sees('Gửi kết quả')).toBe(false);
  await app.see(/Không đạt: 8 \/ 9/);
  await app.see(/Khá tốt/);
  await app.tap('Xoá');
  await app.tap('Giữ lại');
  await app.tap('Xoá');
  await app.see(/sẽ bị xoá khỏi máy này/);
  await app.tap('Xoá');
  await app.gone(/đã được ghi nhận với nội dung khác/);
  await app.tap('Kiểm tra cửa hàng');
  await app.see('Bắt đầu');
});

test('a check that another phone has ended goes on as a new one only if the inspector wants that', async () => {
  const app = await openScreen('HistoryQAQCScreen');
  const goOn = async (words: string) => {
    await app.tap('Kiểm tra cửa hàng');
    await app.tap(words);
  };
  await goOn('Bắt đầu');
  await app.tap(FLOOR);
  await app.tap('Quay lại');
  checksOf(context.backend.world).checks[0]!.end_time = '2026-01-05 09:00:00';

  await goOn('Tiếp tục');
  await app.see(/^Lượt kiểm tra đang làm dở đã kết thúc/);
  await app.tap('Xoá');
  await goOn('Bắt đầu');
  await app.see(FLOOR);
  await app.tap('Lưu');
  await app.see('9 / 9');
});

test.each([
  ['the same night', '2026-03-05T00:30:00+07:00', true],
  ['the next morning', '2026-03-05T08:00:00+07:00', false],
])('a check that stays open goes on until the night is over (%s)', async (_, time, goesOn) => {
  setToday('2026-03-04T22:00:00+07:00');
  const app = await openScreen('SurveysScreen');
  await app.tap(FLOOR);
  await app.tap('Lưu');
  await app.see('8 / 9');
  await leaveAndReturn(() => setToday(time));
  if (!goesOn) {
    await app.see(/ngày 04-03-2026 chưa được gửi/);
    await app.tap('OK');
    await app.tap('Lưu');
  }
  await app.see(goesOn ? '8 / 9' : '9 / 9');
});

test('a new store is not audited until all that applies has a score', async () => {
  const app = await openScreen('AUDIT_NSO_HISTORY_SCREEN');
  const goOn = async (words: string) => {
    await app.tap('Kiểm tra cửa hàng');
    await app.tap(words);
  };
  await goOn('Bắt đầu');
  await app.tap('3 điểm: Bảng hiệu sáng đủ, đúng mẫu');
  await app.tap('Áp dụng: Lối vào thông thoáng, có chỗ để xe');
  await app.tap('Quay lại');

  await goOn('Tiếp tục');
  await app.tap('Bên trong');
  await app.type('Ghi chú: Quầy kệ lắp đủ theo bản vẽ', 'Thiếu một kệ');
  await app.tap('2 điểm: Quầy kệ lắp đủ theo bản vẽ');
  await app.tap('Lưu');
  await app.tap('Gửi kết quả');
  await app.see(/^Bạn còn 1 chưa đánh giá/);
  await app.tap('OK');
  await app.tap('Đóng');
  await app.tap('1 điểm: Đèn và máy lạnh chạy ổn định');
  await app.tap('Lưu');
  expect(app.sees('Chưa chấm điểm')).toBe(false);
  await app.see('Không áp dụng');
  context.backend.fail('EndAuditNSOMutation', 'lost', 1);
  await app.tap('Gửi kết quả');
  await app.see('QAQC Thành công');

  expect(checksOf(context.backend.world).checks[0]).toMatchObject({
    kind: 'nso',
    verdicts: [
      { status: 'Yes', point: 3 },
      { status: 'Disabled', point: 0 },
      { status: 'Yes', point: 2, description: 'Thiếu một kệ' },
      { status: 'Yes', point: 1 },
    ],
  });
});

test('an audit that waits is not sent while something that applies has no score', async () => {
  const app = await openScreen('AUDIT_NSO_HISTORY_SCREEN');
  await app.tap('Kiểm tra cửa hàng');
  await app.tap('Bắt đầu');
  await app.tap('Bên trong');
  await app.tap('3 điểm: Bảng hiệu sáng đủ, đúng mẫu');
  await app.tap('2 điểm: Quầy kệ lắp đủ theo bản vẽ');
  await app.tap('1 điểm: Đèn và máy lạnh chạy ổn định');
  await app.tap('Áp dụng: Lối vào thông thoáng, có chỗ để xe');
  await app.tap('Lưu');
  context.backend.fail('EndAuditNSOMutation', 'offline', 1);
  await app.tap('Gửi kết quả');
  await app.tap('Đóng');
  await app.tap('Đóng');
  await app.tap('Áp dụng: Lối vào thông thoáng, có chỗ để xe');
  await app.tap('Quay lại');

  await app.tap('Gửi kết quả');
  await app.see(/^Bạn còn 1 chưa đánh giá/);
  expect(checksOf(context.backend.world).checks[0]!.end_time).toBeFalsy();
});

test('criteria that an inspector adds are recorded with the others, and blank ones never', async () => {
  const app = await openScreen('NSO_QAQC_HISTORY_SCREEN');
  await app.tap('Kiểm tra cửa hàng');
  await app.tap('Bắt đầu');
  await app.tap('Bổ sung');
  await app.type('Nội dung đánh giá 2', 'Bình chữa cháy còn hạn');
  await app.tap('Bình chữa cháy còn hạn');
  await app.tap('Áp dụng: Tiêu chí bổ sung 3');
  await app.tap('Lưu');
  await app.see('12 / 13');
  context.backend.fail('EndNsoQAQCMutation', 'lost', 1);
  await app.tap('Gửi kết quả');
  await app.see('QAQC Thành công');
  await app.tap('OK');

  const [check] = checksOf(context.backend.world).checks;
  await app.tap(`HCM001 - ${check!.code}`);
  await app.tap('Tuỳ Chọn');
  await app.see('Bình chữa cháy còn hạn');
  expect(check!.verdicts.slice(4)).toMatchObject([
    { status: 'Yes', question: { name: 'Bình chữa cháy còn hạn' } },
  ]);
});
