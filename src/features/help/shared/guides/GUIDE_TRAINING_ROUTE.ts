import { writeGuide } from './writeGuide';

export const GUIDE_TRAINING_ROUTE = writeGuide({
  module_name: 'Lộ trình đào tạo',
  des_1: 'Bạn xem mình cần học những chương trình nào và đã học đến đâu.',
  pictures: 'training_route',
  sections: [
    {
      title: 'Xem mình đã học đến đâu',
      pictures: 'progress',
      steps: [
        [{ text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Lộ trình đào tạo".' }],
        [
          {
            text: 'Chạm "Lộ trình học tập".',
            remark: 'Huy chương bên phải là những chương trình bạn đã học xong.',
          },
        ],
        [
          {
            text: 'Chạm một chương trình.',
            remark: 'Dưới tên là số môn bạn đã hoàn thành trên tổng số môn.',
          },
        ],
        ['Chạm một môn để xem điểm và những lần thi.'],
      ],
    },
    {
      title: 'Tìm lớp cho môn chưa học',
      pictures: 'classes',
      steps: [
        ['Trong chương trình, chạm "Chưa đào tạo".'],
        [{ text: 'Chạm "Danh sách lớp đang mở", rồi chọn lớp và đăng ký.' }],
      ],
    },
  ],
});
