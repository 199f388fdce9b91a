import { writeGuide } from './writeGuide';

export const GUIDE_STORE_INFOMATION = writeGuide({
  module_name: 'Thông tin CH',
  des_1: 'Bạn xem doanh số và các thông tin khác của cửa hàng.',
  pictures: 'reports',
  sections: [
    {
      title: 'Xem doanh số cửa hàng',
      pictures: 'store',
      steps: [
        [
          {
            text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Thông tin CH".',
            remark: 'Bạn thấy ngay doanh số của cửa hàng đang chọn ở trang chủ.',
          },
        ],
        [
          'Để xem cửa hàng khác, chạm "Nhập mã cửa hàng".',
          'Nhập một phần của mã, rồi chạm cửa hàng cần xem.',
        ],
      ],
    },
  ],
});
