/*
 * Builds the guide for class registration, covering both the learner and the approver. The
 * learner's path runs through the first two sections, registering and then following the approval
 * and timetable; the third is the approver's side of the same request.
 */
import { writeGuide } from './writeGuide';

/**
 * The first and third sections share two opening taps and part at the third, where the reader
 * picks a role. A successful submission is only pending: the second section says both Supervisor
 * and Training must approve before the learner may join. In the approver's section, step 4 is an
 * alternative to steps 2 and 3 for handling several people at once, not a continuation of them.
 */
export const GUIDE_SIGN_UP_COURSE = writeGuide({
  module_name: 'Đăng ký khoá học',
  des_1: 'Bạn đăng ký lớp học đang mở và theo dõi việc duyệt đăng ký.',
  pictures: 'guide_sign_up_course',
  sections: [
    {
      title: 'Đăng ký lớp học',
      pictures: 'dang_ky',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm".', 'Chạm "Đăng ký khoá học".', 'Chạm "Tôi là người đăng ký".'],
        [
          {
            text: 'Mục "Danh sách lớp" có những môn bạn cần học. Chạm "Danh sách lớp đang mở" của môn bạn chọn.',
            remark: 'Môn có nhãn "MÔN BẮT BUỘC" cần học xong trước hạn chót.',
          },
          'Xem ngày học và giảng viên, rồi chạm "Đăng ký" ở lớp phù hợp.',
          {
            text: 'Chạm "Xác nhận".',
            remark: 'Khi ứng dụng báo "Thao tác thành công", đăng ký của bạn đang chờ duyệt.',
          },
        ],
      ],
    },
    {
      title: 'Theo dõi đăng ký và lịch học',
      pictures: 'theo_doi',
      steps: [
        [
          {
            text: 'Chạm "Tình trạng đăng ký" để xem ai đã duyệt đăng ký của bạn.',
            remark: 'Bạn được vào lớp khi cả quản lý (Supervisor) và phòng đào tạo (Training) đã duyệt.',
          },
          'Chạm "Đã hoàn thành" để xem những môn đã học.',
        ],
        [
          'Chạm "Xem lịch học" để xem các lớp của bạn theo tháng.',
          {
            text: 'Chạm một lớp để xem chi tiết và điểm danh khi đến lớp.',
            remark: 'Thích xem trên lịch? Chạm "Xem Calendar".',
          },
        ],
      ],
    },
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
