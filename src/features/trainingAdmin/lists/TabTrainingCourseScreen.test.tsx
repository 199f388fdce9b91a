/*
 * Runs the approval screens against a simulated backend, from the tap on a button to the request
 * sent and the record changed. The tests shape the backend's world first, open a screen, and then
 * check both what is seen and which variables went out. Several change a record or make a request
 * fail midway, to show that a decision is neither lost, nor sent twice, nor made over a
 * colleague's.
 */
import { waitFor } from '@testing-library/react-native';

import { BY_SUPERVISOR } from '@/config/trainingStatus';

import { manages } from '../../../../backend/features/leave/leaveRights';
import { trainingOf } from '../../../../backend/features/training/createTraining';
import { openScreen } from '../../../../jest/openScreen';
import { withBackend } from '../../../../jest/withBackend';

/**
 * Calls are looked up, and made to fail, by the name of their GraphQL operation, so these must
 * match the names in the queries.
 */
const LIST = 'StoreCourseRegistrationTrainingQuery';
const DECIDE = 'StoreCourseApproveDenyRegistrationMutation';

const current = withBackend('storeManager');
/**
 * The variables of every decision sent so far, in order: decisions()[1] belongs to the second
 * request.
 */
const decisions = () => current.backend.calls(DECIDE).map(({ variables }) => variables);
const searches = () => current.backend.calls(LIST).map(({ variables }) => variables);

/** So many registrations wait for the manager, and no others. */
function waiting(count: number) {
  const { world } = current.backend;
  // The filter gives a new array, so the splice below shortens this one and not the world's. The
  // records in it are still the world's own.
  const registrations = trainingOf(world).registrations.filter(
    ({ attendee, approvals }) =>
      manages(world.people.storeManager, attendee) && !approvals.includes(BY_SUPERVISOR),
  );
  // splice cuts off everything from index count on and returns it. Of five waiting and a count of
  // 1, four are denied here and the first is left to be returned.
  for (const other of registrations.splice(count)) other.tracking_status = 'Denied';
  return registrations;
}

/**
 * Ends on the decision screen of the only registration that waits.
 */
async function openWaiting() {
  const [registration] = waiting(1);
  const app = await openScreen('TabTrainingCourseScreen');
  await app.tap('Duyệt đăng ký');
  await app.see('Chương trình đào tạo');
  return { app, registration: registration! };
}

test('an approval takes the registration over to the approved ones', async () => {
  const { app, registration } = await openWaiting();
  // The same text stood on the card in the list; this tap is on the decision screen and sends the
  // approval.
  await app.tap('Duyệt đăng ký');
  await app.see('Duyệt đăng ký thành công');
  expect(decisions()).toEqual([{ course_attendee: registration.db_id, action: 'Approve' }]);
  await app.tap('Đóng');
  await app.see('Không có đăng ký nào chờ duyệt');
  await app.tap('Đã duyệt');
  await app.see(registration.course.subject.name);
});

test('an employee ID that came as a number finds the registration, too', async () => {
  const [registration] = waiting(1);
  const attendee = { employee_id: Number(registration!.attendee.employee_id) };
  // Only a few fields are filled in, and the employee's ID has another type than usual; the cast
  // lets such an item through.
  const item = { db_id: registration!.db_id, is_approved_supervisor: 0, attendee } as never;
  const app = await openScreen('ConfirmTrainingRegisterScreen', { item });
  await app.tap('Duyệt đăng ký');
  await app.see('Duyệt đăng ký thành công');
});

