import { waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';

import { vaccinationsOf } from '../../../../backend/features/vaccination/vaccinationsOf';
import { openScreen } from '../../../../jest/openScreen';
import { givePhotos } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const SAVE = 'POST /vacxin/api/v1/vaccine/new';
const READ = 'GET /vacxin/api/v1/vaccines';

/** Has two doses on record. */
const current = withBackend();

const stored = () => {
  const { world } = current.backend;
  return vaccinationsOf(world).records.get(world.people.pharmacist.employee_id)!;
};

async function openForm() {
  const app = await openScreen('INFO_VACXIN_SCREEN');
  await app.see('Đã Tiêm Mũi 2');
  await app.tap('Cập nhật thông tin tiêm vaccine');
  await app.see('Trạm Y tế Phường Bến Thành');
  return app;
}

async function addDose(app: Awaited<ReturnType<typeof openForm>>) {
  await app.tap('Thêm mũi tiêm');
  await app.type('Địa điểm', 'Bệnh viện Quận 4');
  await app.tap('Loại Vaccine mũi 3: Chọn Loại vaccine mũi 3');
  await app.tap('Moderna');
  await app.tap('Cập nhật');
}

test('a new dose joins those on record, which go back as they came, though the answer got lost', async () => {
  const before = structuredClone(stored().injectionVaccineInfo);
  const app = await openForm();
  await addDose(app);
  await app.tap('Xác nhận');
  await app.see('Bạn chưa điền đầy đủ thông tin các mũi');
  await app.tap('Đồng ý');
  await app.tap('Thời gian tiêm mũi 3: Chọn thời gian tiêm mũi 3');
  await app.tap('Chọn');

  current.backend.fail(SAVE, 'lost', 1);
  await app.tap('Xác nhận');
  await app.see('Bạn đã cập nhật thành công');
  await app.tap('OK');
  await app.see('Đã Tiêm Mũi 3');
  const today = new Date();
  today.setHours(0, 0, 0, 0);
  expect(stored().injectionVaccineInfo).toEqual([
    ...before,
    { address: 'Bệnh viện Quận 4', type: 'Moderna', idType: 'V3', date: today.toISOString() },
  ]);
  expect(current.backend.calls(SAVE)).toHaveLength(1);
});

test('a refusal is no success, and the form keeps what was typed', async () => {
  const app = await openForm();
  await app.type('Nếu chưa tiêm vui lòng ghi lý do', 'Đang mang thai');
  current.backend.fail(SAVE, 'errors', 1);
  await app.tap('Xác nhận');
  await app.see('Hệ thống đang bận, vui lòng thử lại sau');
  await app.tap('Đóng');
  await app.tap('Xác nhận');
  await app.see('Bạn đã cập nhật thành công');
  expect(stored().reason).toBe('Đang mang thai');
});

test('an answer that says nothing is no success where nothing was saved', async () => {
  const app = await openForm();
  await app.tap('Tôi là F0 đã khỏi bệnh');
  current.backend.fail(SAVE, 'ignored', 1);
  await app.tap('Xác nhận');
  await app.see('Xảy ra lỗi không xác định');
  await app.tap('Đóng');
  current.backend.fail(SAVE, 'nothing', 1);
  await app.tap('Xác nhận');
  await app.see('Bạn đã cập nhật thành công');
  expect(stored().isSickCovid).toBe(true);
});

test('a record that could not be read is neither "not vaccinated" nor an empty form', async () => {
  current.backend.fail(READ, 'offline');
  const app = await openScreen('INFO_VACXIN_SCREEN');
  await app.see('Lỗi kết nối');
  expect(app.sees('Chưa tiêm Vaccine')).toBe(false);
  await app.tap('Cập nhật thông tin tiêm vaccine');
  await app.see('Lỗi kết nối');
  expect(app.sees('Xác nhận')).toBe(false);
  current.backend.mend();
  await app.tap('Thử lại');
  await app.see('Xác nhận');
});

test('nothing is saved over what was changed elsewhere meanwhile', async () => {
  const app = await openForm();
  await app.tap('Tôi là F0 đã khỏi bệnh');
  stored().injectionVaccineInfo[1]!.address = 'Trạm Y tế Phường 4';
  await app.tap('Xác nhận');
  await app.see(/^Thông tin tiêm của bạn vừa được cập nhật ở nơi khác/);
  await app.tap('Đóng');
  await app.see('Trạm Y tế Phường 4');
  await app.tap('Xác nhận');
  await app.see('Bạn đã cập nhật thành công');
  expect(stored()).toMatchObject({ isSickCovid: true, healingDay: null });
});

test('who corrects what was saved after all is told so, and not that it was saved elsewhere', async () => {
  const app = await openForm();
  await app.type('Nếu chưa tiêm vui lòng ghi lý do', 'Đang mang thai');
  current.backend.fail(SAVE, 'lost', 1);
  await app.tap('Xác nhận');
  while (current.backend.calls(SAVE).length === 0) await new Promise(setImmediate);
  current.backend.fail(READ, 'offline');
  await app.see(/chưa rõ đã gửi được hay chưa/);
  await app.tap('Đóng');
  await app.type('Nếu chưa tiêm vui lòng ghi lý do', 'Đang sốt');
  // The form and the page below it have tried in vain to show what was saved.
  const asked = 6;
  await waitFor(() => expect(current.backend.calls(READ)).toHaveLength(asked));
  current.backend.mend();
  await app.tap('Xác nhận');
  // From then on the service is slow, and the next tap doesn't wait for it.
  while (current.backend.calls(READ).length === asked) await new Promise(setImmediate);
  current.backend.fail(READ, { late: 1000 }, 1);
  await app.see(/^Nội dung của lần gửi trước đã được ghi nhận/);
  await app.tap('Đóng');
  await app.tap('Xác nhận');
  await app.see('Bạn đã cập nhật thành công');
  expect(stored().reason).toBe('Đang sốt');
});

test('a dose that has reached the record meanwhile is not added a second time', async () => {
  const app = await openForm();
  await addDose(app);
  await app.tap('Thời gian tiêm mũi 3: Chọn thời gian tiêm mũi 3');
  await app.tap('Chọn');
  const date = dayjs().startOf('day').toISOString();
  stored().injectionVaccineInfo.push({ address: 'BỆNH VIỆN QUẬN 4', type: 'Moderna', date });
  await app.tap('Xác nhận');
  await app.see(/^Thông tin tiêm của bạn vừa được cập nhật ở nơi khác/);
  await app.tap('Đóng');
  await app.gone('Xoá mũi 3');
  await app.tap('Xác nhận');
  await app.see('Bạn đã cập nhật thành công');
  expect(stored().injectionVaccineInfo).toHaveLength(3);
});

test('no photo is taken in vain, and a proof that is taken out again is not saved', async () => {
  const app = await openForm();
  await app.tap('Thêm mũi tiêm');
  await app.tap('Chọn ảnh');
  await app.see('Bạn chưa điền đầy đủ thông tin các mũi');
  await app.tap('Đồng ý');
  await app.tap('Xoá mũi 3');

  givePhotos('mot.jpg', 'hai.jpg');
  await app.tap('Chọn ảnh');
  await app.tap('Thư viện');
  await app.see('Xem ảnh 2');
  await app.tap('Xoá ảnh');
  await app.gone('Xem ảnh 2');
  await app.tap('Xác nhận');
  await app.see('Bạn đã cập nhật thành công');
  expect(stored().images.map(({ originalName }) => originalName)).toEqual(['giay-xac-nhan.jpg', 'mot.jpg']);
});

test('proofs are saved in the order in which they are shown, whichever arrives first', async () => {
  const app = await openForm();
  current.backend.fail('POST /vacxin/api/v1/multiple-file-upload', { delay: 300 }, 1);
  givePhotos('mot.jpg', 'hai.jpg');
  await app.tap('Chọn ảnh');
  await app.tap('Thư viện');
  await app.see('Xem ảnh 2');
  await app.tap('Xác nhận');
  await app.see('Bạn đã cập nhật thành công');
  expect(stored().images.map(({ originalName }) => originalName)).toEqual([
    'giay-xac-nhan.jpg',
    'mot.jpg',
    'hai.jpg',
  ]);
});

test('a proof that the service has not taken over is said to be missing', async () => {
  const app = await openForm();
  current.backend.fail('POST /vacxin/api/v1/multiple-file-upload', 'ignored', 1);
  givePhotos('mot.jpg');
  await app.tap('Chọn ảnh');
  await app.tap('Thư viện');
  await app.see('Tải ảnh lên không thành công, vui lòng thử lại');
});

test('the phone’s way back asks as soon as there is something to lose, and not before', async () => {
  const app = await openForm();
  await app.goBack();
  await app.tap('Cập nhật thông tin tiêm vaccine');
  await app.tap('Tôi là F0 đã khỏi bệnh');
  await app.goBack();
  await app.see('Chưa xác nhận hoàn tất, bạn có muốn thoát không?');
  await app.tap('Ở lại');
  await app.tap('Hủy');
  await app.tap('Thoát');
  await app.see('Đã Tiêm Mũi 2');
});
