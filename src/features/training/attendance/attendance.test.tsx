import { screen, waitFor } from '@testing-library/react-native';

import { trainingOf, type Registration } from '../../../../backend/features/training/createTraining';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

const current = withBackend();
const CHECK_IN = 'CheckInCourseGraphqlCheckInMutation';
const TODAY = 'CheckInCourseGraphqlTodayQuery';
const LEAVE = 'Check out, hoàn thành lớp học!';

/** What another phone of the same learner does. */
function checkInElsewhere(registration: Registration) {
  const checked_in_at = current.backend.world.now().format('YYYY-MM-DD HH:mm:ss');
  Object.assign(registration, { tracking_status: 'Checked In', checked_in_at });
}

/** Today's classes, with what the service holds of the one that the learner has not been to. */
async function open({ isIn = false } = {}) {
  const { world } = current.backend;
  const own = trainingOf(world).registrations.find(
    ({ attendee, course, tracking_status }) =>
      attendee === world.people.pharmacist &&
      tracking_status === 'Approved' &&
      course.start_time.startsWith(world.now().format('YYYY-MM-DD')),
  )!;
  if (isIn) checkInElsewhere(own);
  const app = await openScreen('ListCourseTodayScreen');
  await app.see(own.course.description);
  return {
    ...app,
    own,
    openDetail: () => app.tap(own.course.description),
    agree: async (button: string) => {
      await app.tap(button);
      await app.tap('Đồng ý');
    },
  };
}

/** Before its answer arrives. */
const whenSent = () =>
  waitFor(() => expect(current.backend.calls(CHECK_IN)).toHaveLength(1), { interval: 1 });

test('a learner comes to a class, leaves it and reviews it', async () => {
  const app = await open();
  await app.openDetail();
  await app.see('Chưa có hoạt động nào');
  await app.tap('CHECK IN');
  await app.see('Bạn có chắc chắn muốn check in lớp học này?');
  await app.tap('Hủy');
  expect(app.own.tracking_status).toBe('Approved');
  await app.agree('CHECK IN');
  await app.see('CHECK OUT');
  expect(app.own.tracking_status).toBe('Checked In');

  await app.goBack();
  await app.tap(LEAVE);
  await app.see('Bạn có chắc chắn muốn check out lớp học này?');
  await app.tap('Đồng ý');
  await app.tap('Đánh giá ngay');
  expect(app.own.tracking_status).toBe('Completed');
  // When the list opened, and once before and after each change.
  await waitFor(() => expect(current.backend.calls(TODAY)).toHaveLength(5));

  await app.type('Lý do nào để bạn cho mức điểm trên?', 'Dễ hiểu');
  await app.tap('Gửi đánh giá');
  expect(current.backend.calls('ReviewStoreCourseMutation')).toHaveLength(0);
  await app.type(/^Để bạn giới thiệu chúng tôi/, 'Thêm ví dụ');
  // Another phone of theirs.
  Object.assign(app.own, { rate: 7, reason: 'Dài', comment: 'Ngắn hơn' });
  await app.tap('Gửi đánh giá');
  await app.see(/^Đánh giá của bạn vừa được cập nhật ở nơi khác/);
  await app.tap('Đóng');
  current.backend.fail('ReviewStoreCourseMutation', 'nothing', 1);
  await app.tap('Gửi đánh giá');
  await app.see('Thao tác thành công');
  await app.tap('OK');
  await app.see('Khóa học hôm nay');
  expect(app.own).toMatchObject({ rate: 7, reason: 'Dễ hiểu', comment: 'Thêm ví dụ' });
  expect(app.sees(LEAVE)).toBe(false);
});

test('a check-in whose answer got lost is looked up, and not undone', async () => {
  const app = await open();
  await app.openDetail();
  current.backend.fail(CHECK_IN, 'lost', 1);
  await app.agree('CHECK IN');
  await app.see('CHECK OUT');
  expect(app.sees('Thông báo')).toBe(false);
  expect(app.own.tracking_status).toBe('Checked In');
});

