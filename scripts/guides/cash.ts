/*
 * Takes a store manager through one cash collection order after another: creating one, handing
 * #1024 over to a delivery partner, and starting to cancel an order. The parts share one session,
 * so each has to return to the list before the next can find its order there.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'storeManager' });
  await app.tap('Xem thêm');
  await tap('create/step_11', 'Đơn thu hộ');
  await tap('create/step_21', 'Tạo đơn');
  await tap('create/step_31', 'Mã cửa hàng, bắt buộc: Chọn cửa hàng');
  await app.type('Nhập mã cửa hàng', 'HCM001');
  await app.tap('HCM001');
  await app.type('Doanh thu (gồm ĐHOL thu từ khách):', '5200000');
  await point('create/step_32', 'Doanh thu (gồm ĐHOL thu từ khách):');
  // The notes add up to the revenue typed above: 10 × 500,000 + 2 × 100,000 = 5,200,000.
  await app.type('Số tờ 500,000', '10');
  await app.type('Số tờ 100,000', '2');
  await point('create/step_41', 'Số tờ 500,000');
  await tap('create/step_51', 'Tạo đơn ngay');
  await tap('create/step_61', 'Tiếp tục');

  await tap('hand_over/step_11', '#1024');
  await tap('hand_over/step_21', 'Hoàn tất');
  await tap('hand_over/step_31', 'Đối tác :, bắt buộc: Chọn đối tác');
  await app.tap('Giao Nhanh 24');
  await tap('hand_over/step_32', 'Tài xế :, bắt buộc: Chọn tài xế');
  await app.tap('Nguyễn Văn Tài');
  await tap('hand_over/step_41', 'Chụp biên bản giao tiền');
  await app.tap('Chụp ảnh');
  await app.tap('Dùng ảnh này');
  // The photo has to be attached before the walk shows the finished form.
  await app.see('Xem ảnh 1');
  await point('hand_over/step_51', 'Hoàn thành đơn');
  await app.goBack();
  await app.tap('Đồng ý');
  await app.goBack();

  await app.type('Tìm kiếm mã đơn', '1024');
  // #1001 does not match the search for 1024, so its disappearance shows that the filter has been
  // applied. Without this wait the cancel button could be looked for in the unfiltered list.
  await app.page.getByText('#1001').waitFor({ state: 'hidden' });
  await tap('cancel/step_11', 'Huỷ đơn');
  await app.type('Nêu lý do huỷ đơn', 'Nhập nhầm ngày doanh thu');
  await point('cancel/step_21', 'Ok');
};

export default walk;
