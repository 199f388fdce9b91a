/*
 * Covers POSM from several tiles as a pharmacist: replacing a picture, asking for repairs, adding
 * real photos, sticking on codes and creating a new picture. It then hands open to a second walk,
 * which receives and reports POSM as a store manager. Several parts stop at a pointed button and
 * go back before the next tile.
 */
import type { GuideWalk } from './GuideWalk';

/** What only managers are shown. */
const receiveAndReport: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'storeManager' });
  await app.tap('Xem thêm');
  await tap('receive/step_11', 'Xác nhận POSM');
  await tap('receive/step_21', 'Vitasona - Đề kháng khoẻ mùa lạnh');
  await tap('receive/step_22', 'Xác nhận');
  await app.see('Lịch sử');
  await app.type('Nhập số lượng vừa nhận', '2');
  await point('receive/step_31', 'Số lượng phân bổ');
  // The photo is supplied before the camera is opened, and the wait further down confirms that it
  // was attached.
  app.givePhotos('Poster A1');
  await tap('receive/step_32', 'Chạm vào đây để thêm ảnh');
  await app.tap('Máy ảnh');
  await app.see('Xem ảnh 1');
  await point('receive/step_33', 'Xác nhận');
  await app.goBack();
  // Leaving the filled form raises a question; once it is agreed to, two more steps back lead to
  // the tile needed for the report.
  await app.tap('Đồng ý');
  await app.goBack();
  await app.goBack();

  await tap('report/step_11', 'Report POSM');
  await point('report/step_21', 'Hộp đèn mặt tiền');
};

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  // Shows a QR code, waits for the location it opens, then calls the camera again with no code, so
  // that the same code is not left in front of it for later scans.
  const scan = async (code: string) => {
    await app.showToCamera(code, 'QRCode');
    await app.see('Vị trí POSM');
    await app.showToCamera();
  };

  await app.tap('Xem thêm');
  await tap('place/step_11', 'POSM new');
  await scan('HCM001-VT01');
  await tap('place/step_31', 'Thay ảnh');
  // Supplied before the new picture is taken.
  app.givePhotos('Hộp đèn mặt tiền');
  await app.tap('Chụp ảnh mới');
  await point('place/step_32', 'Width');
  await point('place/step_33', 'Xác nhận');
  await tap('repair/step_12', 'Bảo trì');
  await point('repair/step_13', 'Bấm vào đây để đăng hình yêu cầu');
  // The repair form is left unsent, which returns to the same location for the real photo part.
  await app.goBack();
  await tap('real/step_12', 'Ảnh thực tế');
  await point('real/step_21', 'Chụp ảnh');
  await app.goBack();
  await app.tap('Đồng ý');
  await app.goBack();

  await tap('check/step_11', 'POSM');
  await point('check/step_21', 'Nhập mã POSM ');
  // A second location is used here, one that still needs its code and its POSM stuck on.
  await scan('HCM001-VT02');
  await tap('check/step_31', 'Dán qrcode');
  await app.tap('OK');
  await tap('check/step_41', 'Dán posm');
  app.givePhotos('POSM đã dán');
  await app.tap('Chụp ảnh');
  await tap('check/step_42', 'Đăng');
  await app.tap('OK');
  // Runs before step_51, so the step names do not give the order here.
  await point('check/step_61', 'Gỡ posm');
  await app.tap('Ảnh thực tế');
  // The tap above opens the view and this points at the same label within it.
  await point('check/step_51', 'Ảnh thực tế');
  await app.goBack();
  await app.goBack();

  await tap('create/step_11', 'Tạo hình POSM');
  await tap('create/step_12', 'Chụp hình POSM');
  // This code is shown without the scan helper, as the walk goes on to a photo instead of an
  // existing location.
  await app.showToCamera('HCM001-VT03', 'QRCode');
  app.givePhotos('Poster Tết');
  await app.tap('Chạm vào đây để thêm ảnh POSM');
  await app.tap('Máy ảnh');
  await app.type('Tên, bắt buộc', 'Poster Tết');
  await point('create/step_22', 'Lưu');

  // Runs last and opens its own session, so the manager's steps do not depend on the pharmacist's
  // screen.
  await receiveAndReport(open);
};

export default walk;
