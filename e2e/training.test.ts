import { trainingOf } from '../backend/features/training/createTraining';
import type { AppPage } from './harness/AppPage';
import { appTest } from './harness/appTest';

/** Touches the button of one card, where others have the same. */
const tapBelow = (app: AppPage, title: string, button: string) =>
  app.find(title).locator(`xpath=following::*[text()="${button}"][1]`).tap();

appTest(
  'an employee registers for a class, is approved with others, comes to it and reviews it',
  async ({ backend: { world }, openApp }) => {
    const subject = 'Giao tiếp tại quầy';
    const course = trainingOf(world).courses.find(
      ({ subject: { name }, start_time }) =>
        name === subject && start_time.startsWith(world.now().format('YYYY-MM-DD')),
    )!;

    const learner = await openApp({ signedInAs: 'pharmacist' });
    await learner.tap('Xem thêm');
    await learner.tap('Đăng ký khoá học');
    await learner.tap('Tôi là người đăng ký');
    await learner.see(subject);
    await tapBelow(learner, subject, 'Danh sách lớp đang mở');
    await learner.see(course.description);
    await tapBelow(learner, course.description, 'Đăng ký');
    await learner.tap('Xác nhận');
    await learner.see('Thao tác thành công');
    await learner.tap('OK');
    await learner.goBack();

    const supervisor = await openApp({ signedInAs: 'storeManager' });
    await supervisor.tap('Xem thêm');
    await supervisor.tap('Đăng ký khoá học');
    await supervisor.tap('Tôi là người duyệt đăng ký');
    await supervisor.tap('Duyệt nhiều đăng ký');
    await supervisor.see(subject);
    await supervisor.tap('Chọn tất cả');
    await supervisor.tap('Duyệt đăng ký');
    await supervisor.see('Duyệt đăng ký thành công');

    await learner.tap('Điểm danh đ.tạo');
    await learner.tap(course.description);
    await learner.tap('CHECK IN');
    await learner.tap('Đồng ý');
    await learner.tap('CHECK OUT');
    await learner.tap('Đồng ý');
    await learner.tap('Đánh giá ngay');
    await learner.type('Lý do nào để bạn cho mức điểm trên?', 'Giảng viên dễ hiểu');
    await learner.type(
      'Để bạn giới thiệu chúng tôi với những người có liên quan khác, cải thiện quan trọng nhất chúng tôi cần thực hiện là gì ?',
      'Thêm thời gian thực hành',
    );
    await learner.tap('Gửi đánh giá');
    await learner.see('Thao tác thành công');

    const registration = trainingOf(world).registrations.find(
      ({ attendee, course: attended }) => attendee === world.people.pharmacist && attended === course,
    );
    expect(registration).toMatchObject({
      tracking_status: 'Completed',
      rate: 10,
      reason: 'Giảng viên dễ hiểu',
    });
  },
);
