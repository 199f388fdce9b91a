/*
 * Opens a finished audit as a store manager and goes down to one shelf, pointing at a product and
 * the accept button, then opens another product to show its scans.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'storeManager' });
  await app.tap('Xem thêm');
  await tap('confirm/step_11', 'Xác nhận k.toán');
  await tap('confirm/step_21', 'Xong');
  await tap('confirm/step_31', 'Quầy thuốc kê đơn');
  await point('confirm/step_41', 'P00002');
  await point('confirm/step_42', 'Chấp nhận');
  await tap('scans/step_11', 'Ibuprofen 400mg');
  await point('scans/step_21', 'Vỉ');
};

export default walk;
