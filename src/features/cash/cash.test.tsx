import { screen, waitFor } from '@testing-library/react-native';

import { cancelOrder } from '@/data/calls/changeCashOrder';
import { DetailCashCollection, findOrdersOfDays } from '@/data/calls/findCashChange';

import { cashCollectionsOf, type CashInput } from '../../../backend/features/cash/cashCollectionsOf';
import { openScreen } from '../../../jest/openScreen';
import { showCode } from '../../../jest/phone';
import { withBackend } from '../../../jest/withBackend';
import { GetDriver } from './cashCalls';
import { buildOrderInput, faultOf, nextLine, type CashForm } from './create/CashForm';

const current = withBackend('storeManager');
const CREATE = 'POST /cash-collection/cash-collections';
const LIST = 'GET /cash-collection/cash-collections';
const COMPLETE = 'PATCH /cash-collection/cash-collections/:id';
const SOLD = 'Doanh thu (gồm ĐHOL thu từ khách):';

const orders = () => cashCollectionsOf(current.backend.world).orders;
const find = (id: number) => orders().find((order) => order.id === id)!;

type App = Awaited<ReturnType<typeof openScreen>>;

/** Counts five millions of yesterday's takings. */
async function countCash(app: App, storeCode = 'HCM001') {
  await app.see('#1001');
  await app.tap('Tạo đơn');
  await app.tap('Mã cửa hàng, bắt buộc: Chọn cửa hàng');
  await app.type('Nhập mã cửa hàng', storeCode);
  await app.tap(storeCode);
  await app.type(SOLD, '5000000');
  await app.type('Số tờ 500,000', '10');
}

async function takePicture(app: App) {
  await app.tap('Chụp biên bản giao tiền');
  await app.tap('Chụp ảnh');
  await app.tap('Dùng ảnh này');
  await waitFor(() => expect(app.store.getState().app.busy).toEqual([]));
}

/** From this request on, the phone gets no answers to these calls. Gives what brings them back. */
function loseAnswersFrom(request: RegExp, calls: readonly string[]) {
  const online = global.fetch;
  global.fetch = (address, options) => {
    if (request.test(`${options?.method} ${String(address)}`)) {
      calls.forEach((call) => current.backend.fail(call, 'lost'));
    }
    return online(address, options);
  };
  return () => {
    global.fetch = online;
    current.backend.mend();
  };
}

test('notes that do not add up send nothing; an order whose answer got lost is made once', async () => {
  const before = orders().length;
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await countCash(app);
  await app.type('Số tờ 500,000', '9');
  await app.see('Thiếu 500,000');
  await app.tap('Tạo đơn ngay');
  await app.see('Nguồn tiền có sự chênh lệch. Vui lòng kiểm tra');
  await app.tap('OK');
  await app.type('Số tờ 500,000', '10');
  current.backend.fail(CREATE, 'lost');
  await app.tap('Tạo đơn ngay');
  await app.see('Kiểm tra lại số tiền');
  await app.goBack();
  await app.see(`#${orders()[0]!.id}`);
  expect(app.topRoute().routeName).toBe('CASH_COLLECT_LIST_SCREEN');
  expect(orders()).toHaveLength(before + 1);
  expect(current.backend.calls(CREATE)).toHaveLength(1);
});

test('the note that other cash needs says so itself, until it is written', async () => {
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await countCash(app);
  await app.type('Khác (Không bao gồm ĐHOL):', '1000');
  await app.tap('Tạo đơn ngay');
  await app.see(/^Bạn phải nhập ghi chú/);
  await app.tap('OK');
  expect(app.sees(/^Bạn phải nhập ghi chú/)).toBe(true);
  await app.type(/^Ghi chú/, 'Tiền đặt cọc');
  expect(app.sees(/^Bạn phải nhập ghi chú/)).toBe(false);
});

test('an amount that the service does not tell is not called 0', async () => {
  Object.assign(find(1001).revenueDetails[0]!, { total: null });
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await app.see('#1001');
  expect(app.sees('0 VND')).toBe(false);
});

test('the amount of an order without takings is 0', async () => {
  find(1001).revenueDetails = [];
  const app = await openScreen('CASH_COLLECT_DETAIL_SCREEN', find(1001));
  await app.see('0 VND');
});

