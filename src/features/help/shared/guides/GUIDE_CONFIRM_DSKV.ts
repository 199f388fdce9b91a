/*
 * Explains how a store confirms or denies that an area pharmacist really came, in one topic.
 */
import { writeGuide } from './writeGuide';

/**
 * The last step is the alternative to the one before it, not its continuation: a visit gets either
 * the tick or the X with a reason. Both apply to cards still marked "Chờ xác nhận".
 */
export const GUIDE_CONFIRM_DSKV = writeGuide({
  module_name: 'Xác nhận DSKV',
  des_1: 'Dược sĩ khu vực ghi giờ đến và giờ rời cửa hàng. Bạn xác nhận họ có đến thật hay không.',
  pictures: 'confirm_dskv',
  sections: [
    {
      title: 'Trả lời một lượt ghé',
      pictures: 'answer',
      steps: [
        [{ text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Xác nhận DSKV".' }],
        [
          {
            text: 'Lúc mới mở, bạn thấy những lượt ghé của hôm nay. Chạm nút lịch để chọn ngày khác.',
          },
        ],
        [
          {
            text: 'Vuốt thẻ của người đó sang trái, rồi chạm dấu tích.',
            remark: 'Chỉ thẻ ghi "Chờ xác nhận" mới trả lời được.',
          },
          'Chạm "Đồng ý".',
        ],
        ['Nếu người đó không đến, chạm dấu X.', 'Ghi lý do, rồi chạm "Gửi ngay".'],
      ],
    },
  ],
});
