/*
 * Checks a pharmacist in to a training class, checks them out again and fills in the rating form,
 * stopping at its send button. The order matters, because the check-out half relies on the
 * check-in made in the first half.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, tap, point } = await open({ signedInAs: 'pharmacist' });
  await tap('check_in/step_11', 'Xem thêm');
  await tap('check_in/step_12', 'Điểm danh đ.tạo');
  await tap('check_in/step_21', 'Mới');
  await tap('check_in/step_31', 'CHECK IN');
  await tap('check_in/step_32', 'Đồng ý');
  // The check-out button appearing shows that the check-in went through, so it is waited for
  // before leaving the class.
  await app.see('CHECK OUT');
  await app.goBack();

  await tap('check_out/step_21', 'Check out, hoàn thành lớp học!');
  await tap('check_out/step_22', 'Đồng ý');
  await tap('check_out/step_31', 'Đánh giá ngay');
  await app.type('Lý do nào để bạn cho mức điểm trên?', 'Giảng viên dễ hiểu');
  await app.type(
    'Để bạn giới thiệu chúng tôi với những người có liên quan khác, cải thiện quan trọng nhất chúng tôi cần thực hiện là gì ?',
    'Thêm thời gian thực hành',
  );
  await point('check_out/step_32', 'Gửi đánh giá');
};

export default walk;
