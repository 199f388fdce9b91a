/*
 * Builds the guide for comparing shelves with their display diagrams and marking them as checked,
 * with a second section on viewing another store.
 */
import { writeGuide } from './writeGuide';

/**
 * Step 2 keeps three lines together because they form one pass: compare, tick, then press the
 * check button. The store section's remark limits ticking to the reader's own store.
 */
export const GUIDE_POG = writeGuide({
  module_name: 'POG',
  des_1: 'Bạn xem sơ đồ trưng bày của từng kệ và đánh dấu kệ đã kiểm tra.',
  pictures: 'planograms',
  sections: [
    {
      title: 'Kiểm tra kệ theo sơ đồ',
      pictures: 'check',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "POG".'],
        [
          {
            text: 'Chạm tên kệ để mở sơ đồ, rồi so với kệ thật.',
            remark: 'Kệ không có tên tài liệu thì chưa có sơ đồ.',
          },
          'Khi kệ đã đúng, đánh dấu vào ô bên phải.',
          { text: 'Chạm "Check POG".', remark: 'Kệ đã kiểm tra có dấu màu xanh lá.' },
        ],
      ],
    },
    {
      title: 'Xem cửa hàng khác',
      pictures: 'store',
      steps: [
        [
          {
            text: 'Chạm "Chọn cửa hàng", rồi chọn trong danh sách.',
            remark: 'Bạn chỉ đánh dấu được kệ của cửa hàng mình phụ trách.',
          },
        ],
      ],
    },
  ],
});
