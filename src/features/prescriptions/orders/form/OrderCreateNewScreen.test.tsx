/*
 * Drives the creation form of a prescription as a user would, and judges it by what the test
 * backend has recorded. `openForm` fills in a form that is ready to be sent, and single calls are
 * then made to fail, to be late or to lose their answer. The main concern is a prescription whose
 * answer was lost: it must be neither recorded twice nor mistaken for another one. Failures stay
 * set until `mend` is called, and a replaced `global.fetch` until it is put back.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { lostTries } from '@/data/once/lostTries';

import { prescriptionsOf } from '../../../../../backend/features/prescriptions/prescriptionsOf';
import { openScreen } from '../../../../../jest/openScreen';
import { givePhotos, showCode } from '../../../../../jest/phone';
import { setToday } from '../../../../../jest/setToday';
import { withBackend } from '../../../../../jest/withBackend';
import type { NewPrescription } from '../../prescriptionApi';

const current = withBackend();

const DOCTOR = 'Nhập mã hoặc số điện thoại Bác sĩ';
/**
 * Names the check of one single code, so that a test can disturb it for that doctor alone.
 */
const CHECK = (code: string) => `GET /order/prescriptions/doctor/${code}`;
const CREATE = 'POST /order/prescriptions';

const before = { count: 0 };
beforeEach(() => {
  // The backend starts with prescriptions of its own, so each test counts them first and looks
  // only at what is added.
  before.count = prescriptionsOf(current.backend.world).prescriptions.length;
});

/** What was recorded since the test began, the newest first. */
function recorded() {
  const { prescriptions } = prescriptionsOf(current.backend.world);
  // New prescriptions stand at the front. With 40 before and 41 now, `slice(0, 1)` gives just the
  // new one.
  return prescriptions.slice(0, prescriptions.length - before.count);
}

/** A form that lacks nothing but what a test is about. */
async function openForm(photo = 'toa-thuoc.jpg') {
  // The file name matters: tests recognise a photo by finding this name in the recorded image
  // address.
  const app = await openScreen('ORDER_CREATE_NEW_SCREEN', { image: { uri: `file:///${photo}` } });
  await app.type('Nhập mã đơn hàng', 'HCM001-1');
  await app.tap('Chỉnh sửa');
  await app.tap('Thêm sản phẩm');
  await app.type('Tên', 'Paracetamol');
  await app.type('Số lượng', '20');
  // Choosing a product by its SKU also replaces the typed name, which is why 'Paracetamol 500mg'
  // is recorded later and not 'Paracetamol'.
  await app.tap(/^SKU/);
  await app.type('Nhập sku hoặc tên sản phẩm', 'paracetamol');
  await app.tap('Paracetamol 500mg');
  await app.tap('Vỉ');
  await app.tap('Xác nhận');
  await app.see('Gửi đơn thuốc');
  return app;
}

type App = Awaited<ReturnType<typeof openForm>>;

async function sendAndSee(app: App, message: string | RegExp) {
  await app.tap('Gửi đơn thuốc');
  await app.see(message);
}

/** The prescription arrives, but from then on the phone gets no answers. */
async function sendAndLoseSight(app: App) {
  // The failures are set only when a POST goes out, so whatever the form reads before that is
  // still answered. The lost answer alone would not do: the form could look the prescription up in
  // the list, so that is cut off too.
  const online = global.fetch;
  global.fetch = (address, options) => {
    if (options?.method === 'POST') {
      current.backend.fail(CREATE, 'lost');
      current.backend.fail('GET /order/prescriptions', 'offline');
    }
    // The request is still passed on, so the prescription does get recorded.
    return online(address, options);
  };
  await sendAndSee(app, /chưa rõ đã gửi được hay chưa/);
  // This restores `fetch` but not the backend; the caller has to `mend` it before the form can
  // find out what happened.
  global.fetch = online;
}

