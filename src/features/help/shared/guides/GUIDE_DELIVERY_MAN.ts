/*
 * Explains the life of a delivery order, from creating it to handing over the goods or cancelling.
 * The topics follow the order's status: "Đơn mới" is picked up in the second one, and "Đang giao"
 * is where the last two begin.
 */
import { writeGuide } from './writeGuide';

/**
 * The creating topic takes just the text, since its first step is the very place 'create/step_11'
 * names. The receiving topic takes the whole object, because its own folder is 'start'.
 */
const openList = {
  text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Delivery Man".',
  picture: 'create/step_11',
};

/**
 * "Chỉ tạo đơn" leaves the order waiting as "Đơn mới", which is the state the receiving topic
 * expects. Orders for customers differ in what is scanned and typed, so that path sits in a
 * remark. Completing needs at least one photo for each order, which is why the photo step stands
 * before "Hoàn tất".
 */
export const GUIDE_DELIVERY_MAN = writeGuide({
  module_name: 'Delivery Man',
  des_1: 'Bạn tạo đơn giao hàng, nhận đơn, giao đến cửa hàng khác hoặc đến khách, rồi xác nhận bằng ảnh.',
  pictures: 'delivery_man',
  sections: [
    {
      title: 'Tạo đơn giao hàng',
      pictures: 'create',
      steps: [
        [openList.text],
        ['Chạm "Tạo đơn".'],
        [
          {
            text: 'Chạm "Quét mã" và quét mã TF trên phiếu chuyển hàng.',
            remark:
              'Giao cho khách thì chọn "Đơn giao khách đặt", quét mã trên bill, rồi nhập tên, số điện thoại và địa chỉ của khách.',
          },
        ],
        [
          {
            text: 'Kiểm tra giờ giao, rồi chạm "Giao ngay".',
            remark: 'Chưa đi giao thì chạm "Chỉ tạo đơn". Đơn chờ trong danh sách với trạng thái "Đơn mới".',
          },
        ],
      ],
    },
    {
      title: 'Nhận đơn mới',
      pictures: 'start',
      steps: [
        [openList],
        [
          {
            text: 'Chạm đơn có trạng thái "Đơn mới".',
            remark: 'Muốn đi giao nhiều đơn cùng lúc, đánh dấu các đơn rồi chạm "Giao Hàng".',
          },
        ],
        [
          {
            text: 'Kiểm tra thông tin, rồi chạm "Lưu và giao hàng".',
            remark: 'Đơn đã đóng gói thì chạm "Nhận đơn và giao hàng".',
          },
        ],
      ],
    },
    {
      title: 'Hoàn tất đơn',
      pictures: 'complete',
      steps: [
        ['Khi đã giao xong, mở đơn có trạng thái "Đang giao".'],
        ['Chụp ảnh hàng đã giao. Mỗi đơn cần ít nhất 1 ảnh.'],
        ['Chạm "Hoàn tất", rồi chạm "Xác nhận".'],
      ],
    },
    {
      title: 'Huỷ đơn không giao được',
      pictures: 'cancel',
      steps: [['Mở đơn đang giao, rồi chạm "Huỷ đơn".'], ['Nhập lý do, rồi chạm "Huỷ".']],
    },
  ],
});