test('an order that may have been made is looked for before a corrected one is sent', async () => {
  const before = orders().length;
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await countCash(app);
  const findNetwork = loseAnswersFrom(/^POST .*\/cash-collections$/, [CREATE, LIST]);
  await app.tap('Tạo đơn ngay');
  await app.see(/^Mất kết nối nên chưa rõ/);
  await app.tap('Đóng');
  findNetwork();
  await app.type('Ghi chú', 'Đủ tiền');
  await app.tap('Tạo đơn ngay');
  await app.see(/^Bạn đã tạo đơn thu hộ này ở lần gửi trước/);
  await app.tap('Đóng');
  await app.tap('Tạo đơn ngay');
  await app.see(new RegExp(`#${orders()[0]!.id} · `));
  expect(orders()).toHaveLength(before + 1);
});

test.each([
  ['whoever made it', { employeeName: 'Võ Gia Huy' }],
  ['its banknotes', { revenuedenomination: [{ name: 'numOf100kNotes', number: 50 }] }],
  ['its note', { note: '' }],
])(
  'an order of the same takings that came up meanwhile is not one’s own: %s tells',
  async (_, difference) => {
    const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
    await countCash(app);
    await app.type('Ghi chú', 'Túi số 2');
    const online = global.fetch;
    global.fetch = (address, options) => {
      if (options?.method !== 'POST' || !String(address).endsWith('/cash-collections'))
        return online(address, options);
      const sent = JSON.parse(String(options.body)) as CashInput;
      const { create } = cashCollectionsOf(current.backend.world);
      orders().unshift({
        ...create(sent, current.backend.world.people.storeManager),
        id: 5001,
        ...difference,
      });
      return Promise.reject(new Error('Connection reset'));
    };
    await app.tap('Tạo đơn ngay');
    await app.see('Lỗi kết nối');
    global.fetch = online;
    await app.tap('Đóng');
    await app.tap('Tạo đơn ngay');
    await app.see(/#5001 · /);
  },
);

test('what was counted is not given up by a stray touch', async () => {
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await countCash(app);
  await app.goBack();
  await app.see(/^Nội dung chưa lưu sẽ mất/);
  await app.tap('Hủy');
  await app.see('Khớp');
  await app.goBack();
  await app.tap('Đồng ý');
  await app.see('Đơn thu hộ ');
  await app.tap('Tạo đơn');
  await app.goBack();
  expect(app.topRoute().routeName).toBe('CASH_COLLECT_LIST_SCREEN');
});

test.each([
  ['the note of a new order', 'Tạo đơn', (app: App) => app.type('Ghi chú', 'Túi số 2')],
  [
    'the courier who was chosen',
    'Hoàn tất',
    async (app: App) => {
      await app.tap('Đối tác :, bắt buộc: Chọn đối tác');
      await app.tap('Giao Nhanh 24');
    },
  ],
])('%s is not lost unasked', async (_, form, edit) => {
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await app.see('#1001');
  if (form === 'Hoàn tất') await app.tap('#1001');
  await app.tap(form);
  await edit(app);
  await app.goBack();
  await app.see(/^Nội dung chưa lưu sẽ mất/);
});

test('takings that a colleague has recorded are named before a second order is made', async () => {
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await countCash(app);
  const day = current.backend.world.now().subtract(1, 'day').format('YYYY-MM-DD');
  Object.assign(find(1001).revenueDetails[0]!, { date: day });
  const before = orders().length;
  await app.tap('Tạo đơn ngay');
  await app.see(/#1001 · /);
  await app.tap('Không tạo');
  expect(current.backend.calls(CREATE)).toHaveLength(0);
  await app.tap('Tạo đơn ngay');
  await app.tap('Vẫn tạo đơn');
  await app.see('Kiểm tra lại số tiền');
  expect(orders()).toHaveLength(before + 1);
});

test('the order of a colleague for the same takings stands in the list for who makes no second one', async () => {
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await countCash(app);
  const day = current.backend.world.now().subtract(1, 'day').format('YYYY-MM-DD');
  orders().unshift({
    ...find(1001),
    id: 1099,
    revenueDetails: [{ ...find(1001).revenueDetails[0]!, date: day }],
  });
  await app.tap('Tạo đơn ngay');
  await app.tap('Không tạo');
  await app.goBack();
  await app.tap('Đồng ý');
  await app.see('#1099');
});

test('takings of a day long ago are known, too, when those of yesterday go with them', async () => {
  const { world } = current.backend;
  const dayBefore = (days: number) => world.now().subtract(days, 'day').format('YYYY-MM-DD');
  const takingsOf = (days: number, id: number) => ({
    ...find(1001),
    id,
    revenueDetails: [{ ...find(1001).revenueDetails[0]!, date: dayBefore(days) }],
  });
  orders().push(...Array.from({ length: 70 }, (_, index) => takingsOf(index + 2, 900 - index)));
  const found = await findOrdersOfDays({
    ...buildOrderInput(counted),
    revenueDetails: [1, 71].map((days) => ({ ...line, date: dayBefore(days) })),
  });
  expect(found.map(({ id }) => id)).toContain(831);
});

test('the second step keeps its photo while an amount is corrected, and takes the order back for a reason', async () => {
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await countCash(app);
  await app.tap('Tiếp tục');
  await app.tap('Tài xế :: Chọn tài xế');
  await app.see('Vui lòng chọn đối tác !!');
  await app.tap('OK');
  await takePicture(app);
  await app.goBack();
  await app.type('Ghi chú', 'Đủ tiền');
  await app.tap('Tiếp tục');
  await app.see('Xem ảnh 1');
  await app.see('Đối tác :: Chọn đối tác');
  await app.tap('Tạo đơn');
  await app.tap('Hủy đơn');
  await app.tap('Ok');
  await app.see('Vui lòng nhập lý do huỷ đơn');
  await app.type('Lý do hủy đơn', 'Nhập nhầm ngày');
  await app.tap('Quay lại');
  await app.tap('Hủy đơn');
  current.backend.fail('POST /cash-collection/cash-collections/:id/cancel', 500, 1);
  await app.tap('Ok');
  await app.tap('Đóng');
  await app.gone('Lý do hủy đơn');
  await app.tap('Hủy đơn');
  await app.tap('Ok');
  await app.see('Đã huỷ đơn thành công !!');
  await app.tap('OK');
  await app.see('Lý do huỷ : Nhập nhầm ngày');
  expect(orders()[0]).toMatchObject({ status: 'canceled', note: 'Đủ tiền', images: [{}] });
});

test('a new order that its courier has got meanwhile can still be taken back', async () => {
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await countCash(app);
  await app.tap('Tạo đơn ngay');
  await app.tap('Hủy đơn');
  await app.type('Lý do hủy đơn', 'Nhập nhầm ngày');
  Object.assign(orders()[0]!, { ghtk: { is_sync: 1 } });
  await app.tap('Ok');
  await app.see(/vừa được chuyển cho đối tác/);
  await app.tap('Đóng');
  await app.tap('Ok');
  await app.tap('OK');
  expect(orders()[0]).toMatchObject({ status: 'canceled', canceledReason: 'Nhập nhầm ngày' });
});

test('a new order waits for the courier that its store always works with', async () => {
  const { people, stores } = current.backend.world;
  people.storeManager.stores.push(stores[1]!);
  current.backend.fail('GET /cash-collection/pharmacies', { delay: 500 }, 1);
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await countCash(app, 'HCM002');
  await app.tap('Tiếp tục');
  await app.tap('Tạo đơn');
  await app.see('Đối tác :: GHTK');
  await app.tap('Tạo đơn');
  await app.see('Kiểm tra lại số tiền');
  expect(orders()[0]!.partner?.name).toBe('GHTK');
});

test('an order is completed once, with the photos that it had', async () => {
  const order = find(1001);
  order.images = [{ url: 'https://photos.example/first.jpg' }];
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await app.tap('#1001');
  await app.tap('Hoàn tất');
  await app.tap('Hoàn thành đơn');
  await app.see('Vui lòng nhập tên tài xế');
  await app.tap('OK');
  await app.tap('Đối tác :, bắt buộc: Chọn đối tác');
  await app.tap('Giao Nhanh 24');
  await app.tap('Tài xế :, bắt buộc: Chọn tài xế');
  await app.tap('Tạo mới');
  await app.type('Điền tên tài xế', ' Lý Gia Thành ');
  await app.type('Điền số điện thoại', '0901234567');
  await app.tap('OK');
  await app.see('Số điện thoại này đã có tài xế');
  await app.tap('Đóng');
  await app.type('Điền số điện thoại', '0987654321');
  await app.tap('OK');
  await app.see('Số điện thoại :: 0987654321');
  // A colleague photographs it meanwhile.
  order.images = [...order.images, { url: 'https://photos.example/second.jpg' }];
  current.backend.fail(COMPLETE, 'lost');
  await app.tap('Hoàn thành đơn');
  await app.see('Đã hoàn thành đơn !!');
  await app.tap('OK');
  await app.see('Đơn thu hộ ');
  expect(current.backend.calls(COMPLETE)).toHaveLength(1);
  expect(order).toMatchObject({ status: 'completed', driver: { name: 'Lý Gia Thành' } });
  expect(order.images).toHaveLength(2);
});

test('an order that a lost completion has closed takes no other driver, and nobody is told that it did', async () => {
  const order = find(1001);
  const driver = { id: 1, name: 'Nguyễn Văn Tài', phone: '0901234567' };
  const partner = { id: 1, name: 'Giao Nhanh 24' };
  Object.assign(order, { partner, driver, images: [{ url: 'https://photos.example/first.jpg' }] });
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await app.tap('#1001');
  await app.tap('Hoàn tất');
  const findNetwork = loseAnswersFrom(/^PATCH/, [COMPLETE, 'GET /cash-collection/cash-collections/:id']);
  await app.tap('Hoàn thành đơn');
  await app.see(/^Mất kết nối nên chưa rõ/);
  await app.tap('Đóng');
  findNetwork();
  await app.tap(/^Tài xế :, bắt buộc: /);
  await app.tap('Phan Thành Công');
  await app.tap('Hoàn thành đơn');
  await app.see(/^Nội dung của lần gửi trước đã được ghi nhận, không có những gì bạn vừa sửa/);
  expect(order.driver).toMatchObject(driver);
  expect(current.backend.calls(COMPLETE)).toHaveLength(1);
});

test('a driver whose name was corrected too late is named, and can be chosen as he is', async () => {
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await app.tap('#1001');
  await app.tap('Hoàn tất');
  await app.tap('Đối tác :, bắt buộc: Chọn đối tác');
  await app.tap('Giao Nhanh 24');
  await app.tap('Tài xế :, bắt buộc: Chọn tài xế');
  await app.tap('Tạo mới');
  await app.type('Điền tên tài xế', 'Lý Gia Thanh');
  await app.type('Điền số điện thoại', '0987654321');
  const drivers = '/cash-collection/drivers';
  const findNetwork = loseAnswersFrom(/^POST .*\/drivers$/, [`POST ${drivers}`, `GET ${drivers}`]);
  await app.tap('OK');
  await app.see(/^Mất kết nối nên chưa rõ/);
  findNetwork();
  await app.tap('Đóng');
  await app.type('Điền tên tài xế', 'Lý Gia Thành');
  await app.tap('OK');
  await app.see(/^Nội dung của lần gửi trước đã được ghi nhận, không có những gì bạn vừa sửa/);
  await app.tap('Đóng');
  await app.tap('Cancel');
  await app.type('Nhập tên tài xế', 'Lý Gia');
  await app.tap('Lý Gia Thanh');
  await app.see('Số điện thoại :: 0987654321');
});

test('what was said of a hand-over stays while the order can still be completed', async () => {
  const order = find(1001);
  const driver = { id: 1, name: 'Nguyễn Văn Tài', phone: '0901234567' };
  const partner = { id: 1, name: 'Giao Nhanh 24' };
  Object.assign(order, { partner, driver });
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await app.tap('#1001');
  await app.tap('Hoàn tất');
  await takePicture(app);
  order.status = 'collected';
  await app.tap('Hoàn thành đơn');
  await app.see('Đơn #1001 vừa được cập nhật ở nơi khác: Đã thu');
  await app.tap('Đóng');
  await app.see('Xem ảnh 1');
  await app.tap('Hoàn thành đơn');
  await app.see('Đã hoàn thành đơn !!');
  await app.tap('OK');
  expect(order).toMatchObject({ status: 'completed', images: [{}] });
});

test('a driver who has taken the money meanwhile is named, and replaces one that nobody chose here', async () => {
  const order = find(1001);
  const partner = { id: 1, name: 'Giao Nhanh 24' };
  const images = [{ url: 'https://photos.example/first.jpg' }];
  Object.assign(order, { partner, images, driver: { name: 'Nguyễn Văn Tài', phone: '0901234567' } });
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await app.tap('#1001');
  await app.tap('Hoàn tất');
  const driver = { name: 'Phan Thành Công', phone: '0901236789' };
  Object.assign(order, { status: 'collected', driver });
  await app.tap('Hoàn thành đơn');
  await app.see('Đơn #1001 vừa được cập nhật ở nơi khác: Đã thu, tài xế Phan Thành Công');
  await app.tap('Đóng');
  await app.see('Số điện thoại :: 0901236789');
  await app.tap('Hoàn thành đơn');
  await app.see('Đã hoàn thành đơn !!');
  expect(order).toMatchObject({ status: 'completed', driver });
});

test('an order that a colleague has closed meanwhile is shown as it is, and changed no more', async () => {
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await app.tap('#1002');
  await app.see('Đồng bộ GHTK');
  Object.assign(find(1002), { status: 'completed' });
  await app.tap('Đồng bộ GHTK');
  await app.tap('Đồng ý');
  await app.see('Đơn #1002 vừa được cập nhật ở nơi khác: Hoàn tất');
  await app.tap('Đóng');
  await app.gone('Đồng bộ GHTK');
  expect(find(1002).ghtk?.is_sync).toBe(2);
});

test('a cancellation says which order it takes back and what has changed in it, and keeps its reason', async () => {
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await app.tap('#1002');
  await app.tap('Huỷ đơn');
  await app.see(/^Đơn #1002 · /);
  await app.type('Lý do hủy đơn', 'Nhập sai');
  find(1002).ghtk!.is_sync = 1;
  await app.tap('Ok');
  await app.see(/^Đơn #1002 vừa được chuyển cho đối tác/);
  await app.tap('Đóng');
  await app.gone('Đồng bộ GHTK');
  expect(find(1002).status).toBe('new');
  await app.tap('Ok');
  await app.see('Đã huỷ đơn thành công !!');
  await app.tap('OK');
  expect(find(1002)).toMatchObject({ status: 'canceled', canceledReason: 'Nhập sai' });
});

test('the reason for a cancellation outlives the list that loads again behind it', async () => {
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await app.tap('Huỷ đơn');
  await app.type('Nêu lý do huỷ đơn', 'Nhập sai');
  const findNetwork = loseAnswersFrom(/\/cancel$/, [
    'POST /cash-collection/cash-collections/:id/cancel',
    'GET /cash-collection/cash-collections/:id',
  ]);
  await app.tap('Ok');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  findNetwork();
  await app.tap('Đóng');
  await app.tap('Ok');
  await app.see('Đã huỷ đơn thành công !!');
  await app.tap('OK');
  await app.see('Lý do huỷ : Nhập sai');
  expect(current.backend.calls('POST /cash-collection/cash-collections/:id/cancel')).toHaveLength(1);
});

test('an answer that leaves out the courier company does not mean that it has the order now', async () => {
  await cancelOrder({ ...(await DetailCashCollection({ id: 1002 })), ghtk: undefined }, 'Nhập sai');
  expect(find(1002).status).toBe('canceled');
});

test("the courier's confirmation stays while its section is closed, and goes with a code of nobody", async () => {
  const order = { ...find(1003), status: 'new' };
  const app = await openScreen('CollecterInfoUpdateScreen', {
    params: { data: order as never, goBack: () => {} },
  });
  const { id, name } = cashCollectionsOf(current.backend.world).drivers.find(
    ({ partnerId }) => partnerId === order.ghtk?.partner_id,
  )!;
  await app.tap('Xác nhận');
  await showCode(`GHTK${id}`);
  await app.see(name);
  await app.tap('Thông tin tài xế');
  await app.gone(name);
  await app.tap('Thông tin tài xế');
  await app.see(name);

  global.fetch = () => Promise.resolve(new Response(JSON.stringify({ data: { driverInfo: null } })));
  await app.tap('Xác nhận');
  await showCode('GHTK0');
  await app.see('Đối tác không có tài xế nào với mã này');
  expect(app.sees(name)).toBe(false);
  await app.tap('Đóng');

  global.fetch = () => Promise.resolve(Response.json({ meta: { message: 'Mã đã hết hạn' }, data: {} }));
  await app.tap('Xác nhận');
  await showCode('GHTK1');
  await app.see('Mã đã hết hạn');
});

test.each([
  ['drivers', 200, {}],
  ['orders', 200, { errors: { page: 'Hệ thống đang bảo trì' } }],
  ['orders', 422, {}],
] as const)('a refusal with empty data is no list without %s (%i)', async (list, status, reason) => {
  const refusal = { meta: { message: 'Hệ thống đang bảo trì' }, data: {}, ...reason };
  global.fetch = () => Promise.resolve(Response.json(refusal, { status }));
  const asked =
    list === 'drivers'
      ? GetDriver({ search: '', page: 1, pageSize: 10, partnerId: 1 })
      : findOrdersOfDays(buildOrderInput(counted));
  await expect(asked).rejects.toThrow('Hệ thống đang bảo trì');
});

test('a filter keeps the order number in the search field, and taking it back empties that too', async () => {
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await app.see('#1001');
  await app.type('Tìm kiếm mã đơn', '1002');
  await app.gone('#1001');
  expect(screen.getByLabelText('Bộ lọc')).not.toHaveAccessibilityValue({ text: 'đang lọc' });
  await app.tap('Bộ lọc');
  await app.tap('Chưa thu');
  await app.tap('Áp dụng');
  await app.see('#1002');
  expect(screen.getByLabelText('Bộ lọc')).toHaveAccessibilityValue({ text: 'đang lọc' });
  await waitFor(() =>
    expect(current.backend.calls(LIST).at(-1)?.variables).toMatchObject({ id: '1002', statuses: 'new' }),
  );
  await app.tap('Bộ lọc');
  await app.tap('Thiết lập lại');
  await app.goBack();
  await app.see('#1001');
});

test('who applies the same filter again sees how things stand now', async () => {
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await app.see('#1001');
  const filter = async () => {
    await app.tap('Bộ lọc');
    await app.tap('Áp dụng');
    await waitFor(() => expect(app.store.getState().cashReducer.isLoading).toBe(false));
  };
  await filter();
  const [newest] = orders();
  orders().unshift({ ...newest!, id: 2001 });
  await filter();
  await app.see('#2001');
  expect(current.backend.calls(LIST)).toHaveLength(3);
});

test('figures of the ERP that nobody has yet are called pending', async () => {
  Object.assign(find(1005).revenueDetails[0]!, { axRetrieveFailed: null });
  const app = await openScreen('CASH_COLLECT_LIST_SCREEN');
  await app.tap('Số tiền tạo đơn chênh lệch ghi nhận trên AX');
  await app.see('Đang cập nhật');
});

const today = '2026-12-23';
const line = { ...nextLine([], today), offlineRevenue: 1_500_000 };
const counted: CashForm = {
  store: { db_id: 1, code: 'HCM001' },
  lines: [line],
  counts: { numOf500kNotes: 3 },
  note: '',
};

test.each<[string, Partial<CashForm>, string | null]>([
  ['two kinds of notes', { counts: { numOf500kNotes: 2, numOf100kNotes: 5 } }, null],
  ['a day without takings', { lines: [line, nextLine([line], today)] }, null],
  [
    'the same day twice, once without takings',
    { lines: [line, { ...line, id: 2, offlineRevenue: 0 }] },
    null,
  ],
  ['no takings', { lines: [], store: null }, 'Bạn chưa nhập các khoản thu hoặc các khoản thu với tổng là 0'],
  ['no store', { store: null }, 'Vui lòng nhập mã cửa hàng'],
  ['the same day twice', { lines: [line, line] }, 'Bị trùng ngày doanh thu, vui lòng kiểm tra lại đơn!'],
  ['other cash without a note', { lines: [{ ...line, other: 1 }] }, 'Bạn phải nhập ghi chú phần tiền khác '],
  ['a note too few', { counts: { numOf500kNotes: 2 } }, 'Nguồn tiền có sự chênh lệch. Vui lòng kiểm tra'],
])('cash with %s', (_, part, fault) => {
  expect(faultOf(buildOrderInput({ ...counted, ...part }))).toBe(fault);
});
