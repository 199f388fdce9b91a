/*
 * Records a product close to its expiry date by scanning it as a pharmacist, then finds it again
 * in the scanned list and opens it for updating.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  // The barcode is set before the scanner is opened.
  await app.showToCamera('8936000000028');
  await app.tap('Xem thêm');
  await tap('record/step_11', 'Hàng cận date');
  await tap('record/step_21', 'Bắt đầu quét mã');
  await point('record/step_31', 'Số lượng, bắt buộc');
  await tap('record/step_32', 'Hoàn tất');
  await tap('record/step_41', 'Tiếp tục scan');

  await tap('history/step_21', 'Danh sách đã quét');
  await tap('history/step_22', 'Ibuprofen 400mg');
  await point('history/step_23', 'Cập nhật');
};

export default walk;
