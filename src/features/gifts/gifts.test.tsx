import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { storage } from '@/platform/storage';
import { actions } from '@/store/actions';

import { GIFT_CODE } from '../../../backend/features/gifts/answers';
import { stampsOf } from '../../../backend/features/gifts/stampsOf';
import { openScreen } from '../../../jest/openScreen';
import { leaveAndReturn, pressBack, showCode, typeCodes } from '../../../jest/phone';
import { setToday } from '../../../jest/setToday';
import { withBackend } from '../../../jest/withBackend';

const current = withBackend();
afterEach(() => jest.restoreAllMocks());

const EXCHANGE = 'CreateMarketingStampExchangeMutation';
const HISTORY = 'GiftExchangeTabScreenHistoryQuery';
const SEARCH = 'Nhập số điện thoại khách hàng…';

type App = Awaited<ReturnType<typeof openScreen>>;

const stamps = () => stampsOf(current.backend.world);
const customer = () => stamps().customers[0]!;
const sent = () => current.backend.calls(EXCHANGE);

/** Finds the first customer, who has 19 stamps left and got one gift. */
async function findCustomer() {
  const app = await openScreen('GiftExchangeTabScreen');
  await showCode(customer().user.code);
  await app.see('19 tem');
  return app;
}

async function askForCode(app: App, gift: string) {
  await app.tap(gift);
  await app.tap('Đổi quà');
  await app.tap('Gửi OTP');
  await app.tap('OK');
}

test('a code that was wrong is corrected without a new one, and the stamps follow', async () => {
  const app = await findCustomer();
  await app.tap('Đổi quà');
  await app.see('Vui lòng chọn quà');
  await app.tap('Đóng');
  await askForCode(app, 'Hộp chia thuốc 7 ngày');
  await app.tap('Xác nhận');
  expect(sent()).toHaveLength(0);
  await app.type('Nhập mã OTP', '111');
  await app.tap('Xác nhận');
  await app.see('Mã OTP không đúng hoặc đã được sử dụng');
  await app.tap('Thử lại');
  await app.tap('Quét mã');
  await showCode(GIFT_CODE);
  await app.tap('Xác nhận');
  await app.see('Đổi quà thành công');
  await app.tap('Tiếp tục đổi quà');
  await app.see('11 tem');
  await app.see('2 lần');
  expect(current.backend.calls('EmployeeCreateCustomerVerifyCodeMutation')).toHaveLength(1);

  await askForCode(app, 'Khăn mặt cotton');
  expect(screen.getByPlaceholderText('Nhập mã OTP').props.value).toBe('');
  await app.tap('Hủy');
  await app.goBack();
  await app.tap('Danh sách đổi quà');
  await app.see(customer().user.name);
});

test('the phone and the app keep no one-time code', async () => {
  const app = await findCustomer();
  const save = jest.spyOn(storage, 'set');
  const log = (['log', 'info', 'warn', 'error'] as const).map((name) =>
    jest.spyOn(console, name).mockImplementation(),
  );
  await askForCode(app, 'Khăn mặt cotton');
  await app.type('Nhập mã OTP', GIFT_CODE);
  current.backend.fail(EXCHANGE, 'lost', 1);
  await app.tap('Xác nhận');
  await app.see('Đổi quà thành công');
  expect(save).toHaveBeenCalled();
  expect(JSON.stringify([save.mock.calls, log.map(({ mock }) => mock.calls)])).not.toContain(GIFT_CODE);
  expect(JSON.stringify(app.store.getState())).not.toContain(GIFT_CODE);
});

test('an exchange whose answer got lost is found, and made once, though the service names no store', async () => {
  const { exchanges } = stamps();
  const before = exchanges.length;
  const add = exchanges.unshift.bind(exchanges);
  exchanges.unshift = (...made) => add(...made.map((one) => ({ ...one, store: null as never })));
  const app = await findCustomer();
  await askForCode(app, 'Khăn mặt cotton');
  await app.type('Nhập mã OTP', GIFT_CODE);
  current.backend.fail(EXCHANGE, 'lost', 1);
  await app.tap('Xác nhận');
  await app.see('Đổi quà thành công');
  await app.tap('Tiếp tục đổi quà');
  await app.see('14 tem');
  expect(stamps().exchanges).toHaveLength(before + 1);
  expect(sent()).toHaveLength(1);
});

