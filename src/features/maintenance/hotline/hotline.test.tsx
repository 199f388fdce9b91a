/*
 * Drives the hotline list and detail screens against a simulated backend. Tests mostly put a
 * ticket into a known state with `ticketAt`, open a screen, act on it through its visible texts,
 * and then check both what is shown and what the backend's ticket has become. Changing that ticket
 * directly plays the part of a colleague, and `backend.fail` makes chosen calls fail. The helpers
 * read `current.backend` when they are called, so a test that swaps it must do so first.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { ticketNews } from '@/data/calls/tickets/ticketNews';

import { AGREED, CHECKED, linesOf, ORDERED, RECEIVED } from '../../../../backend/features/hotline/linesOf';
import { ticketsOf, type Ticket } from '../../../../backend/features/tickets/createTickets';
import { openScreen } from '../../../../jest/openScreen';
import { givePhotos, leaveAndReturn, leaveOut } from '../../../../jest/phone';
import { setToday } from '../../../../jest/setToday';
import { withBackend } from '../../../../jest/withBackend';

// Keeps a clock that one test has faked from reaching the next.
afterEach(() => jest.useRealTimers());
const current = withBackend();
/**
 * The `:id` stays as written: failures and recorded calls are looked up by this pattern, not by a
 * real id.
 */
const HOTLINE = '/store-support-hotline/hotlines/:id';

/** A request of the employee's own store that has come so far, with one product of which the buyers agree to three. */
function ticketAt(db_status: number) {
  const { world } = current.backend;
  const ticket = ticketsOf(world).tickets.find(
    ({ kind, store }) => kind === 'hotline' && store === world.stores[0],
  )!;
  // Emptying the trackings lets tests count entries from zero. Only the number of the status is
  // set here, so a test that looks for the label of a later status sets `status` as well.
  Object.assign(ticket, { db_status, storeMaintenanceTrackings: [] });
  const lines = linesOf(world)(ticket);
  // `splice` shortens the array itself, where `slice` would only return a shorter copy.
  lines.splice(1);
  Object.assign(lines[0]!, { buyer_quantity: 3, store_quantity: 0 });
  return ticket;
}

/** As the list opens it. */
const open = ({ db_id: id, db_status: status }: Ticket) =>
  openScreen('HOTLINE_REQUEST_DETAIL_NEW_SCREEN', { item: { id, status } });

type App = Awaited<ReturnType<typeof open>>;

async function takePhoto(app: App, name: string) {
  // The photos have to be ready before the tap that asks for them. Waiting for the first picture
  // below makes sure that it is in the form before the test goes on.
  givePhotos(name);
  await app.tap('Bấm vào đây để đăng hình yêu cầu');
  await app.see('Xem ảnh 1');
}

test('requests are narrowed by status, five at a time', async () => {
  const app = await openScreen('HOTLINE_REQUEST_LIST_NEW_SCREEN');
  await app.see('HCM001');
  await app.tap('Đã Đặt Hàng');
  // A function, so that `waitFor` looks at the latest call on each try; the first call was made
  // before the status was tapped.
  const asked = () => current.backend.calls('GET /store-support-hotline/hotlines').at(-1)!.variables;
  await waitFor(() => expect(asked()).toMatchObject({ status: '7', limit: '5' }));
  // The list isn't narrowed to the employee's own store.
  expect(asked()).not.toHaveProperty('store_codes');
});

// Three are agreed to, so 0 and 4 lie just outside the range at either end, while an empty field
// has a message of its own.
test.each([
  ['', 'Bạn chưa nhập số lượng'],
  ['0', 'Số lượng không hợp lệ'],
  ['4', 'Số lượng không hợp lệ'],
])('a store that may have three can\'t take "%s"', async (typed, message) => {
  const ticket = ticketAt(CHECKED);
  const app = await open(ticket);
  await app.type('Store xác nhận, bắt buộc', typed);
  // The field complains as soon as it is typed in; the press on the button then brings a second
  // message about the whole form.
  await app.see(message);
  await app.tap('Xác nhận');
  await app.see('Số lượng store xác nhận không hợp lệ');
  // An unchanged status shows that the refused quantity did not move the request on.
  expect(ticket.db_status).toBe(CHECKED);
});

test('a store has said how many it takes, though the answer got lost and nothing names who said it', async () => {
  // Without the trackings the app can't see who confirmed, so it has to recognise its success by
  // the rest of the ticket.
  leaveOut('storeMaintenanceTrackings');
  const app = await open(ticketAt(CHECKED));
  await app.type('Store xác nhận, bắt buộc', '2');
  current.backend.fail(`PUT ${HOTLINE}/store-confirms`, 'lost', 1);
  await app.tap('Xác nhận');
  await app.see('Bạn đã xác nhận số lượng thành công!');
});

