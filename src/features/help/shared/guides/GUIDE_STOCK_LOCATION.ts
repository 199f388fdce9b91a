/*
 * Builds the guide for checking that products are where the warehouse records say. Warehouse staff
 * report a wrong place or quantity in the first section, and auditors resolve those reports in the
 * second.
 */
import { writeGuide } from './writeGuide';

/**
 * Both sections open with this text, but "check" passes openFeature.text alone while "audit"
 * passes the whole object. The picture path names the first image of "check", so only "audit"
 * needs it spelled out.
 */
const openFeature = {
  text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Stock Location".',
  picture: 'check/step_11',
};

/**
 * Nothing is submitted when the product matches the screen; the report lines apply only to a
 * mismatch.
 */
export const GUIDE_STOCK_LOCATION = writeGuide({
  module_name: 'Stock location',
  des_1: 'Bạn kiểm tra sản phẩm có nằm đúng vị trí đã ghi trong kho hay không.',
  pictures: 'stock_location',
  sections: [
    {
      title: 'Nhân viên kho',
      pictures: 'check',
      steps: [
        [openFeature.text],
        [
          {
            text: 'Chạm "Nhân viên kho".',
            remark: 'Nếu ứng dụng không hỏi, bạn vào thẳng danh sách sản phẩm.',
          },
        ],
        ['Chạm "Scan".', 'Chạm "Bắt đầu quét mã", rồi quét mã trên gói hàng.'],
        [
          {
            text: 'Chọn vị trí bạn đang đứng trong danh sách.',
            remark: 'Hoặc đóng danh sách, chạm "Bắt đầu quét mã" lần nữa và quét mã trên kệ.',
          },
        ],
        [
          {
            text: 'Hàng không có ở đây thì chạm "Ghi nhận sai vị trí". Thừa hay thiếu thì chạm "Ghi nhận sai số lượng".',
            remark: 'Đúng như màn hình thì không cần làm gì. Chạm mũi tên để quét gói tiếp theo.',
          },
          'Ghi điều bạn thấy, rồi chạm "Gửi".',
        ],
      ],
    },
    {
      title: 'Audit',
      pictures: 'audit',
      steps: [
        [openFeature],
        ['Chạm "Nhân viên audit".'],
        ['Chạm "Chưa cập nhật" để xem các lỗi đang chờ.'],
        ['Chạm một dòng để xem sản phẩm và ghi chú của nhân viên kho.'],
        [
          {
            text: 'Khi đã chỉnh lại tồn kho, chạm "Xác nhận đã cập nhật".',
            remark: 'Nút "Xác nhận đã cập nhật tất cả" trong danh sách xác nhận mọi dòng đang hiện.',
          },
        ],
      ],
    },
  ],
});
