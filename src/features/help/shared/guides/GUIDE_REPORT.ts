/*
 * Builds the guide for finding and opening business reports, in a single section.
 */
import { writeGuide } from './writeGuide';

/**
 * Searching and opening share step 2, and the remark explains that clearing the search box brings
 * the full list back.
 */
export const GUIDE_REPORT = writeGuide({
  module_name: 'Báo cáo',
  des_1: 'Bạn xem và tìm các báo cáo kinh doanh ngay trong ứng dụng.',
  pictures: 'reports',
  sections: [
    {
      title: 'Tìm và xem báo cáo',
      pictures: 'read',
      steps: [
        ['Ở trang chủ, chạm "Xem thêm", rồi chạm "Báo cáo".'],
        [
          {
            text: 'Kéo xuống để xem thêm, hoặc nhập tên báo cáo rồi chạm nút tìm trên bàn phím.',
            remark: 'Xoá chữ trong ô tìm kiếm để xem lại tất cả báo cáo.',
          },
          'Chạm "Chi tiết" để mở báo cáo.',
        ],
      ],
    },
  ],
});
