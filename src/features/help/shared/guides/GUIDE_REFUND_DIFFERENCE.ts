/*
 * Builds the guide for viewing a store's price difference refunds by month and week, with a second
 * section for looking at another store.
 */
import { writeGuide } from './writeGuide';

/**
 * Switching stores here does not change the store the reader is working in, and the remark says
 * so. Blank weeks are explained as weeks without figures, so they are not read as zero.
 */
export const GUIDE_REFUND_DIFFERENCE = writeGuide({
  module_name: 'Hoàn tiền chênh lệch',
  des_1: 'Bạn xem số tiền chênh lệch giá mà cửa hàng được hoàn, theo tháng và theo tuần.',
  pictures: 'refunds',
  sections: [
    {
      title: 'Xem tiền của một tháng',
      pictures: 'month',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "Hoàn tiền chênh lệch".'],
        [
          'Chạm "Chọn tháng".',
          {
            text: 'Chọn một tháng, rồi chạm "OK".',
            remark: 'Muốn xem năm khác, bạn chạm "Trước" hoặc "Sau".',
          },
        ],
        [
          {
            text: 'Xem tiền của cả tháng và của từng tuần.',
            remark: 'Tuần để trống là tuần chưa có số liệu.',
          },
        ],
      ],
    },
    {
      title: 'Xem cửa hàng khác',
      pictures: 'store',
      steps: [
        [
          { text: 'Chạm "CẬP NHẬT".', remark: 'Cửa hàng bạn đang làm việc không thay đổi.' },
          'Nhập mã cửa hàng, rồi chạm cửa hàng tìm được.',
        ],
      ],
    },
  ],
});
