/*
 * Builds the guide for recording competitors' shelf prices. One section runs from scanning a
 * product to confirming its prices, and the other corrects or deletes an entry that is already in
 * the list.
 */
import { writeGuide } from './writeGuide';

/**
 * A line is a plain string until it needs a hint; then it becomes an object with text and remark.
 * Competitor and address share one step because the address belongs to the competitor just chosen,
 * so the first section has six steps but seven lines.
 */
export const GUIDE_MARKET_PRICE = writeGuide({
  module_name: 'Giá thị trường',
  des_1: 'Bạn ghi lại giá bán của đối thủ cho từng sản phẩm.',
  pictures: 'market_price',
  sections: [
    {
      title: 'Khảo sát giá của một sản phẩm',
      pictures: 'create',
      steps: [
        [
          {
            text: 'Ở trang chủ, chạm "Giá thị trường".',
            remark: 'Nếu không thấy, chạm "Xem thêm" trước.',
          },
        ],
        ['Chạm nút dấu cộng.'],
        [
          {
            text: 'Quét mã của sản phẩm.',
            remark: 'Không có sản phẩm trong tay thì chạm "Tìm sản phẩm" để tìm theo tên hoặc mã SKU.',
          },
        ],
        [
          {
            text: 'Nhập giá của đối thủ cho từng đơn vị bạn thấy trên kệ.',
            remark:
              'Có giá khuyến mãi thì chạm "Giá khuyến mãi" rồi nhập. Đơn vị nào không thấy giá thì để trống.',
          },
        ],
        [
          'Chọn đối thủ.',
          {
            text: 'Chạm "Địa chỉ", nhập địa chỉ của cửa hàng đó rồi chạm "Tạo địa chỉ mới".',
            remark: 'Lần sau, ứng dụng điền sẵn đối thủ và địa chỉ này.',
          },
        ],
        ['Chạm "Xác nhận", rồi "Đồng ý".'],
      ],
    },
    {
      title: 'Sửa hoặc xoá giá đã ghi',
      pictures: 'edit',
      steps: [
        ['Trong danh sách, chạm giá cần sửa.'],
        [
          {
            text: 'Nhập lại cho đúng, rồi chạm "Cập nhật".',
            remark: 'Muốn xoá thì chạm nút thùng rác ở danh sách.',
          },
        ],
      ],
    },
  ],
});
