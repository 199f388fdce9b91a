/*
 * Explains how to read one's own KPI for a month beside those of the pharmacy and the area, and
 * how to switch months.
 */
import { writeGuide } from './writeGuide';

/**
 * "Trước" and "Sau" move by year, so a month of last year takes one of them first, then the month.
 */
export const GUIDE_KPI = writeGuide({
  module_name: 'KPI',
  des_1: 'Bạn theo dõi KPI của mình trong tháng và so với nhà thuốc.',
  pictures: 'kpi',
  sections: [
    {
      title: 'Xem KPI của một tháng',
      pictures: 'view',
      steps: [
        [{ text: 'Ở trang chủ, chạm "Xem thêm", rồi chạm "KPI".' }],
        [
          {
            text: 'Kết quả của bạn nằm ở cột "Cá nhân", cạnh kết quả của nhà thuốc.',
            remark: 'Hai cột bên phải so bạn với nhà thuốc (NT) và với khu vực (KV).',
          },
        ],
        ['Để xem tháng khác, chạm vào tháng ở đầu trang.', 'Chọn tháng. "Trước" và "Sau" đổi năm.'],
      ],
    },
  ],
});
