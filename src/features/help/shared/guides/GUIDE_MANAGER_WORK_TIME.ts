/*
 * Builds the help guide for confirming shifts marked absent or incomplete. Its two sections are
 * two sides of one exchange: staff send a reason in the second, and the manager's confirmation in
 * the first answers it.
 */
import { writeGuide } from './writeGuide';

/**
 * Each inner array in steps is one numbered step. The manager's first step holds two taps, so
 * picking a calendar day is step 2, not 3.
 */
export const GUIDE_MANAGER_WORK_TIME = writeGuide({
  module_name: 'Quản lý giờ làm',
  des_1:
    'Bạn đã đi làm nhưng ca ghi "Vắng mặt" hoặc "Chưa hoàn thành"? Bạn gửi lý do, quản lý sẽ xác nhận ca đó.',
  pictures: 'guide_manager_work_time',
  sections: [
    {
      title: 'Quản lý xác nhận ca làm',
      pictures: 'manager',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm".', 'Chạm "Quản lý giờ làm".'],
        [
          {
            text: 'Lịch đánh dấu những ngày có ca chờ bạn xác nhận. Chạm một ngày.',
            remark: 'Để thấy mọi ca, chạm nút lọc và bỏ chọn "Ca yêu cầu cần duyệt".',
          },
        ],
        ['Xem lý do của nhân viên, rồi chạm "Xác nhận".'],
        ['Nhập lý do của bạn, rồi chạm "Xác Nhận".'],
        ['Khi thẻ ca ghi "Hoàn thành", ca đó đã được tính công.'],
      ],
    },
    {
      title: 'Nhân viên gửi yêu cầu xác nhận',
      pictures: 'staff',
      steps: [
        ['Ở trang chủ, chạm "Chấm công".'],
        ['Chạm "Lịch sử".'],
        ['Chạm ca làm cần xác nhận.'],
        ['Chạm "Gửi yêu cầu xác nhận".'],
        ['Nhập lý do, rồi chạm "Xác Nhận".'],
        ['Khi lý do hiện trên thẻ ca, yêu cầu đã được gửi. Câu trả lời của quản lý cũng sẽ hiện ở đây.'],
      ],
    },
  ],
});