test('a store says once how many it takes, in either generation of the request', async () => {
  const ticket = ticketAt(CHECKED);
  const app = await openScreen('HotlineRequestDetail', { db_id: ticket.db_id });
  await app.type('Store xác nhận, bắt buộc', '2');
  // The answer is lost once, so the app can't tell from the call itself whether the quantity was
  // taken.
  current.backend.fail(`PUT ${HOTLINE}/store-confirms`, 'lost', 1);
  await app.tap('Xác nhận');
  await app.see('Bạn đã xác nhận số lượng thành công!');
  await app.tap('OK');
  await app.see('Cửa Hàng Xác Nhận');
  await app.see('Store xác nhận: 2');
  expect(linesOf(current.backend.world)(ticket)).toMatchObject([{ store_quantity: 2 }]);
  // A second confirmation would have added a second entry to the list that `ticketAt` emptied.
  expect(ticket.storeMaintenanceTrackings).toHaveLength(1);
});

test('a store may take what the buyers have said nothing about', async () => {
  const ticket = ticketAt(CHECKED);
  // Null means that no limit is known, unlike 0, which would leave nothing to take.
  linesOf(current.backend.world)(ticket)[0]!.buyer_quantity = null;
  const app = await open(ticket);
  await app.type('Store xác nhận, bắt buộc', '2');
  await app.tap('Xác nhận');
  await app.see('Bạn đã xác nhận số lượng thành công!');
});

test('a store is not told that it took what a colleague took', async () => {
  const ticket = ticketAt(CHECKED);
  const app = await open(ticket);
  await app.type('Store xác nhận, bắt buộc', '3');
  // Unlike a lost answer, this attempt leaves the ticket as it was, so the confirmation set below
  // can only be a colleague's.
  current.backend.fail(`PUT ${HOTLINE}/store-confirms`, 'offline', 1);
  await app.tap('Xác nhận');
  await app.see('Lỗi kết nối');
  await app.tap('Đóng');
  Object.assign(ticket, { db_status: AGREED, status: 'Cửa Hàng Xác Nhận' });
  // One differs from the three typed here, which is how the app can tell that the confirmation is
  // not its own.
  linesOf(current.backend.world)(ticket)[0]!.store_quantity = 1;
  await app.tap('Xác nhận');
  await app.see(/vừa được cập nhật ở nơi khác: trạng thái "Cửa Hàng Xác Nhận"/);
});

test('a store is told which quantity it has left out', async () => {
  const app = await open(ticketAt(CHECKED));
  await app.see('Store xác nhận, bắt buộc');
  await app.tap('Xác nhận');
  // Nothing was typed, so the field's own message is looked for only after the press and once the
  // dialog is closed.
  await app.tap('OK');
  await app.see('Số lượng không hợp lệ');
});

test('a store sees how many the buyers agree to by now, before it confirms more', async () => {
  const ticket = ticketAt(CHECKED);
  const app = await open(ticket);
  await app.type('Store xác nhận, bắt buộc', '3');
  // The three typed above was allowed when it was entered and exceeds the limit from here on.
  linesOf(current.backend.world)(ticket)[0]!.buyer_quantity = 2;
  await app.tap('Xác nhận');
  await app.see(/vừa được cập nhật ở nơi khác: số lượng sản phẩm/);
  expect(ticket.db_status).toBe(CHECKED);
  await app.tap('Đóng');
  // The typed three is still in the field and is now measured against the new limit of two.
  await app.see('Số lượng không hợp lệ');
});

test('products that could not be loaded are not confirmed', async () => {
  const ticket = ticketAt(CHECKED);
  // Fails once only, so that the retry at the end can load the products.
  current.backend.fail(`GET ${HOTLINE}/products`, 'offline', 1);
  const app = await open(ticket);
  await app.see('Lỗi kết nối');
  await app.tap('Xác nhận');
  expect(ticket.db_status).toBe(CHECKED);
  await app.tap('Thử lại');
  await app.see('Store xác nhận, bắt buộc');
});

