/*
 * Builds the guide for finding nearby stores that stock everything a customer needs, as one
 * section from product search to store details.
 */
import { writeGuide } from './writeGuide';

/**
 * The remark on quantity sends the reader back to steps 2 and 3, the search box and the scan, by
 * number. Adding, removing or reordering groups before it makes that remark point at the wrong
 * steps.
 */
export const GUIDE_NEAR_STORE = writeGuide({
  module_name: 'Tìm cửa hàng gần nhất',
  des_1: 'Bạn tìm những cửa hàng gần nhất còn đủ các sản phẩm khách cần.',
  pictures: 'near_store',
  sections: [
    {
      title: 'Tìm cửa hàng còn đủ hàng',
      pictures: 'find',
      steps: [
        [
          {
            text: 'Ở trang chủ, chạm "Tìm tồn kho lân cận".',
            remark: 'Nếu không thấy, chạm "Xem thêm" trước.',
          },
        ],
        ['Chạm ô "Nhập mã SKU hoặc tên sản phẩm".'],
        [
          {
            text: 'Quét mã của sản phẩm.',
            remark: 'Không có sản phẩm trong tay thì chạm ô tìm kiếm để tìm theo tên.',
          },
        ],
        [
          {
            text: 'Chọn đơn vị và số lượng khách cần.',
            remark: 'Khách cần nhiều sản phẩm thì lặp lại bước 2 và bước 3.',
          },
        ],
        ['Chạm "Tìm kiếm cửa hàng gần nhất".'],
        ['Xem địa chỉ, điện thoại, số tồn và khoảng cách của từng cửa hàng.'],
      ],
    },
  ],
});
