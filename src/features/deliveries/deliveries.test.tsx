/*
 * Runs the delivery screens against a simulated backend, then checks the form's rules directly
 * through faultOf. The screen tests watch two things: what the employee is told, and how many
 * writes reach the service. A request can be made to fail before it has an effect ('offline') or
 * after it ('lost'), and a last argument of 1 limits this to one request. A colleague's work is
 * played by changing the orders in the backend's world while a screen is open.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { createAppStore } from '@/data/createAppStore';
import { lostTries } from '@/data/once/lostTries';
import { actions } from '@/store/actions';

import { deliveriesOf, type Delivery } from '../../../backend/features/deliveries/deliveriesOf';
import { openScreen } from '../../../jest/openScreen';
import { givePhotos, leaveAndReturn, leaveOut, typeCodes } from '../../../jest/phone';
import { setToday } from '../../../jest/setToday';
import { withBackend } from '../../../jest/withBackend';
import { newForm } from './form/DeliveryForm';
import { faultOf } from './form/faultOf';

const current = withBackend('storeManager');
const CREATE = 'POST /delivery-man/orders';
const CHANGE = 'PUT /delivery-man/orders/:uid';
const DETAIL = 'GET /delivery-man/orders/:uid';
const COMPLETE = 'PUT /delivery-man/orders/:uid/complete';
const CANCEL = 'PUT /delivery-man/orders/:uid/cancel';
const BULK = 'PUT /delivery-man/orders/bulk-processing';

/**
 * Reads the orders through current at each call, as a list taken when the module loads would be
 * too early.
 */
const orders = () => deliveriesOf(current.backend.world);
/**
 * Looks among the orders of HCM001, the store the screens start with. The tests count on a match:
 * without one this is undefined in spite of its type.
 */
const find = (isWanted: (order: Delivery) => boolean) =>
  orders().find((order) => order.store.code === 'HCM001' && isWanted(order))!;
const onTheRoad = () => find(({ status }) => status === 'PROCESSING');
/**
 * A new order that already has an erp_status is passed over.
 */
const openNew = () => find(({ status, erp_status }) => status === 'NEW' && !erp_status);

test('a typed transfer is looked up, and one order comes of it when the answer gets lost', async () => {
  const count = orders().length;
  const app = await openScreen('CREATE_NEW_DELIVERY_SCREEN');
  await app.tap('Giao ngay');
  await app.see('Mã TF đang thiếu hoặc không hợp lệ. Vui lòng nhập lại Mã TF');
  await app.tap('Đóng');
  // This code has the right form but no transfer behind it, so the lookup fails, not the check of
  // the field.
  await app.type('Nhập hoặc quét mã TF', 'ITRF1');
  await app.tap('Giao ngay');
  await app.see('Lấy thông tin TF lỗi, bạn vui lòng thử lại');
  await app.tap('Đóng');

  // The blanks around the code must go: the order below has 'ITRF240499' without them.
  await app.type('Nhập hoặc quét mã TF', ' ITRF240499 ');
  leaveOut('transfer_order');
  current.backend.fail(CREATE, 'lost');
  await app.tap('Giao ngay');
  await app.see('Đã tạo đơn và bắt đầu giao');
  await app.tap('OK');
  await app.see('Chụp ảnh hàng đã giao');
  expect(orders()).toHaveLength(count + 1);
  expect(orders()[0]).toMatchObject({
    status: 'PROCESSING',
    order_number: 'ITRF240499',
    transfer_order: { from_store: 'HCM001' },
  });
  // One order from one call shows that the app found the order it had made, and didn't send it
  // again.
  expect(current.backend.calls(CREATE)).toHaveLength(1);
});

