/*
 * Tours support hotline requests by status: filtering, commenting, editing, cancelling, rating,
 * confirming products, adding goods photos and creating a request. A pharmacist does all of this
 * in one long session, so each part has to leave the list ready for the next tab. A second
 * session, signed in as warehouse, then receives a request and completes it.
 */
import type { AppPage } from '../../e2e/harness/AppPage';
import type { GuideWalk } from './GuideWalk';

/** The first request at the status whose tab was touched. */
const openFirst = async ({ page }: AppPage) => {
  // A fixed pause lets the list change to the touched status; without it the tap could open a
  // request from the tab before.
  await page.waitForTimeout(1000);
  // The exact match skips longer texts that merely contain the store code, and the visible filter
  // skips matches that are not on show.
  await page.getByText('HCM001', { exact: true }).locator('visible=true').first().tap();
};

const walk: GuideWalk = async (open) => {
  const { app, point, tap } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('detail/step_11', 'Store Support Hotline');
  await tap('filter/step_21', 'Bộ lọc');
  await tap('filter/step_31', 'Lọc dữ liệu');

  // Among new requests, only the tabs name another status.
  await app.page.getByRole('radio', { name: 'Yêu Cầu Mới' }).tap();
  await tap('detail/step_12', 'Khách chuyển khoản hai lần cho một đơn');
  await app.type('Nhận xét…', 'Khách đang chờ tại quầy');
  await tap('detail/step_21', 'Gửi');
  // The count of one shows that the comment was saved before the history is pointed at.
  await app.see('Bình luận (1)');
  await point('detail/step_22', 'Lịch sử');

  await app.tap('Thêm lựa chọn');
  await tap('edit/step_11', 'Chỉnh sửa');
  await app.type('Nhập ghi chú...', 'Khách quay lại lúc 17 giờ');
  await tap('edit/step_12', 'Xác nhận');
  await app.tap('OK');
  // The menu is opened a second time, since choosing the edit entry used up the first opening.
  await app.tap('Thêm lựa chọn');
  await tap('cancel/step_11', 'Huỷ Yêu cầu');
  await point('cancel/step_12', 'Đồng ý');
  // Declines the cancellation, as this part shows the question without going through with it.
  await app.tap('Không');
  await app.goBack();

  await app.tap('Hoàn Thành');
  // Nobody has rated this one yet.
  await app.tap('ITRF10481907 - Cửa hàng gửi nhầm lô, xin huỷ phiếu chuyển');
  await tap('rate/step_11', 'Đánh giá');
  await point('rate/step_12', 'Gửi đánh giá Hotline');
  // Two steps back, one for the rating and one for the request beneath it, return to the tabs.
  for (let layer = 0; layer < 2; layer++) await app.goBack();

  await tap('products/step_11', 'Đã Kiểm Tra');
  await openFirst(app);
  await point('products/step_21', 'Store xác nhận, bắt buộc');
  await point('products/step_22', 'Xác nhận');
  await app.goBack();

  await tap('goods/step_11', 'Đã Đặt Hàng');
  await openFirst(app);
  await tap('goods/step_21', 'Bấm vào đây để đăng hình yêu cầu');
  await app.see('Thêm ảnh');
  await point('goods/step_22', 'Lưu');
  await app.goBack();
  // Going back from the photo step brings up a question that must be agreed to before the request
  // itself can be left.
  await app.tap('Đồng ý');
  await app.goBack();

  await tap('create/step_11', 'Report OOS');
  await tap('create/step_12', 'Tạo yêu cầu');
  await point('create/step_21', 'Thêm sản phẩm');
  await app.type('Nhập nội dung yêu cầu', 'Khách hỏi nhiều nhưng kệ đã trống');
  await app.tap('Chọn yêu cầu');
  await app.tap('Hết hàng');
  // Points at the chosen type after it has been picked, so the field shows its value.
  await point('create/step_22', 'Hết hàng');
  await point('create/step_23', 'Gửi Yêu cầu');

  const helper = await open({ signedInAs: 'warehouse' });
  // Opens the new requests by route name instead of through the tiles.
  await helper.app.open('HOTLINE_REQUEST_LIST_NEW_SCREEN');
  await openFirst(helper.app);
  await helper.tap('action/step_11', 'Thêm lựa chọn');
  await helper.tap('action/step_21', 'Tiếp nhận');
  // The menu entry and the form's button share one label. Waiting for the form's expected time
  // field keeps the second tap from falling on the menu.
  await helper.app.see('Thời gian dự kiến thực hiện');
  await helper.tap('action/step_22', 'Tiếp nhận');
  await helper.app.tap('OK');
  await helper.app.tap('Thêm lựa chọn');
  await helper.tap('action/step_31', 'Hoàn Thành');
  // The cost field shows that the completion form is open before its confirm button is pointed at.
  await helper.app.see('Chi phí');
  await helper.point('action/step_32', 'Xác nhận');
};

export default walk;
