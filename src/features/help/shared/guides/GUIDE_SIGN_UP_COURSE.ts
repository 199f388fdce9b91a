import { writeGuide } from './writeGuide';

export const GUIDE_SIGN_UP_COURSE = writeGuide({
  module_name: 'Đăng ký khoá học',
  des_1: 'Bạn đăng ký lớp học đang mở và theo dõi việc duyệt đăng ký.',
  pictures: 'guide_sign_up_course',
  sections: [
    {
      title: 'Duyệt đăng ký',
      pictures: 'duyet',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm".', 'Chạm "Đăng ký khoá học".', 'Chạm "Tôi là người duyệt đăng ký".'],
        [
          {
            text: 'Mục "Chưa duyệt" có những đăng ký đang chờ bạn. Chạm "Duyệt đăng ký" trên thẻ của nhân viên.',
            remark: 'Danh sách dài? Bạn tìm theo tên hoặc ID, hoặc dùng bộ lọc ở góc trên.',
          },
        ],
        [
          {
            text: 'Xem lớp học, rồi chạm "Duyệt đăng ký".',
            remark: 'Nếu nhân viên chưa thể đi học, chạm "Từ chối" và nhập lý do.',
          },
        ],
        [
          'Để duyệt nhiều người một lần, chạm "Duyệt nhiều đăng ký".',
          'Đánh dấu từng người, hoặc chạm "Chọn tất cả".',
          'Chạm "Duyệt đăng ký".',
        ],
        ['Để biết ngày nào có ai đi học, chạm "Xem lịch đào tạo".'],
      ],
    },
  ],
});