test('a prescription is recorded as it was written, and only then the form closes', async () => {
  const app = await openForm();
  // The doctor's is the last field with a scanner.
  await app.tap('Quét mã');
  await app.see(/quét mã bác sỹ/);
  await showCode('BS1001');
  await app.see('Mã hợp lệ - BS. Nguyễn Hữu Phúc');
  await app.tap('Đơn bổ sung');
  await app.tap('Bán một phần đơn');
  await sendAndSee(app, 'Tạo đơn hàng thành công');
  // The form is still open beneath the message and closes only when that is dismissed.
  expect(app.openRoutes()).toEqual(['Home', 'ORDER_CREATE_NEW_SCREEN']);
  await app.tap('Đóng');
  expect(app.openRoutes()).toEqual(['Home']);
  // No customer was typed, so the form's own 'Khach' and '0' are recorded. `doctor_status` is 2
  // because the code was found.
  expect(recorded()).toMatchObject([
    {
      store_code: 'HCM001',
      customer: { name: 'Khach', phone: '0', note: '' },
      order_number: 'HCM001-1',
      type: 2,
      prescription_type: 1,
      doctor_id: 'BS1001',
      doctor_status: 2,
      is_supplement: true,
      image: expect.stringContaining('toa-thuoc'),
      products: [
        { sku: 'P00001', name: 'Paracetamol 500mg', quantity: '20', unit: 'Vỉ', status: 1, reason: '' },
      ],
    },
  ]);
});

test('who confirms the products with two taps has not sent the prescription below them', async () => {
  const app = await openForm();
  await app.tap('Chỉnh sửa');
  // Both presses share one place and one moment, as when a quick second tap lands on the button
  // that appears under the finger.
  const place = { pageX: 306, pageY: 885, timestamp: performance.now() };
  for (const text of ['Xác nhận', 'Gửi đơn thuốc']) {
    await act(async () => {
      fireEvent.press(screen.getByText(text), { nativeEvent: place });
    });
  }
  expect(app.openRoutes()).toEqual(['Home', 'ORDER_CREATE_NEW_SCREEN']);
  expect(current.backend.calls(CREATE)).toEqual([]);
  // A later, deliberate tap does send, so only the stray one was dropped and the button is not
  // blocked for good.
  await sendAndSee(app, 'Tạo đơn hàng thành công');
});

test('the sending waits for the check of the doctor who stands in the field now', async () => {
  const app = await openForm();
  // The slow check is still open when the send button is tapped.
  current.backend.fail(CHECK('BS1001'), { delay: 1500 });
  await app.type(DOCTOR, 'BS1001');
  await app.tap('Gửi đơn thuốc');
  // Nothing may be recorded before the check has ended, or the doctor would be sent with a status
  // that is not yet known.
  expect(recorded()).toEqual([]);
  await app.see('Tạo đơn hàng thành công');
  expect(recorded()).toMatchObject([{ doctor_id: 'BS1001', doctor_status: 2 }]);
});

test('what was said of a former code is forgotten, also when it comes late', async () => {
  const app = await openForm();
  await app.type(DOCTOR, 'BS1001');
  await app.see(/Nguyễn Hữu Phúc/);
  await app.type(DOCTOR, 'BS0900');
  // Checked without waiting: the name must go as soon as the code changes, not only when the new
  // answer arrives.
  expect(app.sees(/Nguyễn Hữu Phúc/)).toBe(false);
  await app.see('Mã không hợp lệ');
  await sendAndSee(app, 'Tạo đơn hàng thành công');
  // An invalid code does not keep the prescription from being sent; it is recorded with status 1
  // instead of 2.
  expect(recorded()).toMatchObject([{ doctor_id: 'BS0900', doctor_status: 1 }]);
});

test('a doctor who could not be checked is not called invalid, and is checked again', async () => {
  const app = await openForm();
  current.backend.fail(CHECK('BS1002'), 'offline');
  await app.type(DOCTOR, 'BS1002');
  await app.see(/Chưa kiểm tra được mã/);
  current.backend.mend();
  // The code is not touched again, so it is the sending itself that repeats the failed check, and
  // status 2 proves that it did.
  await sendAndSee(app, 'Tạo đơn hàng thành công');
  expect(recorded()).toMatchObject([{ doctor_id: 'BS1002', doctor_status: 2 }]);
});

test('a doctor who could not be checked is asked for again when the code is typed anew', async () => {
  const app = await openForm();
  current.backend.fail(CHECK('BS1002'), 'offline');
  await app.type(DOCTOR, 'BS1002');
  await app.see(/Chưa kiểm tra được mã/);
  current.backend.mend();
  // The code passes through another value, as when the last digit is deleted and typed again. The
  // failed check must not be remembered for the code that returns.
  await app.type(DOCTOR, 'BS100');
  await app.type(DOCTOR, 'BS1002');
  await app.see(/Trần Thị Kim Oanh/);
});

