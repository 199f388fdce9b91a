/*
 * Supplies the wording for scoring a newly opened store, where each criterion that applies needs a
 * score.
 */
import { writeCheckGuide } from './writeCheckGuide';

export const GUIDE_AUDIT_NSO = writeCheckGuide({
  tile: 'Audit NSO',
  des_1: 'Bạn chấm điểm một cửa hàng mới mở theo bảng tiêu chí.',
  pictures: 'audit_nso',
  judging: [
    'Chạm một số để chấm điểm, hoặc kéo nút trên thanh điểm. Tiêu chí nào áp dụng cũng phải có điểm.',
  ],
});