test('a denial needs a reason, which a refusal leaves in its dialog', async () => {
  const { app, registration } = await openWaiting();
  await app.tap('Từ chối');
  await app.tap('Gửi lý do');
  await app.see('Bạn phải nhập lý do');
  await app.type('Nhập nội dung tại đây', 'Trùng ca làm ');
  // Only the next decision fails, so that the second try can succeed.
  current.backend.fail(DECIDE, 'errors', 1);
  await app.tap('Gửi lý do');
  await app.see('Hệ thống đang bận, vui lòng thử lại sau');
  await app.tap('Đóng');
  // Nothing is typed again before this tap: the reason has to be still there after the refusal.
  await app.tap('Gửi lý do');
  await app.see('Gửi thành công');
  // The space at the end shows that the reason arrives just as it was typed.
  expect(registration).toMatchObject({ tracking_status: 'Denied', denial: 'Trùng ca làm ' });
});

test.each(['Duyệt đăng ký', 'Từ chối'])('"%s" counts once though its answer gets lost', async (button) => {
  const { app } = await openWaiting();
  // The decision is to reach the backend while its answer does not come back.
  current.backend.fail(DECIDE, 'lost');
  await app.tap(button);
  if (button === 'Từ chối') {
    await app.type('Nhập nội dung tại đây', 'Trùng ca làm');
    await app.tap('Gửi lý do');
  }
  // Fits the messages of both buttons, "Duyệt đăng ký thành công" and "Gửi thành công".
  await app.see(/ thành công$/);
  // Success must not be reached by sending the decision a second time.
  expect(decisions()).toHaveLength(1);
});

test('what a colleague has decided meanwhile stays as it is', async () => {
  const { app, registration } = await openWaiting();
  // Changed in the world alone; the app still shows the registration as waiting.
  registration.tracking_status = 'Denied';
  await app.tap('Duyệt đăng ký');
  await app.see('Đăng ký này không còn chờ duyệt.');
  // The colleague's decision is noticed before anything is sent.
  expect(decisions()).toEqual([]);
  await app.tap('Đóng');
  await app.see('Không có đăng ký nào chờ duyệt');
});

test('a look at the registration that has no answer does not mean that a colleague was faster', async () => {
  const { app, registration } = await openWaiting();
  // Set after the list was loaded, so it hits the look that is taken at the registration before a
  // decision goes out.
  current.backend.fail(LIST, 'ignored', 1);
  await app.tap('Duyệt đăng ký');
  await app.see('Xảy ra lỗi không xác định');
  await app.tap('Đóng');
  await app.tap('Duyệt đăng ký');
  await app.see('Duyệt đăng ký thành công');
  // One request in all, from the second tap: the first one stopped at the failed look.
  expect(decisions()).toEqual([{ course_attendee: registration.db_id, action: 'Approve' }]);
});

test('several registrations are approved at once, less those that a colleague was faster with', async () => {
  const [first, second, third] = waiting(3);
  const app = await openScreen('TabTrainingCourseScreen');
  await app.tap('Duyệt nhiều đăng ký');
  await app.see(first!.course.subject.name);
  await app.tap('Chọn tất cả');
  await app.see('Hủy chọn tất cả');
  // Happens after the ticks were set, so the app still asks for all three.
  second!.tracking_status = 'Denied';
  await app.tap('Duyệt đăng ký');
  // Three were ticked and two approved, which leaves the one that the message tells of.
  await app.see('Duyệt đăng ký thành công. 1 đăng ký khác không còn chờ duyệt.');
  expect(decisions()).toEqual([
    { course_attendee_multi: expect.arrayContaining([first!.db_id, third!.db_id]), action: 'Approve' },
  ]);
  await app.tap('Đóng');
  await app.see('Không có đăng ký nào chờ duyệt');
  // The tab's list was loaded before the approval; that it is empty now shows that it was
  // refreshed, too.
  await app.goBack();
  await app.see('Không có đăng ký nào chờ duyệt');
});