test('another photo is never sent under the address of the first', async () => {
  const app = await openForm();
  // The first photo is left alone; only the upload of the next one fails.
  current.backend.fail('POST /upload-service/upload/images', 'offline');
  givePhotos('khac.jpg');
  await app.tap('Tải lại ảnh');
  await app.tap('Thư viện');
  await app.see('Có lỗi xày ra vui lòng thử lại');
  await app.tap('Đóng');
  // Sending tries the new photo again and stops when that fails. Recording the prescription with
  // the first photo's address would be the mistake this test guards against.
  await sendAndSee(app, 'Có lỗi xày ra vui lòng thử lại');
  await app.tap('Đóng');
  expect(recorded()).toEqual([]);
  current.backend.mend();
  await sendAndSee(app, 'Tạo đơn hàng thành công');
  // Once uploads work, the same tap is enough, and the photo need not be chosen again.
  expect(recorded()).toMatchObject([{ image: expect.stringContaining('khac') }]);
});

test('who sends a photo that the service refuses is asked for another', async () => {
  const app = await openForm();
  // Here the service answers and refuses, unlike the test above where it cannot be reached. Trying
  // again would not help, so the sending asks for another photo.
  current.backend.fail('POST /upload-service/upload/images', 'errors');
  givePhotos('mờ.jpg');
  await app.tap('Tải lại ảnh');
  await app.tap('Thư viện');
  await app.see('Có lỗi xày ra vui lòng thử lại');
  await app.tap('Đóng');
  await sendAndSee(app, 'Bạn vui lòng tải lại hình ảnh');
  expect(recorded()).toEqual([]);
});

test('the end of the session, noticed late, takes the place of an open question', async () => {
  const app = await openForm();
  current.backend.fail(CHECK('BS1001'), 401);
  await app.type(DOCTOR, 'BS1001');
  await app.tap('Tải lại ảnh');
  // The choice of photo source must be open before the 401 is noticed; otherwise there would be no
  // question to replace.
  await app.see('Thư viện');
  await app.see(/Phiên làm việc hết hạn/);
  expect(app.sees('Thư viện')).toBe(false);
});

test('a photo alone is not given up without a question', async () => {
  // Opened directly and not by `openForm`, so that the photo is the only thing that could be lost.
  const app = await openScreen('ORDER_CREATE_NEW_SCREEN', { image: { uri: 'file:///toa-thuoc.jpg' } });
  await app.see('Gửi đơn thuốc');
  // The photo is on its way, and nothing is left meanwhile.
  await waitFor(() => expect(app.store.getState().app.busy).toHaveLength(0));
  await app.goBack();
  await app.see(/^Nội dung chưa lưu sẽ mất/);
});

test('a prescription whose answer gets lost is not recorded twice', async () => {
  const app = await openForm();
  // Only the answer to the creation is lost and the list can still be read, so the form finds its
  // prescription there and reports success.
  current.backend.fail(CREATE, 'lost');
  await sendAndSee(app, 'Tạo đơn hàng thành công');
  expect(recorded()).toHaveLength(1);
});

test('a prescription of the same receipt for another customer is not the one whose answer got lost', async () => {
  const { people } = current.backend.world;
  const app = await openForm();
  const online = global.fetch;
  global.fetch = (address, options) => {
    // Only the creation is caught; the upload of the photo is a POST too and has to get through.
    if (options?.method !== 'POST' || !String(address).endsWith('/prescriptions'))
      return online(address, options);
    const sent = JSON.parse(String(options.body)) as NewPrescription;
    const customer = { name: 'Hà', phone: '0901234567', note: '' };
    // The record keeps the order number that was sent but has another customer and image. The
    // form's own prescription never arrives, so finding this one must not count as success.
    prescriptionsOf(current.backend.world).add({ ...sent, customer, image: 'khac.jpg' }, people.pharmacist);
    return Promise.reject(new Error('Connection reset'));
  };
  // The receipt alone is not enough to recognise a prescription, so the form has to report the
  // connection error.
  await sendAndSee(app, 'Lỗi kết nối');
});

