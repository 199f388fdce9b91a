/*
 * Builds the store quality check guide through writeCheckGuide; its judging line counts unticked
 * criteria as not met.
 */
import { writeCheckGuide } from './writeCheckGuide';

export const GUIDE_QAQC = writeCheckGuide({
  tile: 'QAQC',
  des_1: 'Bạn kiểm tra chất lượng cửa hàng theo bảng tiêu chí và xem lại những lần đã kiểm tra.',
  pictures: 'qaqc',
  judging: ['Chạm từng tiêu chí mà cửa hàng đã đạt. Tiêu chí không đánh dấu là chưa đạt.'],
});