test.each([
  ['of another gift', 'Hộp chia thuốc 7 ngày', 'pharmacist', /^Khách đã nhận "Hộp chia thuốc 7 ngày"/],
  ['by a colleague', 'Khăn mặt cotton', 'storeManager', 'Đổi quà thành công'],
] as const)('an exchange %s is not the one whose answer got lost', async (_, gift, role, then) => {
  const { people, stores } = current.backend.world;
  const app = await findCustomer();
  await askForCode(app, 'Khăn mặt cotton');
  await app.type('Nhập mã OTP', GIFT_CODE);
  const online = global.fetch;
  global.fetch = (address, options) => {
    if (!String(options?.body).includes(EXCHANGE)) return online(address, options);
    const other = stamps().gifts.find(({ name }) => name === gift)!;
    stamps().exchange(customer(), other, { store: stores[0]!, employee: people[role] });
    return Promise.reject(new Error('Connection reset'));
  };
  await app.tap('Xác nhận');
  await app.see('Lỗi kết nối');
  global.fetch = online;
  await app.tap('Thử lại');
  await app.tap('Xác nhận');
  await app.see(then);
});

test('after a gift the stamps are those of now, whatever else the customer got meanwhile', async () => {
  const { world } = current.backend;
  const app = await findCustomer();
  await askForCode(app, 'Hộp chia thuốc 7 ngày');
  await app.type('Nhập mã OTP', GIFT_CODE);
  const towel = stamps().gifts.find(({ name }) => name === 'Khăn mặt cotton')!;
  stamps().exchange(customer(), towel, { store: world.stores[1]!, employee: world.people.storeManager });
  await app.tap('Xác nhận');
  await app.tap('Tiếp tục đổi quà');
  await app.see('6 tem');
  await app.see('3 lần');
});

test('a gift counts, too, where the service does not say what it took', async () => {
  const app = await findCustomer();
  await askForCode(app, 'Hộp chia thuốc 7 ngày');
  await app.type('Nhập mã OTP', GIFT_CODE);
  Object.assign(
    stamps().gifts.find(({ name }) => name === 'Hộp chia thuốc 7 ngày')!,
    { stamp: null },
  );
  await app.tap('Xác nhận');
  await app.tap('Tiếp tục đổi quà');
  await app.see('2 lần');
});

test('who could not learn what became of a gift is told so before another one is exchanged, also after a new start', async () => {
  const before = stamps().exchanges.length;
  const app = await findCustomer();
  await askForCode(app, 'Khăn mặt cotton');
  await app.type('Nhập mã OTP', GIFT_CODE);
  const online = global.fetch;
  global.fetch = (address, options) => {
    if (String(options?.body).includes(EXCHANGE)) {
      current.backend.fail(EXCHANGE, 'lost', 1);
      current.backend.fail(HISTORY, 'lost');
    }
    return online(address, options);
  };
  await app.tap('Xác nhận');
  await app.see(/^Mất kết nối nên chưa rõ khách đã đổi được quà hay chưa/);
  global.fetch = online;
  current.backend.mend();
  expect(stamps().exchanges).toHaveLength(before + 1);

  const again = await openScreen('GiftExchangeTabScreen');
  await showCode(customer().user.code);
  await again.see('14 tem');
  await askForCode(again, 'Hộp chia thuốc 7 ngày');
  await again.type('Nhập mã OTP', GIFT_CODE);
  await again.tap('Xác nhận');
  await again.see(/^Khách đã nhận "Khăn mặt cotton" ở lần gửi trước/);
  await again.tap('Tiếp tục đổi quà');
  await again.see('14 tem');
  expect(sent()).toHaveLength(1);

  // That is settled: the next one is a gift of its own.
  await askForCode(again, 'Hộp chia thuốc 7 ngày');
  await again.type('Nhập mã OTP', GIFT_CODE);
  await again.tap('Xác nhận');
  await again.see('Đổi quà thành công');
  expect(stamps().exchanges).toHaveLength(before + 2);
});

test('a gift that nobody could tell about at first is in the list all the same', async () => {
  const app = await findCustomer();
  await askForCode(app, 'Khăn mặt cotton');
  await app.type('Nhập mã OTP', GIFT_CODE);
  const online = global.fetch;
  global.fetch = (address, options) => {
    if (String(options?.body).includes(EXCHANGE)) current.backend.fail(HISTORY, 'lost', 1);
    return online(address, options);
  };
  current.backend.fail(EXCHANGE, 'lost', 1);
  await app.tap('Xác nhận');
  await app.see(/^Mất kết nối nên chưa rõ khách đã đổi được quà hay chưa/);
  await app.tap('Thử lại');
  await app.tap('Hủy');
  await app.goBack();
  await app.tap('Danh sách đổi quà');
  await app.see(customer().user.name);
});

test('the third gift is the last one', async () => {
  const { exchange, gifts } = stamps();
  const { people, stores } = current.backend.world;
  exchange(customer(), gifts[0]!, { store: stores[0]!, employee: people.pharmacist });
  const app = await openScreen('GiftExchangeTabScreen');
  await showCode(customer().user.code);
  await askForCode(app, 'Khăn mặt cotton');
  await app.type('Nhập mã OTP', GIFT_CODE);
  await app.tap('Xác nhận');
  await app.tap('Tiếp tục đổi quà');
  await app.see('3 lần');
  expect(app.sees('Đổi quà')).toBe(false);
});

