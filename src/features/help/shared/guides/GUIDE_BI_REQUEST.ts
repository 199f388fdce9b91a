/*
 * Explains how to request a new report and how to follow the request afterwards, in one topic for
 * each.
 */
import { writeGuide } from './writeGuide';

/**
 * Each inner array of steps is one step, and its items are the instructions within it. The double
 * brackets in the second topic are therefore needed: they make one step with two instructions.
 */
export const GUIDE_BI_REQUEST = writeGuide({
  module_name: 'Bi request',
  des_1: 'Bạn gửi yêu cầu làm báo cáo mới và theo dõi việc thực hiện.',
  pictures: 'bi_request',
  sections: [
    {
      title: 'Gửi yêu cầu',
      pictures: 'send',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "BI Request".', 'Chạm "Gửi yêu cầu".'],
        [
          'Nhập tiêu đề: tên của báo cáo bạn cần.',
          {
            text: 'Nhập nội dung.',
            remark: 'Ghi rõ số liệu nào, của thời gian nào, và dùng để làm gì.',
          },
          'Chạm "Gửi yêu cầu".',
        ],
      ],
    },
    {
      title: 'Theo dõi yêu cầu',
      pictures: 'follow',
      steps: [['Chạm yêu cầu bạn muốn xem.', 'Xem từng bước ở "Tình trạng hiện tại".']],
    },
  ],
});
