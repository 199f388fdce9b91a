/*
 * Follows a leave request through its life: a pharmacist creates one, looks at both ways to cancel
 * it and adds a certificate, then a store manager approves requests and certificates. The cancel,
 * certificate and approval buttons are pointed at, so those requests keep their state while the
 * walk goes on.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const own = await open({ signedInAs: 'pharmacist' });
  await own.app.tap('Xem thêm');
  await own.tap('create/step_11', 'Nghỉ phép');
  await own.app.see('phép năm nay');
  await own.tap('create/step_12', 'Tạo đơn nghỉ phép');
  await own.tap('create/step_21', 'Loại nghỉ phép, bắt buộc: Chọn loại nghỉ phép');
  await own.app.tap('Phép năm');
  // The label includes the date already filled in, 4 March; the taps below move the end of the
  // leave to 5 March.
  await own.tap('create/step_22', 'Đến ngày, bắt buộc: 04-03-2026');
  await own.app.tap('thứ năm, 5 tháng 3');
  await own.app.tap('Chọn');
  // Typing the employee number brings up the matching colleague, who is then picked by number and
  // name.
  await own.app.type('Người thay thế', '10006');
  await own.tap('create/step_23', '10006 - Phạm Quốc Bảo');
  await own.tap('create/step_24', 'Gửi đơn');
  await own.app.tap('OK');

  await own.point('cancel/step_11', 'HUỶ');
  // Opens the first request on show whose status is exactly new. The cancel button inside it is
  // written differently from the one in the list.
  await own.app.page.getByText('Mới', { exact: true }).locator('visible=true').first().tap();
  await own.point('cancel/step_12', 'Huỷ');
  await own.app.goBack();

  await own.tap('certificate/step_11', 'XÁC THỰC');
  await own.app.tap('Đồng ý');
  // The certificate photo has to be supplied before the library is opened.
  own.app.givePhotos('Giấy chứng nhận');
  await own.app.tap('Thư viện');
  await own.point('certificate/step_21', 'Gửi xác thực');

  const manager = await open({ signedInAs: 'storeManager' });
  await manager.app.tap('Xem thêm');
  await manager.app.tap('Nghỉ phép');
  await manager.tap('approve/step_11', 'Xét duyệt');
  // Of this employee, one request alone waits for this manager.
  await manager.app.tap('Bộ lọc');
  // The same number as the colleague picked as the substitute above.
  await manager.app.type('Mã nhân viên', '10006');
  await manager.app.tap('Mới');
  await manager.app.tap('Áp dụng bộ lọc');
  await manager.tap('approve/step_12', 'Thêm lựa chọn');
  await manager.point('approve/step_13', 'Chấp nhận đơn xin phép');
  await manager.app.tap('Đóng');
  // Opens one leave request directly by its id, which the certificate approval needs, instead of
  // searching for it in the list.
  await manager.app.open('ManageDayOffDetailScreen', '{ db_id: 1005 }');
  await manager.tap('approve/step_21', 'Chờ xác thực');
  await manager.point('approve/step_22', 'Chấp nhận');
};

export default walk;
