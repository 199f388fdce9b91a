/*
 * Explains how to record attendance at a training class, on arrival and on leaving, and how to
 * rate the class. The two topics share their opening step, as both start from the home screen.
 */
import { writeGuide } from './writeGuide';

/**
 * This is a whole step with two instructions, so it goes into steps without further brackets. Both
 * pictures name the 'check_in' folder, which keeps them valid in the 'check_out' topic.
 */
const openFromHome = [
  { text: 'Ở trang chủ, chạm "Xem thêm".', picture: 'check_in/step_11' },
  { text: 'Chạm "Điểm danh đ.tạo".', picture: 'check_in/step_12' },
];

/**
 * Checking out has to happen before leaving the class, whereas the rating can wait.
 */
export const GUIDE_DIEM_DANH_DAO_TAO = writeGuide({
  module_name: 'Điểm danh khoá học',
  des_1: 'Bạn điểm danh lúc vào lớp và lúc ra về, rồi đánh giá buổi học.',
  pictures: 'diem_danh_dao_tao',
  sections: [
    {
      title: 'Check in khoá học',
      pictures: 'check_in',
      steps: [
        openFromHome,
        [
          {
            text: 'Khi đã đến nơi học, chạm lớp học của bạn.',
            remark: 'Không thấy lớp? Hãy bật định vị, rồi kéo danh sách xuống để tải lại.',
          },
        ],
        [
          'Chạm "CHECK IN".',
          { text: 'Chạm "Đồng ý".', remark: 'Khi nút đổi thành "CHECK OUT", bạn đã được điểm danh.' },
        ],
      ],
    },
    {
      title: 'Check out khoá học',
      pictures: 'check_out',
      steps: [
        openFromHome,
        ['Khi tan học, chạm "Check out, hoàn thành lớp học!" trước khi ra về.', 'Chạm "Đồng ý".'],
        [
          {
            text: 'Chạm "Đánh giá ngay".',
            remark: 'Bạn cũng có thể đánh giá sau: chạm "ĐÁNH GIÁ" trên thẻ của lớp học.',
          },
          'Chọn điểm, trả lời hai câu hỏi, rồi chạm "Gửi đánh giá".',
        ],
      ],
    },
  ],
});
