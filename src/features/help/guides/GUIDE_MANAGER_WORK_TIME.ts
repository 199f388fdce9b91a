/*
 * Explains how an employee asks for a shift to be confirmed when it was recorded as absent or too
 * short, in one topic of six steps.
 */
import { writeGuide } from './writeGuide';

/**
 * The text speaks to the employee, despite the name. The folder 'guide_manager_work_time' also
 * serves the FAQ topic on visits, which takes a picture from its 'manager' subfolder.
 */
export const GUIDE_MANAGER_WORK_TIME = writeGuide({
  module_name: 'Quản lý giờ làm',
  des_1:
    'Ca làm ghi vắng mặt hoặc thiếu giờ, dù bạn đã đi làm? Bạn gửi lý do, và quản lý xác nhận ca đó cho bạn.',
  pictures: 'guide_manager_work_time',
  sections: [
    {
      title: 'Nhân viên gửi yêu cầu xác nhận',
      pictures: 'staff',
      steps: [
        ['Ở trang chủ, chạm "Chấm công".'],
        ['Chạm "Lịch sử".'],
        ['Chạm ca làm cần xác nhận.'],
        ['Chạm "Gửi yêu cầu xác nhận".'],
        ['Nhập lý do, rồi chạm "Xác Nhận".'],
        ['Lý do hiện trên thẻ ca là yêu cầu đã được gửi. Câu trả lời của quản lý cũng hiện ở đây.'],
      ],
    },
  ],
});