test('an order that was cancelled after a lost answer can be created again', async () => {
  const { backend } = current;
  const count = orders().length;
  // Opens the form anew each time, so the second sending can't lean on what the first screen held.
  const send = async () => {
    const app = await openScreen('CREATE_NEW_DELIVERY_SCREEN');
    await app.type('Nhập hoặc quét mã TF', 'ITRF240499');
    await app.tap('Chỉ tạo đơn');
    return app;
  };
  backend.fail(CREATE, 'lost', 1);
  const app = await send();
  // Looks every millisecond, because the list must go offline after the order is made and before
  // the app searches for it. The app then can't tell what became of the order.
  await waitFor(() => expect(backend.calls(CREATE)).toHaveLength(1), { interval: 1 });
  backend.fail('GET /delivery-man/orders', 'offline');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  backend.mend();
  // The order was made after all, and is cancelled before the next try.
  orders()[0]!.status = 'CANCELLED';

  const again = await send();
  await again.see('Đã tạo đơn');
  // A cancelled order doesn't count as the one that was sent, so a second is made, and count + 2
  // are there.
  expect(
    orders()
      .map(({ status }) => status)
      .slice(0, 2),
  ).toEqual(['NEW', 'CANCELLED']);
  expect(orders()).toHaveLength(count + 2);
});

test('an empty list after a lost answer doesn’t say that the order was not made', async () => {
  const { backend } = current;
  const count = orders().length;
  const app = await openScreen('CREATE_NEW_DELIVERY_SCREEN');
  await app.type('Nhập hoặc quét mã TF', 'ITRF240499');
  backend.fail(CREATE, 'lost', 1);
  await app.tap('Chỉ tạo đơn');
  await waitFor(() => expect(backend.calls(CREATE)).toHaveLength(1), { interval: 1 });
  // The order exists, but the list comes back empty. That must be treated as not knowing, or the
  // app would invite a second order.
  backend.fail('GET /delivery-man/orders', 'empty');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  await app.tap('Đóng');
  backend.mend();
  await app.tap('Chỉ tạo đơn');
  await app.see('Đã tạo đơn');
  // The second tap finds the first order, so there is one more than before, not two.
  expect(orders()).toHaveLength(count + 1);
});

test('an order whose whole list was deleted can be made again', async () => {
  const app = await openScreen('CREATE_NEW_DELIVERY_SCREEN');
  await app.type('Nhập hoặc quét mã TF', 'ITRF240499');
  current.backend.fail(CREATE, 'lost', 1);
  await app.tap('Chỉ tạo đơn');
  await waitFor(() => expect(current.backend.calls(CREATE)).toHaveLength(1), { interval: 1 });
  // Now the list is truly empty, which the app can't tell from the case before. It first says that
  // the result is unclear, and makes the order with the next tap.
  orders().length = 0;
  await app.see(/chưa rõ đã gửi được hay chưa/);
  await app.tap('Đóng');
  await app.tap('Chỉ tạo đơn');
  await app.see('Đã tạo đơn');
  expect(orders()).toHaveLength(1);
});

test('a customer’s order that is typed again a minute later, after the app ended, is not made twice', async () => {
  const { backend } = current;
  const count = orders().length;
  // Fills in the same customer order at a given time, in a new app store, as if the app had been
  // started again. areaManagers varies the details of the employee's store between the two
  // sendings.
  const send = async (time: string, areaManagers: readonly { name: string }[] = []) => {
    setToday(`2026-03-04T${time}+07:00`);
    const store = createAppStore();
    const data = { ...backend.world.stores[0]!, areaManagers };
    store.dispatch(actions.userSelectStore({ data }));
    const app = await openScreen('CREATE_NEW_DELIVERY_SCREEN', undefined, store);
    await app.tap('Đơn giao khách đặt');
    await app.type('Nhập hoặc quét mã trên bill', 'HD1');
    await app.type('Tên khách hàng, bắt buộc', 'Hà');
    await app.type('Số điện thoại, bắt buộc', '0901234567');
    await app.type('Địa chỉ giao hàng, bắt buộc', '5 Lê Lợi');
    await app.tap('Chỉ tạo đơn');
    return app;
  };
  // The answer is lost and the list then goes offline, so the first run ends without knowing
  // whether the order was made.
  backend.fail(CREATE, 'lost', 1);
  const app = await send('08:00');
  await waitFor(() => expect(backend.calls(CREATE)).toHaveLength(1), { interval: 1 });
  backend.fail('GET /delivery-man/orders', 'offline');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  // The next run knows that something was sent, and no more of it than that.
  for (const lost of lostTries.of('creation of delivery')) delete lost.findDone;
  // With the backend mended, the second run can look through the orders and recognise this one by
  // its content.
  backend.mend();

  // Home has asked for the store again by then.
  await (await send('08:01', [{ name: 'Lê Thị Bích Ngọc' }])).see(/^Bạn đã tạo đơn này ở lần gửi trước/);
  // Neither the later minute nor the new area manager makes it a different order.
  expect(orders()).toHaveLength(count + 1);
});