test('where only some of them were approved, the others alone still wait, and go out with the next try', async () => {
  const [first, second] = waiting(2);
  const app = await openScreen('ConfirmListTrainingScreen');
  await app.see(`Chọn ${first!.attendee.name}`);
  await app.tap('Chọn tất cả');
  // The delay keeps the first request open long enough to change the world under it.
  current.backend.fail(DECIDE, { delay: 100 }, 1);
  await app.tap('Duyệt đăng ký');
  // The approval below must come after the request has left; otherwise the registration would not
  // be among those asked for.
  await waitFor(() => expect(decisions()).toHaveLength(1));
  // The service gets to the first one, and then refuses.
  first!.approvals.push(BY_SUPERVISOR);
  await app.see('Đăng ký này đã được duyệt');
  await app.tap('Đóng');
  // A failed approval renews the list as well, so the one that did get approved disappears.
  await app.gone(`Chọn ${first!.attendee.name}`);
  // Nothing is ticked again: the tick of the second registration has outlived the failure.
  await app.tap('Duyệt đăng ký');
  await app.see('Duyệt đăng ký thành công');
  expect(decisions()[1]).toEqual({ course_attendee_multi: [second!.db_id], action: 'Approve' });
});

test('a single one that is ticked goes as a list of one', async () => {
  const [registration] = waiting(1);
  const app = await openScreen('ConfirmListTrainingScreen');
  await app.tap(`Chọn ${registration!.attendee.name}`);
  await app.tap('Duyệt đăng ký');
  await app.see('Duyệt đăng ký thành công');
  // This screen sends course_attendee_multi even for one, unlike the decision screen with its
  // course_attendee.
  expect(decisions()).toEqual([{ course_attendee_multi: [registration!.db_id], action: 'Approve' }]);
});

test('a filter holds for both tabs, until it is taken back', async () => {
  const app = await openScreen('TabTrainingCourseScreen');
  await app.tap('Bộ lọc');
  await app.tap('Môn học: Tất cả');
  await app.tap('Bảo quản thuốc theo GPP');
  await app.tap('Tư vấn thuốc tim mạch');
  // Narrowing the picker's list must not drop what was picked before, so two subjects are still
  // counted afterwards.
  await app.type('Nhập tên để tìm kiếm....', 'gpp');
  await app.goBack();
  await app.see('Đã chọn 2 môn học');
  await app.type('Giáo viên', 'Thủy');
  await app.tap('Áp dụng');
  await app.tap('Đã duyệt');
  const filter = {
    course: [],
    attendee: [],
    subject: [expect.any(Number), expect.any(Number)],
    subject_level: [],
    trainer_like: 'Thủy',
  };
  // The first search is the unfiltered one made on opening. After it there is one for each tab,
  // both with the same filter.
  await waitFor(() =>
    expect(searches().slice(1)).toEqual([
      { ...filter, tracking_status: 'Registered', page: 1, limit: 50 },
      { ...filter, tracking_status: 'Approved', page: 1, limit: 50 },
    ]),
  );

  await app.tap('Bộ lọc');
  // Resets the draft only. As it is left without being applied, the two subjects are there again
  // when the filter is opened anew.
  await app.tap('Thiết lập lại');
  await app.see('Môn học: Tất cả');
  await app.goBack();
  await app.tap('Bộ lọc');
  await app.see('Đã chọn 2 môn học');
});

test('a search finds registrations whatever has become of them', async () => {
  const [registration] = waiting(1);
  const app = await openScreen('TabTrainingCourseScreen');
  await app.tap('Nhập tên hoặc ID để tìm kiếm học viên…');
  await app.type('Nhập tên hoặc ID để tìm kiếm học viên…', registration!.attendee.employee_id);
  // The same employee has approved registrations besides the waiting one, and the search brings
  // both.
  await app.see('ĐÃ DUYỆT');
  expect(searches().at(-1)).toEqual({
    page: 1,
    limit: 20,
    employee_name_like: registration!.attendee.employee_id,
  });
  // The first tap opens the registration found, the second approves it.
  await app.tap('Duyệt đăng ký');
  await app.tap('Duyệt đăng ký');
  await app.tap('Đóng');
  // The results were refreshed, so no card offers an approval any more.
  await app.gone('Duyệt đăng ký');
  await app.goBack();
  await app.see('Không có đăng ký nào chờ duyệt');
});
