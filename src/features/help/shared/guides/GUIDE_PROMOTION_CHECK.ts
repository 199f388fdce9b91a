/*
 * Builds the guide for confirming which POSM, promotional goods and gifts have reached the store.
 * Its three sections follow the same pattern of opening an item's details, ticking lines and
 * confirming.
 */
import { writeGuide } from './writeGuide';

/**
 * The tick changes meaning between sections. For POSM and promotions the reader ticks what has
 * arrived, but for gifts the reader ticks what has not, and the button becomes "Chưa nhận". Keep
 * each tick line paired with its button when editing or copying a section.
 */
export const GUIDE_PROMOTION_CHECK = writeGuide({
  module_name: 'Kiểm tra khuyên mãi',
  des_1: 'Bạn xem POSM, hàng khuyến mãi và quà tặng mà cửa hàng được giao, rồi xác nhận đã nhận hay chưa.',
  pictures: 'promotion_check',
  sections: [
    {
      title: 'POSM',
      pictures: 'posm',
      steps: [
        [
          {
            text: 'Tìm danh mục, rồi chạm "Chi tiết hạng mục".',
            remark: 'Chạm nút lọc để tìm theo trạng thái và ngày.',
          },
        ],
        ['Đánh dấu những hạng mục đã đến.'],
        [
          {
            text: 'Chạm "Đã nhận", rồi chạm "OK".',
            remark: 'Hạng mục đã xác nhận thì không đánh dấu lại được.',
          },
        ],
      ],
    },
    {
      title: 'Khuyến mãi',
      pictures: 'promotion',
      steps: [
        ['Chạm "Khuyến mãi", rồi chạm "Chi tiết hạng mục".'],
        ['So "Số lượng còn lại" với "Số lượng tối thiểu" của từng sản phẩm.'],
        ['Đánh dấu hàng đã đến, rồi chạm "Đã nhận".'],
      ],
    },
    {
      title: 'Quà tặng',
      pictures: 'gift',
      steps: [
        ['Chạm "Quà tặng", rồi chạm "Chi tiết hạng mục".'],
        ['Quà chưa đến thì đánh dấu.'],
        [
          {
            text: 'Chạm "Chưa nhận", rồi chạm "OK".',
            remark: 'Hệ thống gửi mail báo cho bộ phận phụ trách. Trạng thái của hạng mục không đổi.',
          },
        ],
      ],
    },
  ],
});
