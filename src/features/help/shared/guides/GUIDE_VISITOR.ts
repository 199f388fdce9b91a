import { writeGuide } from './writeGuide';

export const GUIDE_VISITOR = writeGuide({
  module_name: 'Visitor',
  des_1: 'Bạn đăng ký khách đến làm việc và ghi nhận khi khách ra về.',
  pictures: 'visitors',
  sections: [
    {
      title: 'Đăng ký khách',
      pictures: 'register',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "Visitor".', 'Chạm nút dấu cộng.'],
        [
          'Chụp ảnh khách.',
          {
            text: 'Nhập họ tên, công ty, người cần gặp, rồi chọn thời gian vào và khu vực.',
            remark: 'Thời gian vào là lúc này, hoặc muộn hơn nếu khách hẹn trước.',
          },
          'Chạm "Lưu".',
        ],
      ],
    },
    {
      title: 'Ghi nhận khách ra về',
      pictures: 'leave',
      steps: [
        [
          {
            text: 'Trong danh sách, chạm tên khách.',
            remark: 'Mục "Đã vào" chỉ hiện những khách còn ở bên trong.',
          },
          { text: 'Chạm "Check out".', remark: 'Ứng dụng ghi lại giờ ra về là lúc bạn chạm.' },
        ],
      ],
    },
    {
      title: 'Tìm khách theo ngày giờ',
      pictures: 'filter',
      steps: [
        [
          'Chạm nút lọc ở góc trên bên phải.',
          {
            text: 'Chọn khách vào từ lúc nào đến lúc nào, rồi chạm "Áp dụng".',
            remark: 'Muốn xem lại tất cả, mở bộ lọc, chạm "Reset" rồi "Áp dụng".',
          },
        ],
      ],
    },
  ],
});