test('the back button leaves the scanner for the code that was typed', async () => {
  const app = await findCustomer();
  await askForCode(app, 'Khăn mặt cotton');
  await app.type('Nhập mã OTP', '2468');
  await app.tap('Quét mã');
  await app.see('Quét OTP');
  await pressBack();
  await app.see('Nhập mã OTP');
  expect(app.topRoute().routeName).toBe('GiftExchangeDetailScreen');
  await pressBack();
  await app.gone('Nhập mã OTP');
  expect(app.topRoute().routeName).toBe('GiftExchangeDetailScreen');
});

test('a code that belongs to nobody leaves the scanner ready for the next', async () => {
  const app = await openScreen('GiftExchangeTabScreen');
  await showCode('TLQ000000');
  await app.see('Khách hàng không hợp lệ');
  await app.tap('Đồng ý');
  // The scanner pauses between two codes.
  await waitFor(
    async () => {
      await showCode(`${customer().user.code};1`);
      expect(app.store.getState().app.busy).toHaveLength(1);
    },
    { timeout: 5000, interval: 500 },
  );
  await app.see('Thông tin đổi quà');
});

test('a scanner handset types the code of a card into a field, which must not be empty', async () => {
  const app = await openScreen('GiftExchangeTabScreen');
  act(() => void app.store.dispatch(actions.checkScanDevice({ data: true })));
  await typeCodes(SEARCH, '');
  await app.see('QRcode không đúng');
  await app.tap('Đồng ý');
  await typeCodes(SEARCH, `${customer().user.code};1`);
  await app.see('Thông tin đổi quà');
});

test('two quick taps send one code and exchange one gift', async () => {
  const app = await findCustomer();
  const tapTwice = (text: string) =>
    act(async () => {
      const button = screen.getByText(text);
      fireEvent.press(button);
      fireEvent.press(button);
    });
  await app.tap('Khăn mặt cotton');
  await app.tap('Đổi quà');
  await tapTwice('Gửi OTP');
  await app.tap('OK');
  await app.type('Nhập mã OTP', GIFT_CODE);
  await tapTwice('Xác nhận');
  await app.see('Đổi quà thành công');
  expect(current.backend.calls('EmployeeCreateCustomerVerifyCodeMutation')).toHaveLength(1);
  expect(sent()).toHaveLength(1);
});

test('a customer is searched for by phone, and brought over from the customer app', async () => {
  const newcomer = stamps().customers.at(-1)!.user;
  const app = await openScreen('GiftExchangeSearchResultScreen');
  await app.type(SEARCH, customer().user.phone_number.replace(/^0/, '+84 '));
  await app.tap('Tìm kiếm');
  await app.see(customer().user.name);
  // Another number has nothing to do with that customer.
  await app.type(SEARCH, newcomer.phone_number);
  expect(app.sees(customer().user.name)).toBe(false);
  current.backend.fail('GiftExchangeSearchResultScreenQuery', 500, 1);
  await app.tap('Tìm kiếm');
  await app.tap('Thử lại');
  current.backend.fail('SyncCustomerInformationMutation', 'ignored', 1);
  await app.tap('Đồng bộ thông tin');
  await app.see(/gửi đồng bộ thành công/);
  await app.tap('Đóng');
  // The account has not come over yet.
  await app.tap('Đồng bộ thông tin');
  await app.tap('Đóng');
  await app.tap(newcomer.name);
  await app.see('Thông tin đổi quà');
});

test('a gift of the history shows the stamps of today, and none while they are not known', async () => {
  const app = await openScreen('GiftExchangeTabScreen');
  await app.tap('Danh sách đổi quà');
  current.backend.fail('MarketingCustomerStampQuery', 500, 1);
  await app.tap('Huỳnh Tấn Lộc');
  await app.see('Quà đã nhận');
  await app.see('Lỗi kết nối');
  expect(app.sees('0 tem')).toBe(false);
  await app.tap('Thử lại');
  await app.see('45 tem');
});

test.each([
  ['before a gift', findCustomer, '29 tem'],
  [
    'below a gift of the history',
    async () => {
      const app = await openScreen('GiftExchangeTabScreen');
      await app.tap('Danh sách đổi quà');
      await app.tap('Huỳnh Tấn Lộc');
      await app.see('45 tem');
      return app;
    },
    '55 tem',
  ],
])('the stamps %s are those of now when the phone comes out of a pocket', async (_, open, stampsNow) => {
  const app = await open();
  for (const each of stamps().customers) each.total_stamp += 10;
  await leaveAndReturn(() => setToday(new Date(Date.now() + 3_600_000).toISOString()));
  await app.see(stampsNow);
  jest.useRealTimers();
});
