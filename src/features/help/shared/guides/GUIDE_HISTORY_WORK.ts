/*
 * Explains how to check in and out when visiting a store and how to look back at an earlier day,
 * in one topic.
 */
import { writeGuide } from './writeGuide';

/**
 * The FAQ topic on visits shows 'history_work/check/step_21' as well, the picture for "Check in"
 * in the second step here. Replacing it or reordering the steps must keep both uses in mind.
 */
export const GUIDE_HISTORY_WORK = writeGuide({
  module_name: 'Lịch làm việc',
  des_1:
    'Bạn check in khi đến một cửa hàng và check out khi rời đi. Những lần đã ghi của ngày nào cũng xem lại được.',
  pictures: 'history_work',
  sections: [
    {
      title: 'Check in/Check out',
      pictures: 'check',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm".', 'Chạm "Lịch sử làm việc".'],
        [
          {
            text: 'Khi đã đến cửa hàng, chạm "Check in".',
            remark: 'Hãy bật định vị trước. Nếu tên cửa hàng ở phía trên không đúng, chạm nút vị trí.',
          },
        ],
        [
          'Khi rời cửa hàng, chạm "Check out".',
          {
            text: 'Chạm nút lịch để xem lại một ngày đã qua.',
            remark: 'Mỗi thẻ là một lần đến (xanh dương) hoặc rời đi (đỏ).',
          },
        ],
      ],
    },
  ],
});
