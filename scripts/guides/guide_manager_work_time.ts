import type { GuideWalk } from './GuideWalk';

const reason = 'Máy hết pin nên em kết thúc ca trễ';

const walk: GuideWalk = async (open) => {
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