test('a transfer that is scanned while the last one is looked up stays in its field', async () => {
  const store = createAppStore();
  // Marks the phone as a handset with a reader of its own, which changes how codes come in.
  store.dispatch(actions.checkScanDevice({ data: true }));
  const app = await openScreen('CREATE_NEW_DELIVERY_SCREEN', undefined, store);
  const codes = ['ITRF240499', 'ITRF240500'] as const;
  // The first lookup takes 300 ms, long enough for the second code to arrive while it runs.
  current.backend.fail('GET /transfer-order/transfer-order/detail', { delay: 300 }, 1);
  await typeCodes('Nhập hoặc quét mã TF', ...codes);
  // Waits until nothing is busy any more; before that, the end of the first lookup could still
  // empty the field.
  await waitFor(() => expect(store.getState().app.busy).toEqual([]));
  await app.see('Nhập hoặc quét mã TF');
  expect(screen.getByPlaceholderText('Nhập hoặc quét mã TF').props.value).toBe(codes[1]);
});

test('a scanner handset makes an order with its own reader, for another store', async () => {
  const store = createAppStore();
  store.dispatch(actions.checkScanDevice({ data: true }));
  const app = await openScreen('CREATE_NEW_DELIVERY_SCREEN', undefined, store);
  await app.tap('Quét mã');
  // The scanned text has more after the code, parted by semicolons, and the transfer ITRF240499 is
  // still found.
  await typeCodes('Quét hoặc nhập mã', 'ITRF240499;2;Kho');
  await app.see('Chuyển từ: HCM001');
  // A failed lookup in between must not keep the next scan from working.
  await typeCodes('Nhập hoặc quét mã TF', 'ITRF1;1');
  await app.see('Lấy thông tin TF lỗi, bạn vui lòng thử lại');
  await app.tap('Đóng');
  await typeCodes('Nhập hoặc quét mã TF', 'ITRF240499;2;Kho');
  await app.see('Chuyển từ: HCM001');

  await app.tap(/^HCM001-/);
  // The store's code is typed in small letters and still finds HCM002.
  await app.type('Nhập mã cửa hàng', 'hcm002');
  await app.tap('HCM002');
  current.backend.fail(CREATE, 'lost', 1);
  await app.tap('Chỉ tạo đơn');
  await app.see('Đã tạo đơn');
  // The order belongs to the chosen store, with its address and area manager, not to the one the
  // employee works in.
  expect(orders()[0]).toMatchObject({
    status: 'NEW',
    store: { code: 'HCM002', address: expect.stringMatching(/^HCM002-.+,.+/) },
    asm: { name: 'Lê Thị Bích Ngọc' },
  });
});

test('a new order is that of the store to which the employee has moved', async () => {
  const app = await openScreen('CREATE_NEW_DELIVERY_SCREEN');
  await app.see(/^HCM001-/);
  const data = current.backend.world.stores[4]!;
  // The employee's store changes while the form is open. act lets the screen render the change
  // before the next line looks at it.
  await act(async () => void app.store.dispatch(actions.userSelectStore({ data })));
  await app.see(/^HCM005-/);
});

test('an edited code loses the stores of the one before', async () => {
  const { uid, transfer_order } = find(
    ({ type, status, erp_status }) => type === 'TF' && status === 'NEW' && !erp_status,
  );
  const app = await openScreen('STEP_CREATE_NEW_DELIVERY_UPDATE_SCREEN', { id: uid });
  await app.see(`Chuyển từ: ${transfer_order!.from_store}`);
  // Typing another code must clear the stores at once, or those of the old transfer would be saved
  // with the new code.
  await app.type('Nhập hoặc quét mã TF', 'ITRF1');
  await app.gone(`Chuyển từ: ${transfer_order!.from_store}`);
  await app.tap('Lưu và giao hàng');
  await app.see('Không tìm thấy mã TF ITRF1');
  // An unknown code stops the saving before anything is sent.
  expect(current.backend.calls(CHANGE)).toHaveLength(0);
});

