import { writeGuide } from './writeGuide';

export const GUIDE_VOUCHER = writeGuide({
  module_name: 'Kích hoạt voucher',
  des_1: 'Bạn kích hoạt voucher giấy cho khách bằng số điện thoại của họ.',
  pictures: 'voucher',
  sections: [
    {
      title: 'Kích hoạt một voucher',
      pictures: 'activate',
      steps: [
        [{ text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Kích hoạt voucher".' }],
        ['Đưa mã trên voucher vào khung.'],
        [
          'Nhập số điện thoại của khách.',
          {
            text: 'Chạm "ACTIVE".',
            remark: 'Khi ứng dụng báo "Đã kích hoạt thành công", bạn quét được voucher tiếp theo.',
          },
        ],
      ],
    },
  ],
});
