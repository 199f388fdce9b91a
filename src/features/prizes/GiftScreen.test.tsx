import { prizesOf } from '../../../backend/features/prizes/prizesOf';
import { openScreen } from '../../../jest/openScreen';
import { withBackend } from '../../../jest/withBackend';

const current = withBackend();
const PHONE = 'Nhập sđt...';
const HAND_OVER = 'GiftGraphqlEventUserReceivingGiftQuery';

type App = Awaited<ReturnType<typeof openScreen>>;

async function choosePrize(app: App, phone: string) {
  await app.type(PHONE, phone);
  await app.tap('Chương trình: Chọn campaign...');
  await app.tap('Vòng quay sức khoẻ');
  await app.tap('Quà: Chọn quà...');
  await app.tap('Máy đo huyết áp điện tử');
}

const handOver = (app: App) => app.tap('Đổi quà');
const sent = () => current.backend.calls(HAND_OVER);
const win = () => prizesOf(current.backend.world).wins[1]!;

test('a prize is checked and handed over, once', async () => {
  const app = await openScreen('GiftScreen');
  await choosePrize(app, '+84 903 000 002');
  await app.tap('Kiểm tra');
  await app.see('Khách hàng này được trúng thưởng');
  await app.tap('Đóng');
  expect(win().received).toBeNull();
  await handOver(app);
  await app.see('Đổi quà thành công');
  await app.tap('Đóng');
  expect(sent()[0]!.variables).toMatchObject({ phoneNumber: '0903000002', storeId: 101 });
  expect(win().received).toMatchObject({ storeId: 101 });
  await handOver(app);
  await app.see(/Quà này đã được trao cho khách lúc/);
});

test('a customer whose prize the service says nothing of has won none', async () => {
  const app = await openScreen('GiftScreen');
  await choosePrize(app, '0903000001');
  current.backend.fail(HAND_OVER, 'nothing', 1);
  await handOver(app);
  await app.see(/^Không có thông tin giải thưởng/);
});

test.each([
  ['0903000002', /^Khách hàng này được trúng thưởng.*có thể đã được ghi nhận/],
  ['0903000001', /^Không có thông tin giải thưởng/],
])('after a lost answer about %s, the employee is asked before the next try', async (phone, checked) => {
  const app = await openScreen('GiftScreen');
  await choosePrize(app, phone);
  current.backend.fail(HAND_OVER, 'lost', 1);
  await handOver(app);
  await app.see(/chưa rõ việc trao quà đã được ghi nhận hay chưa/);
  await app.tap('Đóng');
  await app.tap('Kiểm tra');
  await app.see(checked);
  await app.tap('Đóng');
  await handOver(app);
  await app.see(/có thể đã được ghi nhận/);
  await app.tap('Huỷ');
  expect(sent()).toHaveLength(1);
});

test('another campaign drops the gifts of the former, also when its own fail to load', async () => {
  const app = await openScreen('GiftScreen');
  await choosePrize(app, '0903000002');
  current.backend.fail('GiftGraphqlListGiftQuery', 500, 1);
  await app.tap(/^Chương trình: /);
  await app.tap('Mẹ và bé khoẻ mỗi ngày');
  await app.tap('Quà: Chọn quà...');
  await app.see('Thử lại');
  expect(app.sees('Máy đo huyết áp điện tử')).toBe(false);
  await app.tap('Thử lại');
  await app.see('Bộ 5 khăn sữa');
});

test('a phone number of blanks opens nothing', async () => {
  const app = await openScreen('GiftScreen');
  await app.type(PHONE, '   ');
  await app.tap('Chương trình: Chọn campaign...');
  expect(app.sees('Vòng quay sức khoẻ')).toBe(false);
});
