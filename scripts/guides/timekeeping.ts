import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await tap('create/step_11', 'Chấm công');
  await tap('create/step_21', 'BẮT ĐẦU');
  await tap('create/step_22', 'Đồng ý');

  await app.see('Đang trong ca');
  await tap('create/step_31', 'KẾT THÚC');
  await app.page.getByRole('checkbox', { name: 'Hết ca làm việc' }).tap();
  await tap('create/step_32', 'Xác nhận');
  await tap('create/step_33', 'Đồng ý');
  await app.see('BẮT ĐẦU');
  await point('view/step_21', 'Ca làm việc');

  await tap('history/step_21', 'Lịch sử');
  await point('history/step_23', 'Lịch làm việc theo tháng');
  await tap('history/step_22', '03-03-2026');
};

export default walk;
