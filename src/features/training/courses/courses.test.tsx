import dayjs from 'dayjs';

import { createAppStore } from '@/data/createAppStore';

import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();

test('all classes are narrowed by their review and by whole days', async () => {
  const app = await openScreen('ListAllCourseScreen', { returnFromAllCourse: () => {} });
  await app.see('Mới');
  await app.tap('Bộ lọc');
  await app.tap('Đã đánh giá');
  await app.tap('Từ ngày');
  await app.tap('Chọn');
  await app.tap('Đến ngày');
  await app.tap('Chọn');
  await app.tap('Áp dụng bộ lọc');
  await app.see('Không tìm thấy kết quả');
  expect(current.backend.calls('CheckInCourseGraphqlListAllCourseQuery').at(-1)!.variables).toMatchObject({
    reviewed: 1,
    date_greater_than_equal: dayjs().startOf('day').toISOString(),
    date_less_than_equal: dayjs().endOf('day').toISOString(),
  });
});

test('the profile has a badge for each completed programme, and the ways to the rest', async () => {
  const app = await openScreen('PROFILE_TRAIN_SCREEN', undefined, createAppStore());
  await app.see('Hội nhập nhân viên mới');
  expect(app.sees('Dược sĩ tư vấn')).toBe(false);
  await app.tap('Đăng ký và Duyệt');
  await app.tap(/^Tôi là người\s+đăng ký$/);
  expect(app.topRoute().routeName).toBe('TabTrainingRegisterScreen');
});