test('a form that stays open over the weekend knows on Monday what it has sent', async () => {
  const app = await openForm();
  await sendAndLoseSight(app);
  await app.tap('Đóng');
  current.backend.mend();
  // Three days later the lost prescription is no longer among those of the current day, and the
  // search for it must still reach back far enough.
  setToday(dayjs().add(3, 'day').toISOString());
  await sendAndSee(app, 'Tạo đơn hàng thành công');
  jest.useRealTimers();
  // The second sending recognised the first as recorded and reported success without adding
  // another.
  expect(recorded()).toHaveLength(1);
});

test('who changes a prescription after a lost answer hears that the former one was recorded', async () => {
  const app = await openForm();
  await sendAndLoseSight(app);
  await app.tap('Đóng');
  current.backend.mend();
  givePhotos('khac.jpg');
  await app.tap('Tải lại ảnh');
  await app.tap('Thư viện');
  // The content has changed, so the form may neither report this version as sent nor record it
  // unasked; it first tells that the former one arrived.
  await sendAndSee(app, /ở lần gửi trước/);
  await app.tap('Đóng');
  expect(recorded()).toHaveLength(1);
  // After that notice the question of the former one is settled, and the changed prescription is
  // recorded as a second one.
  await sendAndSee(app, 'Tạo đơn hàng thành công');
  expect(recorded()).toHaveLength(2);
});

test('a prescription that is written anew after the app ended, with another photo, is not recorded twice', async () => {
  const app = await openForm();
  // `findDone` belongs to the form that did the sending. Without it the entry tells only that a
  // try was lost, as after a restart.
  await sendAndLoseSight(app);
  // The next run knows that something was sent, and no more of it than that.
  for (const lost of lostTries.of('creation of prescription')) delete lost.findDone;
  current.backend.mend();

  // The same content with a newly taken photo: the photo's address cannot serve to recognise what
  // was sent before.
  const nextRun = await openForm('chup-lai.jpg');
  await sendAndSee(nextRun, /ở lần gửi trước/);
  expect(recorded()).toHaveLength(1);
});

test('a second prescription of the same receipt is not taken for the first', async () => {
  await sendAndSee(await openForm(), 'Tạo đơn hàng thành công');
  const next = await openForm('trang-hai.jpg');
  // The first prescription was answered, so nothing is in doubt. Now the second does not arrive,
  // although one that looks just like it, apart from the photo, is in the list.
  current.backend.fail(CREATE, 'offline', 1);
  // Success here would mean that the earlier prescription was taken for this one, and the second
  // page would be lost unnoticed.
  await sendAndSee(next, 'Lỗi kết nối');
  expect(recorded()).toHaveLength(1);
});

test('a prescription that was recorded before is not taken for the corrected one', async () => {
  const app = await openForm();
  await sendAndLoseSight(app);
  await app.tap('Đóng');
  current.backend.mend();
  await app.type('Nhập mã đơn hàng', 'HCM001-2');
  // The corrected number makes it another prescription, so the user first hears that the one with
  // the old number was recorded.
  await sendAndSee(app, /ở lần gửi trước/);
  await app.tap('Đóng');
  current.backend.fail(CREATE, 'offline', 1);
  // The one already recorded is 'HCM001-1'. It must not be taken as proof that the corrected
  // 'HCM001-2' arrived.
  await sendAndSee(app, /Lỗi kết nối/);
  expect(recorded()).toHaveLength(1);
});

test('what is read off the photo replaces typed products only if the user agrees', async () => {
  const app = await openForm();
  await app.tap('Tải dữ liệu');
  // "Giữ lại" keeps the typed products, so nothing that was read may show up.
  await app.tap('Giữ lại');
  expect(app.sees('Amoxicillin 500mg')).toBe(false);
  await app.tap('Tải dữ liệu');
  await app.tap('Thay');
  await app.see('Đọc đơn thuốc thành công');
  await app.tap('Đóng');
  await app.see(/Amoxicillin 500mg/);
  // An empty reading brings its own message and leaves the products as they are, without asking
  // whether to replace them.
  current.backend.fail('GET /order/prescriptions/reader', 'empty');
  await app.tap('Tải dữ liệu');
  await app.see('Không có sản phẩm gợi ý');
  await app.tap('Đóng');
  await app.see(/Amoxicillin 500mg/);
});
