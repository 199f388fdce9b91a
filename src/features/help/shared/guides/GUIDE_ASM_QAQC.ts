/*
 * Supplies the wording and picture folder for an area manager's store quality check, where
 * unmarked criteria count as not met.
 */
import { writeCheckGuide } from './writeCheckGuide';

export const GUIDE_ASM_QAQC = writeCheckGuide({
  tile: 'ASM QAQC',
  des_1: 'Bạn kiểm tra chất lượng cửa hàng theo bảng tiêu chí dành cho quản lý vùng.',
  pictures: 'asm_qaqc',
  judging: ['Chạm từng tiêu chí mà cửa hàng đã đạt. Tiêu chí không đánh dấu là chưa đạt.'],
});