test('an order that a colleague has cancelled meanwhile is shown, not started', async () => {
  const order = openNew();
  const app = await openScreen('STEP_CREATE_NEW_DELIVERY_UPDATE_SCREEN', { id: order.uid });
  await app.see('Lưu và giao hàng');
  // The order changes in the service alone; the open screen still offers to start it.
  Object.assign(order, { status: 'CANCELLED', canceled_reason: 'Khách đổi ý' });
  await app.tap('Lưu và giao hàng');
  await app.see(`Đơn #${order.id} vừa được cập nhật ở nơi khác: Đã huỷ`);
  await app.tap('Đóng');
  await app.see('Khách đổi ý');
  // The app therefore asks how the order stands before it writes. The cancelled order isn't
  // touched, and its reason is shown.
  expect(current.backend.calls(CHANGE)).toHaveLength(0);
});

test('what a colleague has changed of an order is shown first, and stays where nothing was typed', async () => {
  const order = find(({ type, status, erp_status }) => type === 'CS' && status === 'NEW' && !erp_status);
  const app = await openScreen('STEP_CREATE_NEW_DELIVERY_UPDATE_SCREEN', { id: order.uid });
  await app.type('Ghi chú', 'Gọi trước');
  // The colleague changes the address while the employee has typed just a note, so the two changes
  // don't collide.
  order.customer_order!.address = '5 Hàng Bài';
  await app.tap('Lưu và giao hàng');
  await app.see(`Thông tin đơn #${order.id} vừa thay đổi. Vui lòng xem lại trước khi tiếp tục.`);
  // The first tap shows the news and sends nothing; starting takes a second tap, after the new
  // address was seen.
  expect(current.backend.calls(CHANGE)).toHaveLength(0);
  await app.tap('Đóng');
  await waitFor(() => screen.getByDisplayValue('5 Hàng Bài'));
  await app.tap('Lưu và giao hàng');
  await app.see('Đã bắt đầu giao đơn');
  // Both changes survive: the typed note is kept, and the untouched field takes the colleague's
  // address.
  expect(order).toMatchObject({ note: 'Gọi trước', customer_order: { address: '5 Hàng Bài' } });
});

test('who changes an order after a lost answer is shown what was saved, not told that all was', async () => {
  const order = openNew();
  const app = await openScreen('STEP_CREATE_NEW_DELIVERY_UPDATE_SCREEN', { id: order.uid });
  await app.type('Ghi chú', 'Gọi trước');
  current.backend.fail(CHANGE, 'lost');
  // The network goes for good while the service saves the order.
  let status = order.status;
  // The service sets the status as it saves the order, so the setter marks the very moment of the
  // change. From then on the order can't be read, and the app can't learn that its change went
  // through.
  Object.defineProperty(order, 'status', {
    get: () => status,
    set(next: typeof status) {
      status = next;
      current.backend.fail(DETAIL, 'offline');
    },
  });
  await app.tap('Lưu và giao hàng');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  // The screen asks once more how the order is, and must not learn it before the next tap.
  await waitFor(() => expect(current.backend.calls(DETAIL)).toHaveLength(4));
  await app.tap('Đóng');
  current.backend.mend();
  // The form now says something else than what was sent. The app must not report this text as
  // saved.
  await app.type('Ghi chú', 'Gọi sau');
  await app.tap('Lưu và giao hàng');
  await app.see(/^Nội dung của lần gửi trước đã được ghi nhận/);
  await app.tap('Đóng');
  // The screen shows the note that the service has. 'Gọi sau' wasn't sent, as the single call
  // proves.
  await app.see('Gọi trước');
  expect(current.backend.calls(CHANGE)).toHaveLength(1);
});

