/*
 * Shows an area manager's work history, moving from the check-in list to the check-out list and
 * ending at the date picker.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { tap, point } = await open({ signedInAs: 'areaManager' });
  await tap('check/step_11', 'Xem thêm');
  await tap('check/step_12', 'Lịch sử làm việc');
  await tap('check/step_21', 'Check in');
  await tap('check/step_31', 'Check out');
  await point('check/step_32', 'Chọn ngày');
};

export default walk;
