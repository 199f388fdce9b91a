/*
 * Shows warehouse requests from the store's side and then the warehouse's. The pharmacist creates
 * a request with photos, cancels that same request, tries the filter and opens the rating form.
 * The warehouse worker then receives a different request and takes it as far as the completion
 * form.
 */
import type { GuideWalk } from './GuideWalk';

/**
 * Typed as the new request's content and later tapped in the list to open that request for
 * cancelling.
 */
const problem = 'Thiếu 2 hộp sữa so với phiếu giao';
/** What a store has already sent. */
const waiting = 'ITRF10482236 - Hàng đã nhận nhưng phiếu chưa hoàn tất trên máy';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('create/step_11', 'Kho TLQ');
  await tap('create/step_21', 'Tạo yêu cầu');
  // Both photos are supplied before the library is opened.
  app.givePhotos('Thùng hàng', 'Phiếu giao');
  await app.tap('Bấm vào đây để đăng hình yêu cầu');
  await app.tap('Thư viện');
  await app.type('Nhập nội dung yêu cầu', problem);
  await point('create/step_31', 'Xem ảnh 1');
  await app.tap('Chọn yêu cầu');
  await tap('create/step_32', 'Giao thiếu hàng');
  await tap('create/step_33', 'Gửi Yêu cầu');
  await app.tap('OK');

  // The request just sent is found by its own text, so the cancellation does not touch the others.
  await tap('cancel/step_21', problem);
  await tap('cancel/step_31', 'Thêm lựa chọn');
  await tap('cancel/step_32', 'Huỷ Yêu cầu');
  await tap('cancel/step_41', 'Đồng ý');
  await app.tap('OK');

  await tap('search/step_21', 'Bộ lọc');
  await tap('search/step_31', 'Lọc dữ liệu');

  await tap('rate/step_21', 'Hoàn Thành');
  await tap('rate/step_31', 'Đánh giá');
  await point('rate/step_41', 'Gửi đánh giá WH');

  const worker = await open({ signedInAs: 'warehouse' });
  await worker.app.tap('Xem thêm');
  await worker.app.tap('Kho TLQ');
  // Switches the worker's list to one status. The fixed pause gives the list time to change, so
  // that the next tap does not meet the previous status's rows.
  const showOnly = async (status: string) => {
    await worker.app.page.getByRole('radio', { name: status }).tap();
    await worker.app.page.waitForTimeout(1000);
  };
  await showOnly('Yêu Cầu Mới');
  await worker.tap('handle/step_12', waiting);
  await worker.app.tap('Thêm lựa chọn');
  await worker.tap('handle/step_21', 'Tiếp nhận');
  // The menu and the form both have a button with this label; the wait makes sure the form is open
  // before the second tap.
  await worker.app.see('Thời gian dự kiến thực hiện');
  await worker.tap('handle/step_22', 'Tiếp nhận');
  await worker.app.tap('OK');
  // Receiving the request moves it to another status, so the walk changes tabs to find it again.
  await showOnly('Đã Tiếp Nhận');
  await worker.app.tap(waiting);
  await worker.app.tap('Thêm lựa chọn');
  await worker.tap('handle/step_31', 'Hoàn Thành');
  // Waits for the completion form before pointing at its confirm button.
  await worker.app.see('Chi phí');
  await worker.point('handle/step_32', 'Xác nhận');
};

export default walk;
