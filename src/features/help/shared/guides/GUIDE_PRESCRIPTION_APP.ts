/*
 * Builds the guide for saving a customer's paper prescription and finding it again later. The
 * first section follows the form from photo to submission, and the second searches the saved
 * entries. Both begin from the same home screen line, which is shared as one object.
 */
import { writeGuide } from './writeGuide';

const openFromHome = {
  text: 'Ở trang chủ, chạm "Tạo đơn thuốc mới".',
  remark: 'Nếu không thấy, chạm "Xem thêm" trước.',
  picture: 'create/step_11',
};

/**
 * The "create" section groups ten lines into four steps: photo, order and doctor, medicines,
 * customer. Medicines that could not be sold are still listed, with a reason, so the entry matches
 * the paper and not just the sale.
 */
export const GUIDE_PRESCRIPTION_APP = writeGuide({
  module_name: 'Đơn thuốc',
  des_1: 'Bạn lưu đơn thuốc giấy của khách cùng những thuốc đã bán theo đơn.',
  pictures: 'prescription',
  sections: [
    {
      title: 'Lưu một đơn thuốc',
      pictures: 'create',
      steps: [
        [
          openFromHome,
          {
            text: 'Chạm nút bút chì, rồi chụp đơn thuốc.',
            remark: 'Chụp thẳng, đủ sáng, thấy cả tờ đơn. Bạn cũng có thể lấy ảnh trong thư viện.',
          },
        ],
        [
          'Nhập mã đơn hàng trên hoá đơn, hoặc chạm "Quét mã".',
          {
            text: 'Nhập mã hoặc số điện thoại của bác sĩ.',
            remark: 'Đợi một chút: dưới ô sẽ hiện tên bác sĩ. Hãy so với tên trên đơn.',
          },
        ],
        [
          {
            text: 'Chạm "Chỉnh sửa" để ghi các thuốc trên đơn.',
            remark: '"Tải dữ liệu" dưới ảnh đọc sẵn tên thuốc giúp bạn. Hãy kiểm tra lại từng dòng.',
          },
          'Chạm dấu cộng, rồi chạm ô SKU để tìm thuốc.',
          'Nhập số lượng và chọn đơn vị.',
          {
            text: 'Ghi đủ các thuốc thì chạm "Xác nhận".',
            remark: 'Thuốc không bán được cũng ghi vào, kèm lý do.',
          },
        ],
        [
          'Nhập số điện thoại và họ tên khách.',
          {
            text: 'Chạm "Gửi đơn thuốc".',
            remark: 'Khi hiện "Tạo đơn hàng thành công", đơn đã được lưu.',
          },
        ],
      ],
    },
    {
      title: 'Tìm lại đơn thuốc',
      pictures: 'view',
      steps: [
        [openFromHome],
        [
          'Tìm theo tên khách, số điện thoại hoặc mã đơn hàng.',
          'Chạm nút lọc để tìm theo cửa hàng, ngày, mã SKU, hoặc chỉ xem đơn của bạn.',
        ],
        ['Chạm một đơn để xem ảnh, bác sĩ và các thuốc.'],
      ],
    },
  ],
});