// Two answers that hold no transfer: a page of HTML, with a fixed message, and a reply with
// errors, where any text will do.
test.each([
  ['html', 'Xảy ra lỗi không xác định'],
  ['errors', /./],
] as const)('a transfer lookup that answers with %s fills in nothing', async (failure, message) => {
  const { uid } = find(({ type, status, erp_status }) => type === 'TF' && status === 'NEW' && !erp_status);
  const app = await openScreen('STEP_CREATE_NEW_DELIVERY_UPDATE_SCREEN', { id: uid });
  await app.type('Nhập hoặc quét mã TF', 'ITRF240499');
  // Set after the screen has opened, so the failure meets the lookup of the new code.
  current.backend.fail('GET /delivery-man/ax-api/transfer-info', failure);
  await app.tap('Lưu và giao hàng');
  await app.see(message);
  // The stores of the old transfer are gone and none have taken their place, so there is nothing
  // to save.
  expect(app.sees(/^Chuyển từ/)).toBe(false);
  expect(current.backend.calls(CHANGE)).toHaveLength(0);
});

test('a filter asks for its types and statuses in the order of the service', async () => {
  const app = await openScreen('DELIVERY_LIST_SCREEN');
  await app.see(/^#/);
  await app.tap('Bộ lọc');
  // Applying the filter without a change doesn't mark it as on, as the check below shows.
  await app.tap('Áp dụng');
  await app.see(/^Tổng \d+ đơn$/);
  const isOn = { text: 'đang lọc' };
  expect(screen.getByLabelText('Bộ lọc')).not.toHaveAccessibilityValue(isOn);
  await app.tap('Bộ lọc');
  // 'Đơn giao khách đặt' is tapped both before and after 'TF Nội bộ', yet the request has 'CS,TF':
  // the order of the taps must not show. The single tap on 'Đơn mới' takes NEW out and leaves the
  // three other statuses.
  await app.tap('Đơn giao khách đặt');
  await app.tap('TF Nội bộ');
  await app.tap('Đơn giao khách đặt');
  await app.tap('Đơn mới');
  await app.tap('Áp dụng');
  await waitFor(() =>
    expect(current.backend.calls('GET /delivery-man/orders').at(-1)!.variables).toMatchObject({
      type: 'CS,TF',
      status: 'PROCESSING,COMPLETED,CANCELLED',
    }),
  );
  expect(screen.getByLabelText('Bộ lọc')).toHaveAccessibilityValue(isOn);
});

test('a code that is typed holds with the filter, searched for or not', async () => {
  const { order_number } = onTheRoad();
  const app = await openScreen('DELIVERY_LIST_SCREEN');
  // The code is typed without starting a search; applying the filter has to send it along and keep
  // it in its field.
  await app.type('Tìm kiếm mã Bill/TF', order_number);
  await app.tap('Bộ lọc');
  await app.tap('Áp dụng');
  await waitFor(() =>
    expect(current.backend.calls('GET /delivery-man/orders').at(-1)!.variables).toMatchObject({
      order_number,
    }),
  );
  expect(screen.getByPlaceholderText('Tìm kiếm mã Bill/TF').props.value).toBe(order_number);
});

test('an order is delivered with a photo, once', async () => {
  const order = onTheRoad();
  const app = await openScreen('STEP_DELIVERY_SCREEN', { id: order.uid });
  // Without a photo the order can't be completed, and no request is made for it.
  await app.tap('Hoàn tất');
  await app.see('Bạn phải tải ít nhất 1 hình ảnh');
  await app.tap('Đồng ý');
  givePhotos('door.jpg');
  await app.tap('Chụp ảnh hàng đã giao');
  await app.see('Xem ảnh 1');
  // The service completes the order but its answer is lost. The app has to see from the order
  // itself that it worked.
  current.backend.fail(COMPLETE, 'lost');
  await app.tap('Hoàn tất');
  await app.tap('Xác nhận');
  // The message goes away when it is tapped, and the completed order is shown behind it.
  await app.tap('Đơn hàng được giao thành công.');
  await app.gone('Đơn hàng được giao thành công.');
  await app.see('Thời gian hoàn tất');
  expect(order).toMatchObject({ status: 'COMPLETED', image_urls: [expect.stringContaining('door.jpg')] });
  // A second call here would mean that the delivery was sent twice.
  expect(current.backend.calls(COMPLETE)).toHaveLength(1);
});

test('an order that a colleague has delivered after a lost try is not said to have one’s own photo', async () => {
  const order = onTheRoad();
  const app = await openScreen('STEP_DELIVERY_SCREEN', { id: order.uid });
  givePhotos('door.jpg');
  await app.tap('Chụp ảnh hàng đã giao');
  await app.see('Xem ảnh 1');
  // This try doesn't reach the service, so the order is still on the road afterwards.
  current.backend.fail(COMPLETE, 'offline', 1);
  await app.tap('Hoàn tất');
  await app.tap('Xác nhận');
  await app.see('Lỗi kết nối');
  await app.tap('Đóng');
  // A colleague completes it with a photo of their own. The status is now the one the first try
  // was meant to bring, and just the photo tells whose work it was.
  Object.assign(order, { status: 'COMPLETED', image_urls: ['https://photos.example/hers.jpg'] });
  await app.tap('Hoàn tất');
  await app.tap('Xác nhận');
  await app.see(`Đơn #${order.id} vừa được cập nhật ở nơi khác: Hoàn tất`);
});

test('an order without a customer’s number, which nobody could type any more, is delivered all the same', async () => {
  const order = find(({ type, status }) => type === 'CS' && status === 'PROCESSING');
  // The number is emptied in the saved order, before the screen opens. Completing must not run
  // into a check of the customer's details.
  order.customer_order!.phone = '';
  const app = await openScreen('STEP_DELIVERY_SCREEN', { id: order.uid });
  givePhotos('door.jpg');
  await app.tap('Chụp ảnh hàng đã giao');
  await app.see('Xem ảnh 1');
  await app.tap('Hoàn tất');
  await app.tap('Xác nhận');
  await app.see('Đơn hàng được giao thành công.');
});

test('an order that a colleague has taken over on the road is shown as theirs, not ended', async () => {
  const order = onTheRoad();
  const app = await openScreen('STEP_DELIVERY_SCREEN', { id: order.uid });
  await app.tap('Huỷ đơn');
  await app.type('Lý do huỷ đơn', 'Xe hỏng');
  // The driver changes while the reason is being typed, so the screen can't know it yet.
  order.user = { name: 'Võ Gia Huy' };
  await app.tap('Huỷ');
  await app.see(`Đơn #${order.id} đang do Võ Gia Huy giao.`);
  // The app looks at the order again before it cancels, and leaves one that someone else is
  // delivering.
  expect(current.backend.calls(CANCEL)).toHaveLength(0);
});

test('a driver who takes the phone out again sees that the order was cancelled on the way', async () => {
  setToday('2026-03-04T09:00:00+07:00');
  const order = onTheRoad();
  const app = await openScreen('STEP_DELIVERY_SCREEN', { id: order.uid });
  await app.see('Chụp ảnh hàng đã giao');
  Object.assign(order, { status: 'CANCELLED', canceled_reason: 'Khách hẹn lại ngày khác' });
  // Twenty minutes pass while the app is in the background. Nothing is tapped on return, so the
  // screen must load the order again by itself.
  await leaveAndReturn(() => setToday('2026-03-04T09:20:00+07:00'));
  await app.see('Khách hẹn lại ngày khác');
});

test('a refused cancellation keeps its reason', async () => {
  const order = onTheRoad();
  const app = await openScreen('STEP_DELIVERY_SCREEN', { id: order.uid });
  await app.tap('Huỷ đơn');
  await app.type('Lý do huỷ đơn', 'Khách không nghe máy');
  // The service refuses the first cancellation; the second may pass.
  current.backend.fail(CANCEL, 'errors', 1);
  await app.tap('Huỷ');
  await app.tap('Đóng');
  // The reason isn't typed again. It must still be in its field, as the order has it at the end.
  await app.tap('Huỷ');
  await app.see('Đã huỷ đơn');
  await app.tap('OK');
  await app.see('Ngày huỷ');
  expect(order).toMatchObject({ status: 'CANCELLED', canceled_reason: 'Khách không nghe máy' });
});

test('ticked orders start together, and are not ticked any more', async () => {
  const [first, second] = orders().filter(({ status, erp_status }) => status === 'NEW' && !erp_status);
  // The employee's own details fail to load at first, and so the list starts with a tap on 'Thử
  // lại'.
  current.backend.fail('GET /me/users/me', 500, 1);
  const app = await openScreen('DELIVERY_LIST_SCREEN');
  await app.tap('Thử lại');
  // Ticks the second order before the first, to see later that the ids are sent in the order of
  // ticking.
  for (const { id } of [second!, first!]) await app.tap(`Chọn đơn #${id}`);
  // A start that comes to nothing must end in an error and leave the ticks, so that the next tap
  // starts the same two orders.
  current.backend.fail(BULK, 'ignored', 1);
  await app.tap('Giao Hàng');
  await app.see('Xảy ra lỗi không xác định');
  await app.tap('Đóng');
  await app.tap('Giao Hàng');
  await app.see('Đã bắt đầu giao 2 đơn');
  await app.tap('OK');
  await app.see('DS chuyển đơn hàng');
  // The button goes away with the last tick; otherwise started orders could be sent once more.
  await app.gone('Giao Hàng');
  expect(current.backend.calls(BULK).at(-1)!.variables.ids).toEqual([second!.id, first!.id]);
  expect([first!.status, second!.status]).toEqual(['PROCESSING', 'PROCESSING']);
});

test('who is told that a colleague took one of the ticked orders starts the others with the next tap', async () => {
  const [first, second, third] = orders().filter(({ status, erp_status }) => status === 'NEW' && !erp_status);
  const app = await openScreen('DELIVERY_LIST_SCREEN');
  for (const { id } of [first!, second!, third!]) await app.tap(`Chọn đơn #${id}`);
  // One of the three ticked orders is taken by a colleague after it was ticked.
  Object.assign(second!, { status: 'PROCESSING', user: { name: 'Phạm Thị Lan' } });
  await app.tap('Giao Hàng');
  await app.see(`Đơn #${second!.id} đang do Phạm Thị Lan giao.`);
  await app.tap('Đóng');
  // The taken order loses its tick, while the other two keep theirs.
  await app.gone(`Chọn đơn #${second!.id}`);
  await app.tap('Giao Hàng');
  await app.see('Đã bắt đầu giao 2 đơn');
  // There is one call in all: the first tap sent nothing, not even for the two free orders, and
  // the second left out the taken one.
  expect(current.backend.calls(BULK).map(({ variables }) => variables.ids)).toEqual([[first!.id, third!.id]]);
});

/**
 * All times lie on one fixed day, or the day after it, so the result doesn't depend on when the
 * tests run.
 */
const at = (time: string) => dayjs(`2026-12-23T${time}`);
// Each row has a name, a start, an end and the expected fault, undefined for none. From 23:30 to
// 00:30 of the next day is valid, as the date counts and not just the hour. 10:00:10 to 10:00:50
// is refused: within one minute, the end doesn't count as later.
test.each([
  ['over midnight', at('23:30'), at('00:30').add(1, 'day'), undefined],
  ['backwards over days', at('09:00').add(1, 'day'), at('10:00'), /^Giờ đến phải lớn hơn/],
  ['within one minute', at('10:00:10'), at('10:00:50'), /^Giờ đến phải lớn hơn/],
  ['without an end', at('10:00'), null, /^Bạn vui lòng chọn lại/],
])('a delivery window %s', (_, from, to, fault) => {
  const empty = newForm({ db_id: 1, code: 'HCM001' });
  const job = { code: 'ITRF1', fromStore: 'HCM001', toStore: 'HCM002', note: '', from, to };
  const found = faultOf({ ...empty, transfer: job }, 'create');
  if (fault) expect(found).toMatch(fault);
  else expect(found).toBeUndefined();
});

// Each row spoils one field of a customer that is otherwise filled in. A blank counts as no name
// or code, and a phone number with a plus sign and a space is refused.
test.each([
  [{ name: ' ' }, 'Bạn vui lòng đầy đủ thông tin khách hàng'],
  [{ phone: '+84 90' }, 'Số điện thoại không hợp lệ'],
  [{ code: ' ' }, 'Bạn vui lòng nhập Mã đơn hàng'],
])('a customer order with %j is refused', (part, fault) => {
  const form = newForm({ db_id: 1, code: 'HCM001' });
  // part comes last, so its value replaces the good one.
  const customer = { ...form.customer, code: 'HD1', name: 'Hà', phone: '0901', address: 'Lê Lợi', ...part };
  expect(faultOf({ ...form, type: 'CS', customer }, 'create')).toBe(fault);
});
