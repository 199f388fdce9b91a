/*
 * Explains how to record goods that are close to their expiry date, and how to look them up and
 * correct the quantity later. Both topics begin with the same instruction, which is kept once and
 * shared.
 */
import { writeGuide } from './writeGuide';

/**
 * The picture is named with its topic folder because the 'history' topic uses this instruction
 * too, while the picture lies under 'record'. The guide's own folder, 'date_expiry', is left out
 * of the name.
 */
const openFromHome = {
  text: 'Ở trang chủ, chạm "Hàng cận date".',
  remark: 'Nếu không thấy, chạm "Xem thêm" trước.',
  picture: 'record/step_11',
};

/**
 * Looking back and correcting have different limits: the list goes month by month, but quantities
 * can be changed for the current month only.
 */
export const GUIDE_DATE_EXPITY = writeGuide({
  module_name: 'Hàng cận date',
  des_1: 'Bạn ghi lại hàng sắp hết hạn trên kệ để cửa hàng xử lý kịp thời.',
  pictures: 'date_expiry',
  sections: [
    {
      title: 'Ghi hàng sắp hết hạn',
      pictures: 'record',
      steps: [
        [openFromHome],
        [
          {
            text: 'Chạm "Bắt đầu quét mã", rồi đưa mã vạch của sản phẩm vào khung.',
            remark: 'Không quét được thì gõ SKU vào ô phía trên.',
          },
        ],
        [
          {
            text: 'Kiểm tra ngày hết hạn, số lượng, đơn vị và số lô.',
            remark: 'Ứng dụng điền sẵn những gì cửa hàng đã ghi lần trước: bạn sửa lại theo hàng đang cầm.',
          },
          'Chạm "Hoàn tất".',
        ],
        ['Chạm "Tiếp tục scan" để ghi sản phẩm tiếp theo.'],
      ],
    },
    {
      title: 'Xem lại và sửa số lượng',
      pictures: 'history',
      steps: [
        [openFromHome],
        [
          'Chạm "Danh sách đã quét" để xem những gì cửa hàng đã ghi, theo từng tháng.',
          'Chạm một dòng để xem chi tiết.',
          {
            text: 'Sửa số lượng, rồi chạm "Cập nhật".',
            remark: 'Bạn chỉ sửa được những gì đã ghi trong tháng này.',
          },
        ],
      ],
    },
  ],
});
