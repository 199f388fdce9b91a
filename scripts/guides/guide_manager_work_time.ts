/*
 * Shows work time from both sides: a store manager corrects an absent day for someone else, then a
 * pharmacist asks for one of their own days to be confirmed. The sessions are separate and each
 * gives its own reason.
 */
import type { GuideWalk } from './GuideWalk';

/**
 * Typed into the request and then looked up as text after sending, so both uses must match.
 */
const reason = 'Máy hết pin nên em kết thúc ca trễ';

const walk: GuideWalk = async (open) => {
  const manager = await open({ signedInAs: 'storeManager' });
  await manager.tap('manager/step_11', 'Xem thêm');
  await manager.tap('manager/step_12', 'Quản lý giờ làm');
  await manager.tap('manager/step_21', 'thứ ba, 3 tháng 3: 2 ca, Vắng mặt');
  await manager.tap('manager/step_31', 'Xác nhận');
  await manager.app.type('Nhập lý do', 'Đã xem camera, có đi làm');
  await manager.tap('manager/step_41', 'Xác Nhận');
  await manager.point('manager/step_51', 'Hoàn thành');

  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await tap('staff/step_11', 'Chấm công');
  await tap('staff/step_21', 'Lịch sử');
  await tap('staff/step_31', '26-02-2026');
  await tap('staff/step_41', 'Gửi yêu cầu xác nhận');
  await app.type('Nhập lý do', reason);
  await tap('staff/step_51', 'Xác Nhận');
  await point('staff/step_61', reason);
};

export default walk;
