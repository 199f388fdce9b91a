/*
 * Explains how to see the store's tasks for today and record one as done, in a single topic of
 * three steps.
 */
import { writeGuide } from './writeGuide';

/**
 * An instruction may be a plain string or an object. The object form is needed where a remark goes
 * with the text, as with the rule that only today's tasks can be opened.
 */
export const GUIDE_CHECK_LIST = writeGuide({
  module_name: 'Check List',
  des_1: 'Bạn xem hôm nay cửa hàng phải làm những gì, và ghi lại việc đã làm.',
  pictures: 'check_list',
  sections: [
    {
      title: 'Hoàn thành một công việc',
      pictures: 'complete',
      steps: [
        [{ text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "Check List".' }],
        [
          {
            text: 'Chạm công việc vừa làm.',
            remark: 'Giờ cần làm nằm cạnh tên công việc. Bạn chỉ mở được công việc của hôm nay.',
          },
        ],
        [
          'Chạm "Thêm hình" để chụp, và ghi chú nếu cần.',
          { text: 'Chạm "Hoàn thành".', remark: 'Công việc đã xong có dấu tròn màu xanh.' },
        ],
      ],
    },
  ],
});