test('where nobody could tell whether it was recorded, the next try finds out and sends nothing', async () => {
  const app = await open();
  await app.openDetail();
  current.backend.fail(CHECK_IN, 'lost', 1);
  await app.agree('CHECK IN');
  await whenSent();
  current.backend.fail(TODAY, 'offline');
  await app.see(/chưa rõ đã điểm danh hay chưa/);
  await app.tap('Đóng');

  current.backend.mend();
  await app.agree('CHECK IN');
  await app.see('CHECK OUT');
  expect(app.own.tracking_status).toBe('Checked In');
  expect(current.backend.calls(CHECK_IN)).toHaveLength(1);
});

test('an outdated "CHECK IN" does not check out', async () => {
  const app = await open();
  await app.openDetail();
  checkInElsewhere(app.own);
  await app.agree('CHECK IN');
  await app.see(/^Bạn đã check in lớp học này lúc/);
  expect(current.backend.calls(CHECK_IN)).toHaveLength(0);
});

test('a check-in that has become a check-out, because another phone was a moment faster, says so', async () => {
  const app = await open();
  await app.openDetail();
  current.backend.fail(CHECK_IN, { delay: 100 }, 1);
  await app.agree('CHECK IN');
  await whenSent();
  checkInElsewhere(app.own);
  await app.see(/^Bạn đã check out lớp học này lúc/);
});

test('who has checked out is not offered it again, even if the list can not be loaded then', async () => {
  const app = await open({ isIn: true });
  await app.agree(LEAVE);
  await whenSent();
  current.backend.fail(TODAY, 'offline');
  await app.see('Chúc mừng bạn đã hoàn thành lớp học');
  await app.tap('Hủy');
  await app.see('Lỗi kết nối');
  expect(app.sees(LEAVE)).toBe(false);
  expect(app.own.tracking_status).toBe('Completed');
});

test('who has forgotten to leave a class is offered the way out of the one that they came to last', async () => {
  const { now, people } = current.backend.world;
  const [forgotten, last] = trainingOf(current.backend.world).registrations.filter(
    ({ attendee }) => attendee === people.pharmacist,
  );
  const daysAgo = (days: number) => now().subtract(days, 'day').format('YYYY-MM-DD HH:mm:ss');
  Object.assign(forgotten!, { tracking_status: 'Checked In', checked_in_at: daysAgo(1) });
  forgotten!.course.start_time = daysAgo(1);
  checkInElsewhere(last!);
  last!.course.start_time = daysAgo(3);

  const app = await openScreen('ListCourseTodayScreen');
  await app.see(last!.course.description);
  await app.tap(LEAVE);
  await app.tap('Đồng ý');
  await app.see('Chúc mừng bạn đã hoàn thành lớp học');
  expect(last!.tracking_status).toBe('Completed');
});

test('what was typed into a review that has closed meanwhile is not shown as the review', async () => {
  const app = await open({ isIn: true });
  await app.agree(LEAVE);
  await app.tap('Hủy');
  await app.openDetail();
  await app.tap('ĐÁNH GIÁ');
  await app.type('Lý do nào để bạn cho mức điểm trên?', 'Dễ hiểu');
  await app.type(/^Để bạn giới thiệu chúng tôi/, 'Thêm ví dụ');
  // Another phone of theirs, and a week ago.
  Object.assign(app.own, { reason: 'Dài', comment: 'Ngắn hơn', checked_out_at: '2026-01-05 17:00:00' });
  await app.tap('Gửi đánh giá');
  await app.tap('Đóng');
  await app.see('Xem đánh giá khóa học');
  expect(screen.getByDisplayValue('Ngắn hơn')).toBeOnTheScreen();
  await app.goBack();
  await app.see('XEM ĐÁNH GIÁ');
});
