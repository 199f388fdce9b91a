/*
 * Explains how a store checks the counted quantities of an audit, area by area, and accepts or
 * rejects them. A second topic shows how the quantity of a single product came about, scan by
 * scan.
 */
import { writeGuide } from './writeGuide';

/**
 * Looking through the products comes before the answer within the same step, since the answer
 * cannot be changed later. The second topic starts inside an area, so it relies on the reader
 * having followed the first topic that far.
 */
export const GUIDE_CONFIRM_AUDIT = writeGuide({
  module_name: 'Xác nhận kiểm toán',
  des_1: 'Bạn xem kết quả kiểm kê của từng vùng trong kỳ kiểm toán, rồi chấp nhận hoặc từ chối.',
  pictures: 'confirm_audit',
  sections: [
    {
      title: 'Xác nhận một vùng',
      pictures: 'confirm',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "Xác nhận k.toán".'],
        [
          {
            text: 'Xem đã đúng cửa hàng chưa, rồi chạm "Xong".',
            remark: 'Muốn chọn cửa hàng khác thì chạm ô "Chọn cửa hàng".',
          },
        ],
        [{ text: 'Chạm một vùng có dấu màu cam.', remark: 'Màu cam nghĩa là vùng đang chờ bạn xác nhận.' }],
        [
          {
            text: 'Xem số lượng của từng sản phẩm.',
            remark: 'Mã màu đỏ là sản phẩm cần đếm lại, mã màu xanh lá là đã sửa.',
          },
          {
            text: 'Chạm "Chấp nhận" hoặc "Từ chối", rồi chạm "Đồng ý".',
            remark: 'Sau đó bạn không đổi lại được.',
          },
        ],
      ],
    },
    {
      title: 'Xem một sản phẩm được đếm thế nào',
      pictures: 'scans',
      steps: [
        ['Chạm sản phẩm trong vùng.'],
        [
          {
            text: 'Chạm đơn vị bạn muốn xem.',
            remark: 'Mỗi dòng là một lần quét: số thêm hoặc bớt, và số lượng sau đó.',
          },
        ],
      ],
    },
  ],
});