describe('photos of the goods', () => {
  test('say that they have arrived, even if a colleague has said so meanwhile', async () => {
    const ticket = ticketAt(ORDERED);
    const app = await open(ticket);
    await takePhoto(app, 'box.jpg');
    // Changed after the screen has loaded, so the app still believes that the goods are on their
    // way when it saves.
    ticket.db_status = RECEIVED;
    current.backend.fail(`PUT ${HOTLINE}/update-images`, 'lost', 1);
    await app.tap('Lưu');
    await app.tap('OK');
    await app.see('Bấm vào đây để đăng hình yêu cầu');
    expect(ticket.storeMaintenanceTrackings).toHaveLength(1);
    // The status was already reached, so the photos go through `update-images` alone and the
    // status is not set again.
    expect(current.backend.calls(`PUT ${HOTLINE}/update-status`)).toEqual([]);
    expect(ticket.storeMaintenanceTrackings[0]!.images).toEqual([expect.stringContaining('box.jpg')]);
  });

  // The second column holds photos that are added between the unclear attempt and the next one.
  test.each([
    ['are saved once, also when nobody could tell at first whether they were', []],
    ['are saved once, also when another joins them after that', ['two.jpg']],
  ])('%s', async (_, more) => {
    const DETAIL = `GET ${HOTLINE}`;
    const ticket = ticketAt(ORDERED);
    const app = await open(ticket);
    await takePhoto(app, 'box.jpg');
    const asked = current.backend.calls(DETAIL).length;
    // The next read of the detail is slow but succeeds. That leaves time to take the later reads
    // offline while it is under way, so that after the lost answer the app can't check what became
    // of its photos.
    current.backend.fail(DETAIL, { delay: 300 }, 1);
    current.backend.fail(`PUT ${HOTLINE}/update-status`, 'lost', 1);
    await app.tap('Lưu');
    await waitFor(() => expect(current.backend.calls(DETAIL)).toHaveLength(asked + 1));
    current.backend.fail(DETAIL, 'offline');
    await app.see(/chưa rõ đã gửi được hay chưa/);
    // Reads work again before the second attempt, which can then find out what the first one
    // achieved.
    current.backend.mend(DETAIL);
    await app.tap('Đóng');
    if (more.length > 0) {
      givePhotos(...more);
      await app.tap('Thêm ảnh');
      await app.see('Xem ảnh 2');
    }
    await app.tap('Lưu');
    await app.see('Bạn đã lưu hình nhận hàng thành công!');
    // Photos are gathered from all entries, so one saved twice would show up even if it sat in an
    // entry of its own. The exact comparison expects `box.jpg` once, followed by `two.jpg` in the
    // second case.
    const saved = ticket.storeMaintenanceTrackings.flatMap(({ images }) => images);
    expect(saved).toEqual(['box.jpg', ...more].map((name) => expect.stringContaining(name) as string));
  });

  test('are not lost when a colleague’s have arrived first', async () => {
    const ticket = ticketAt(ORDERED);
    const app = await openScreen('HotlineRequestDetail', { db_id: ticket.db_id });
    await takePhoto(app, 'box.jpg');
    Object.assign(ticket, { db_status: RECEIVED, status: 'Đã Nhận Hàng' });
    // Telling the news makes the open screen load the new status while a photo is still waiting to
    // be saved; `act` lets the resulting updates settle.
    await act(async () => ticketNews.hotline.tell());
    await app.see('Đã Nhận Hàng');
    await app.tap('Lưu');
    await app.see('Bạn đã lưu hình nhận hàng thành công!');
    await app.tap('OK');
    await app.gone('Lưu');
    expect(ticket.storeMaintenanceTrackings[0]!.images).toEqual([expect.stringContaining('box.jpg')]);
  });

  test('change nothing about a request that was completed meanwhile', async () => {
    const ticket = ticketAt(AGREED);
    const app = await open(ticket);
    await takePhoto(app, 'box.jpg');
    // The label is set along with the number because the expected message quotes it.
    Object.assign(ticket, { db_status: 2, status: 'Hoàn Thành' });
    await app.tap('Lưu');
    await app.see('Yêu cầu đã ở trạng thái "Hoàn Thành" nên không nhận thêm ảnh.');
    expect(ticket.storeMaintenanceTrackings).toEqual([]);
  });

  // The two routes upload to different addresses, so each case names the call that has to fail.
  test.each([
    ['HOTLINE_REQUEST_DETAIL_NEW_SCREEN', 'POST /upload-service/upload/images'],
    ['HotlineRequestDetail', 'POST /media/api/images/upload'],
  ] as const)('of %s have to arrive first', async (route, upload) => {
    const ticket = ticketAt(ORDERED);
    const app =
      route === 'HotlineRequestDetail'
        ? await openScreen(route, { db_id: ticket.db_id })
        : await open(ticket);
    await takePhoto(app, 'box.jpg');
    current.backend.fail(upload, 'errors', 1);
    await app.tap('Lưu');
    await app.tap('Đóng');
    // The failed upload left the status alone, so a request can't count as received without its
    // photos.
    expect(ticket.db_status).toBe(ORDERED);
    await app.tap('Lưu');
    await waitFor(() => expect(ticket.db_status).toBe(RECEIVED));
  });
});

test('a request that a colleague has taken further is shown as it is now, in all its parts', async () => {
  const ticket = ticketAt(0);
  const app = await open(ticket);
  await app.tap('Thêm lựa chọn');
  await app.tap('Chỉnh sửa');
  await app.type('Nhập ghi chú...', 'Khách chờ ở quầy');
  // The colleague's change comes while the note is being typed, so the edit is sent from an
  // outdated ticket.
  Object.assign(ticket, { db_status: ORDERED, status: 'Đã Đặt Hàng' });
  await app.tap('Xác nhận');
  await app.see(/vừa được cập nhật ở nơi khác: trạng thái "Đã Đặt Hàng"/);
  await app.tap('Đóng');
  await app.tap('Đóng');
  await app.tap('Đồng ý');
  await app.see('Đã Đặt Hàng');
  // The menu in the bar has to follow the new status too, not just the content below it.
  expect(app.sees('Chỉnh sửa') || app.sees('Thêm lựa chọn')).toBe(false);
});

test('what can be done with a request is about the one that is shown after a while away', async () => {
  setToday('2026-03-04T09:00:00+07:00');
  const ticket = ticketAt(0);
  const app = await open(ticket);
  await app.see('Thêm lựa chọn');
  // No news is told of this change, so the screen can learn of it only by loading again after the
  // return.
  ticket.note = 'Khách chờ ở quầy';
  await leaveAndReturn(() => setToday('2026-03-04T10:00:00+07:00'));
  await app.tap('Thêm lựa chọn');
  await app.tap('Chỉnh sửa');
  // The note stands in an input of the edit form, so it is looked up by the field's value and not
  // as plain text.
  await screen.findByDisplayValue('Khách chờ ở quầy');
});

test('what is done with a request is shown in its detail, which stays open', async () => {
  const ticket = ticketAt(0);
  const app = await open(ticket);
  await app.tap('Thêm lựa chọn');
  await app.tap('Huỷ Yêu cầu');
  await app.tap('Đồng ý');
  await app.see('Đóng yêu cầu thành công');
  await app.tap('OK');
  await app.see('Đã Hủy');
  // Cancelling updates the detail in place and does not lead back to the list.
  expect(app.topRoute().routeName).toBe('HOTLINE_REQUEST_DETAIL_NEW_SCREEN');
});

test.each([
  [
    'a comment',
    async (app: App) => {
      await app.tap('Bình luận');
      await app.type('Nhận xét…', 'Khách chờ ở quầy');
    },
  ],
  ['photos', (app: App) => takePhoto(app, 'box.jpg')],
])('a request that was rated stays open for %s that nobody has sent yet', async (_, begin) => {
  // Ordered goods still take photos, and `feedbacked: false` marks the request as not rated yet;
  // both cases need the same ticket.
  const ticket = Object.assign(ticketAt(ORDERED), { feedbacked: false });
  const app = await openScreen('HotlineRequestDetail', { db_id: ticket.db_id });
  // The unsent content is begun before the rating, so the test shows that rating neither discards
  // it nor closes the screen.
  await begin(app);
  await app.tap('Đánh giá');
  ticket.db_status = 2;
  await app.tap('Gửi đánh giá Hotline');
  await app.see('Gửi đánh giá thành công');
  await app.tap('OK');
  await app.goBack();
  // The question about unsaved content proves that the draft is still held after the rating.
  await app.see(/^Nội dung chưa lưu sẽ mất/);
});

describe('who answers for a request', () => {
  const handler = withBackend('warehouse');

  test('is asked for its planned time once photos have said that the goods are there', async () => {
    // Has to come before `ticketAt`, which takes its ticket from `current.backend`; otherwise the
    // ticket would belong to the other backend's world.
    current.backend = handler.backend;
    const app = await open(ticketAt(ORDERED));
    await takePhoto(app, 'box.jpg');
    await app.tap('Lưu');
    await app.tap('OK');
    await app.tap('Thêm lựa chọn');
    await app.tap('Chỉnh sửa');
    // The edit form asks for the planned time because saving the photos has moved the request on
    // from ordered.
    await app.see('Cập nhật ngày xử lý');
  });
});
